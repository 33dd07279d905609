/*
 * Works out for each position of a skill board whether it is open, can be opened or is locked, and
 * which pieces a tap would take along. The constructor has Look judge them all and keeps the
 * results in Pieces; Tap and TapAutoOpen start from those states. WaysTo walks back over the
 * premises from a closed piece to the open ones, and IsPayable judges a whole way at once. Nothing
 * is opened here and Pieces is not renewed, so a changed board needs a new object.
 */
using Orvel.Game;
using Orvel.Masters;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>
/// The skill board of a character, with what he can open now. Whoever opens a piece opens the whole way to it: where two ways
/// lead on, every choice is tried until one can be paid.
/// </summary>
public sealed class BoardStatus
{
    private readonly Dictionary<int, _SD_SkillBoardMaster> _masters;
    private readonly IReadOnlyDictionary<int, bool> _open;
    private readonly int _rarity;

    public BoardStatus(CharacterCardData character)
    {
        _masters = MasterDataStore.Instance.GetSkillBoardPieces(character.SkillBordID).ToDictionary(static piece => piece.piece_id);
        (_open, _rarity) = (character.skillBoardStatus ?? [], character.rarity);
        // Has to come last: ToDictionary calls Look at once, and Look reads the three fields.
        Pieces = MasterDataStore.Instance.GetAllPieceMaster()
            .Select(static piece => piece.position)
            .OrderBy(SkillPieceData.OrderOf)
            .ToDictionary(static position => position, Look);
    }

    /// <summary>By their positions.</summary>
    public IReadOnlyDictionary<int, SkillPieceData> Pieces { get; }

    public IEnumerable<SkillPieceData> Opened => Pieces.Values.Where(static piece => piece.IsOpen);

    /// <summary>How often the skill has been raised.</summary>
    public int OpenedSkillUpCount => Opened.Count(static piece => piece.Skill.PowerType == skillboardmaster_powertype_DEF.SKILL_LVUP);

    /// <summary>What a tap on a piece would open.</summary>
    public TapResult Tap(int position)
    {
        var piece = Pieces[position];
        if (piece.IsOpen)
            return new TapResult(piece, [piece], CanOpen: false, IsBranchOpenFailed: false);
        var ways = WaysTo(position);
        // A locked piece still shows a way to it, simply the first, though it cannot be opened.
        if (piece.State != BoardUnlockState.Releasable)
            return new TapResult(piece, PiecesOf(ways.First()), CanOpen: false, IsBranchOpenFailed: false);
        // First finds a way because Look made the piece Releasable only when one of these ways was
        // payable; with none it would throw.
        var chosen = ways.First(IsPayable).ToList();
        var isBranchOpenFailed = false;
        // If 9 can be reached over 4 or 5 and the way goes over 4, then 5 is tried as well.
        // ToArray settles the candidates before the loop adds to chosen, which the query reads.
        foreach (var other in chosen.SelectMany(OthersThatLeadTo).Except(chosen).ToArray())
        {
            // Judged together with all chosen so far; one that is too dear is left out, and the
            // rest can still be opened.
            if (IsPayable([.. chosen, other]))
                chosen.Add(other);
            else
                isBranchOpenFailed = true;
        }
        return new TapResult(piece, PiecesOf(chosen), CanOpen: true, isBranchOpenFailed);

        IEnumerable<int> OthersThatLeadTo(int step) =>
            PremisesOf(step) is { Length: > 1 } premises && !premises.Any(IsOpen) ? premises.Where(premise => CanReach(premise) && PremisesOf(premise).Any(before => IsOpen(before) || chosen.Contains(before))) : [];
    }

    /// <summary>As many pieces as the player can pay for, one after another. An evolution is never among them.</summary>
    public TapResult? TapAutoOpen()
    {
        SkillPieceData[] candidates = [.. Pieces.Values.Where(static piece => piece is { State: BoardUnlockState.Releasable, Skill.PowerType: not skillboardmaster_powertype_DEF.EVOLUTION })];
        if (candidates.Length == 0)
            return null;
        var chosen = new List<int>();
        // One pass in the order of Pieces. A piece needs a premise that is open or already chosen,
        // and its price is added to that of the others: if one material of 100 has to cover 60, 50
        // and 30, the first and third are taken.
        foreach (var candidate in candidates)
            if (PremisesOf(candidate.Position).Any(premise => IsOpen(premise) || chosen.Contains(premise)) && IsPayable([.. chosen, candidate.Position]))
                chosen.Add(candidate.Position);
        return new TapResult(candidates[0], PiecesOf(chosen), chosen.Count > 0, IsBranchOpenFailed: false);
    }

    /// <summary>
    /// A position without a master counts as open. Ways hold closed pieces only, so the direct
    /// lookups in CanReach and IsPayable find their entry.
    /// </summary>
    private bool IsOpen(int position) => _open.GetValueOrDefault(position) || !_masters.TryGetValue(position, out var master) || master.open_powertype == 0;

    /// <summary>The character has awakened often enough for the piece.</summary>
    private bool CanReach(int position) => IsOpen(position) || _rarity >= _masters[position].necessary_awaken_num;

    /// <summary>
    /// Zeros are dropped before two are taken, so an empty first slot does not hide a later
    /// premise.
    /// </summary>
    private int[] PremisesOf(int position) => [.. (_masters.GetValueOrDefault(position)?.premise_piece_id ?? []).Where(static premise => premise != 0).Take(2)];

    private bool IsPayable(IReadOnlyCollection<int> way) => way.All(CanReach) && new MaterialFolder(way.Select(position => _masters[position])).IsCovered;

    private SkillPieceData[] PiecesOf(IEnumerable<int> way) => [.. way.Select(position => Pieces[position])];

    /// <summary>All ways from the open pieces to a closed one; each begins with it.</summary>
    private IEnumerable<IReadOnlyCollection<int>> WaysTo(int position)
    {
        var premises = PremisesOf(position);
        // A way ends at a piece that has an open premise or none at all. If 9 has the closed
        // premises 4 and 5, and both touch open pieces, the ways are [9, 4] and [9, 5]. Premises
        // must not run in a circle, or the recursion would not end.
        return premises.Length == 0 || premises.Any(IsOpen)
            ? [[position]]
            : premises.SelectMany(premise => WaysTo(premise).Select(way => (int[])[position, .. way]));
    }

    private SkillPieceData Look(int position)
    {
        var isOpen = IsOpen(position);
        // Each link to a premise gets its own state, as one may be payable while the other is not.
        var premises = PremisesOf(position).Select(premise => (premise, StateFrom(premise))).ToArray();
        var state = isOpen ? BoardUnlockState.Unlocked
            : WaysTo(position).Any(IsPayable) ? BoardUnlockState.Releasable
            : BoardUnlockState.Lock;
        return new SkillPieceData(position, _masters.GetValueOrDefault(position), state, premises);

        BoardUnlockState StateFrom(int premise)
        {
            if (isOpen && IsOpen(premise))
                return BoardUnlockState.Unlocked;
            // From an open piece only the way to the closed premise counts. From a closed one it
            // is the piece alone if the premise is open, otherwise the piece and the whole way
            // over this premise.
            var ways = isOpen ? WaysTo(premise) : IsOpen(premise) ? [[position]] : WaysTo(premise).Select(way => (int[])[position, .. way]);
            return ways.Any(IsPayable) ? BoardUnlockState.Releasable : BoardUnlockState.Lock;
        }
    }
}
