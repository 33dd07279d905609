/*
 * Judges what a dropped block has achieved and turns it into points, banners and a combo.
 * ResetTrickPoint_IN_NextGenerate empties the trick fields, StartRoll sets the angle to measure
 * from, CalcRollTrickPlay follows the fall, and CalcTurnEndAll lets the Judge methods fill the
 * fields before CheckTrickPlay gathers them. The same fields answer the ForAbility questions, so
 * they must keep their values until the next reset.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

public sealed partial class TrickPlayController
{
    private const int BalancePoints = 80, JustFitPoints = 15, LowDropPoints = 20, BlockCountPoints = 50;
    private const int JustFitContacts = 7;
    private const float LowDropMeters = 20, NeighbourReach = 1.5f;
    private const int HeightStep = 50, LastSmallHeight = 500, LastHeight = 1000, LastHeightLook = 19;
    private const int BlockStep = 10, LastBlockCount = 100, LastBlockLook = 9;
    private const int LowPointsForAbility = 10;

    /// <summary>By how often a fit has been made before.</summary>
    private static readonly int[] FitPoints = [40, 45, 50, 55, 60, 70, 80, 100, 120, 130, 130];

    /// <summary>Degrees, points and look of the roll tricks.</summary>
    private static readonly (int Degrees, int Points, int Effect)[] Rolls = [(360, 120, 103), (270, 80, 102), (180, 40, 101), (90, 20, 100)];

    private readonly RollMeter _roll = new();
    /// <summary>
    /// A default value, with 0 points, means that the trick was not made in this drop.
    /// </summary>
    private Trick _rolled, _low, _balanced, _fitted, _justFitted, _high, _many;
    /// <summary>
    /// These outlive the drop: the reset leaves them alone, so that a mark once reached is not
    /// rewarded again.
    /// </summary>
    private int _heightReached, _blocksReached;

    private OrvelBattleBlockController Blocks => _battlemainobj.blockController;

    /// <summary>A new block has come.</summary>
    public void ResetTrickPoint_IN_NextGenerate()
    {
        _rolled = _low = _balanced = _fitted = _justFitted = _high = _many = default;
        _roll.Begin(0);
    }

    /// <summary>The block is let go; how it was turned before doesn't count.</summary>
    public void StartRoll(OrvelObject block) => _roll.Begin(block.Object.WorldAngle);

    /// <summary>Follows the falling block, once a frame.</summary>
    public void CalcRollTrickPlay()
    {
        if (Blocks is { isFall: true, LastSpawnOrvelObject: { } block })
            _roll.Follow(block.Object.WorldAngle);
    }

    /// <summary>The block rests: judges it and credits what it has earned.</summary>
    public void CalcTurnEndAll()
    {
        // Takes in what the block has turned since the last frame, provided that isFall is still
        // set.
        CalcRollTrickPlay();
        if (Blocks.LastSpawnOrvelObject is { } block)
        {
            JudgeRoll();
            JudgeLowDrop(block);
            JudgeNeighbours(block);
        }
        // These two run even without a block, because they also keep the maxima of height and
        // block count up to date.
        JudgeHeight();
        JudgeBlockCount();
        CheckTrickPlay();
    }

    public bool CheckBlockBalanceTrickPlay_ForAbility() => _balanced.Points > 0;

    public bool CheckBlockFitTrickPlay_ForAbility() => _fitted.Points > 0;

    public bool CheckBlockJustFitTrickPlay_ForAbility() => _justFitted.Points > 0;

    public bool CheckLowTrickPlay_ForAbility() => _low.Points >= LowPointsForAbility;

    /// <param name="checkrollpower">Degrees by which the block must have turned.</param>
    public bool CheckRollTrickPlay_ForAbility(int checkrollpower) =>
        _rolled.Points > 0 && _rolled.Effect >= 100 + Math.Clamp(checkrollpower / 90 - 1, 0, 3);

    private void JudgeRoll()
    {
        // Rolls runs from the largest turn down, so the first match is the best one. A turn of 300
        // degrees gives 270: effect 102 and 80 points.
        foreach (var (degrees, points, effect) in Rolls)
            if ((int)_roll.Most >= degrees)
            {
                _rolled = new Trick(effect, points);
                return;
            }
    }

    private void JudgeLowDrop(OrvelObject block)
    {
        // Measures from the top of the tower down to the top of the block, in meters.
        var meters = (Blocks.GetOrvelMaxY() - OrvelBattleBlockController.GetBlockMaxY(block)) / LineManager.OneMeter;
        if (meters >= LowDropMeters)
            _low = new Trick(200, LowDropPoints);
    }

    /// <summary>How a block lies among others, and on the ground.</summary>
    internal static FitCount CountNeighbours(OrvelObject block, IEnumerable<OrvelObject> blocks, BaseGroundObject? ground)
    {
        var count = default(FitCount);
        block.ResetFits();
        var bounds = block.Collider.Bounds;
        // The box of the block, enlarged to 1.5 times its size around the same middle: a block 2
        // wide looks 0.5 further on either side. Only blocks whose boxes touch on this area are
        // examined closely.
        var reach = new Area(bounds.Middle - bounds.Size * NeighbourReach / 2, bounds.Size * NeighbourReach);
        foreach (var other in blocks)
            if (other != block && reach.Overlaps(other.Collider.Bounds))
                block.CheckHexLength(other, ref count);
        if (ground != null)
            block.CheckHexLengthBaseGround(ground, ref count);
        return count;
    }

    private void JudgeNeighbours(OrvelObject block)
    {
        var count = CountNeighbours(block, Blocks.SpawnorvelObjects.OfType<OrvelObject>(), _battlemainobj.baseGroundManager.getUseBackGround());
        if (!block.isBalanceIgnore() && count.IsBalance)
            _balanced = new Trick(400, BalancePoints);
        if (!block.isFitOKLineCount() || !count.IsFit)
            return;
        // Read before CheckTrickPlay counts this fit, so the first one finds 0 and earns 40 points
        // with effect 500. The cap keeps the index inside FitPoints: from 10 earlier fits on it
        // stays at effect 510 and 130 points.
        var before = Math.Min(GetTrickTotalCount(TRICKTYPE_FIT), FitPoints.Length - 1);
        _fitted = new Trick(500 + before, FitPoints[before]);
        if (count.Fits >= JustFitContacts)
            _justFitted = new Trick(900, JustFitPoints);
    }

    /// <summary>Every 50 meters up to 500, then every hundred; marks that one drop jumps over are not made up for.</summary>
    private void JudgeHeight()
    {
        var meters = _battlemainobj.LineManagerObj.GetNowOrvelHeightMeter();
        Blocks.TotalHeightMax = Math.Max(Blocks.TotalHeightMax, meters);
        var mark = meters / HeightStep * HeightStep;
        // Without a block, after the last height, or below the next mark there is nothing to
        // reward.
        if (Blocks.LastSpawnOrvelObject == null || _heightReached >= LastHeight || mark < _heightReached / HeightStep * HeightStep + HeightStep)
            return;
        var isHundred = mark % (2 * HeightStep) == 0;
        // Leaves before the mark is stored: at 550 the height reached stays 500, and 600 can still
        // be rewarded.
        if (mark > LastSmallHeight && !isHundred)
            return;
        _heightReached = mark;
        // At 130 meters the mark is 100, which gives effect 601 and 60 points; at 600 it is effect
        // 611 and 50 points.
        _high = new Trick(600 + Math.Min(mark / HeightStep - 1, LastHeightLook), mark > LastSmallHeight ? 50 : isHundred ? 60 : 40);
    }

    private void JudgeBlockCount()
    {
        var count = getSpawnOrvelObjectCount();
        Blocks.BlockNumMax = Math.Max(Blocks.BlockNumMax, count);
        if (Blocks.LastSpawnOrvelObject == null || _blocksReached >= LastBlockCount || count < _blocksReached / BlockStep * BlockStep + BlockStep)
            return;
        // Keeps the count itself, not the mark, which is why the check above rounds it down. After
        // 23 blocks the next reward comes at 30.
        _blocksReached = count;
        _many = new Trick(700 + Math.Min(count / BlockStep - 1, LastBlockLook), BlockCountPoints);
    }

    /// <summary>Counts the tricks of this drop, and shows and credits their points.</summary>
    private void CheckTrickPlay()
    {
        var tricks = new List<Trick>();
        Count(_balanced, TRICKTYPE_BALANCE);
        // A just fit gets a banner and points, but no count of its own; it comes on top of the
        // fit.
        if (_justFitted.Points > 0)
            tricks.Add(_justFitted);
        Count(_fitted, TRICKTYPE_FIT);
        Count(_rolled, TRICKTYPE_ROLL);
        Count(_low, TRICKTYPE_HEIGHTBYTOP);
        Count(_high, TRICKTYPE_ORVELHEIGHT);
        Count(_many, TRICKTYPE_BLOCKCOUNT);
        if (tricks.Count == 0)
        {
            // A drop without any trick breaks the row.
            trickPlayComboCount = 0;
            _battlemainobj.uimanager.SetComboText(0);
            return;
        }
        // Comes before Credit, while the combo still has its value from before this drop.
        _battlemainobj.AbilityActivateCheck_TrickPlay();
        Credit(tricks);

        void Count(Trick trick, int type)
        {
            if (trick.Points <= 0)
                return;
            tricks.Add(trick);
            AddTrickCount(type);
        }
    }

    private void Credit(List<Trick> tricks)
    {
        // The rate already includes this drop, though the combo is raised only further down.
        var rate = MasterDataStore.Instance.GetTrickComboRate(trickPlayComboCount + 1);
        var share = _battlemainobj.GetTrickPointUpPerAll();
        // Each trick is cut to a whole number by itself, so the sum matches the banners. With a
        // share of 1 and a rate of 1.25, 15 and 50 points become 18 and 62, together 80 and not
        // 81.
        var points = tricks.ConvertAll(x => (int)(share * x.Points * rate));
        _battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_TRICKPLAY);
        trickPlayComboCount++;
        trickPlayComboCountMax = Math.Max(trickPlayComboCountMax, trickPlayComboCount);
        _battlemainobj.uimanager.StartTrickPlayEffectAndCombo(tricks.ConvertAll(static x => x.Effect), points, _battlemainobj.GetTurnActor(), GetTrickPlayTotalPoint(), points.Sum());
    }
}
