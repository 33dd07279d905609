using System.Globalization;

namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_SkillBoardMaster[] GetAllSkillBoardMaster() => Table<_SD_SkillBoardMaster>().ToArray();

    public _SD_SkillBoardMaster[] GetSkillBoardPieces(int skillBoardId) =>
        Table<_SD_SkillBoardMaster>().Where(piece => piece.skillboard_id == skillBoardId);

    public _SD_PieceMaster[] GetAllPieceMaster() => Table<_SD_PieceMaster>().ToArray();

    /// <summary>Whether a character with these open pieces, by position, has evolved.</summary>
    public bool IsEvolved(int skillBoardId, IReadOnlyDictionary<int, bool> openPieces) =>
        Table<_SD_SkillBoardMaster>().First(piece =>
            piece.skillboard_id == skillBoardId
            && piece.open_powertype == skillboardmaster_powertype_DEF.EVOLUTION
            && openPieces.GetValueOrDefault(piece.piece_id)) is not null;

    /// <summary>
    /// Which pieces of a character's board are open, by position. The status is a 64-bit mask as decimal text,
    /// whose bits belong to the pieces in the order of their ids. The first piece is always open.
    /// </summary>
    public Dictionary<int, bool> DecodeSkillBoardStatus(string? status)
    {
        var mask = ParseMask(status);
        var open = new Dictionary<int, bool>();
        foreach (var (place, piece) in PiecesById().Index())
            open[piece.position] = place == 0 || (mask >> Math.Min(place, 63) & 1) == 1;
        return open;
    }

    /// <summary>The status after opening more pieces, given by their positions.</summary>
    public string OpenSkillBoardPieces(string? status, IEnumerable<int> positions)
    {
        var mask = ParseMask(status);
        var pieces = PiecesById();
        foreach (var position in positions)
        {
            var place = Array.FindIndex(pieces, piece => piece.position == position);
            if (place is < 0 or > 63)
                throw new ArgumentException($"A skill board status has no place for the piece at {position}.");
            mask |= 1L << place;
        }

        return mask.ToString(CultureInfo.InvariantCulture);
    }

    private static long ParseMask(string? status) =>
        long.TryParse(status, NumberStyles.Integer, CultureInfo.InvariantCulture, out var mask) ? mask : 0;

    private _SD_PieceMaster[] PiecesById()
    {
        var pieces = GetAllPieceMaster();
        Array.Sort(pieces, (a, b) => a.ID.CompareTo(b.ID));
        return pieces;
    }
}
