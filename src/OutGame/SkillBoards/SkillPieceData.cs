using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A piece of a character's skill board, as it is now.</summary>
/// <param name="Position">The place on the board: vertical line, awakening line and place on it, a digit each.</param>
/// <param name="Master">None for the piece where the board begins.</param>
/// <param name="Premises">The pieces that lead here, one or two, and whether one can come from there; for an open piece, their own state.</param>
public sealed record SkillPieceData(int Position, _SD_SkillBoardMaster? Master, BoardUnlockState State, (int Position, BoardUnlockState State)[] Premises)
{
    public bool IsOpen => State == BoardUnlockState.Unlocked;

    public int NecessaryAwake => Master?.necessary_awaken_num ?? 0;

    public PieceSkill Skill => new(Master?.open_powertype ?? 0, Master?.power_value ?? 0);

    /// <summary>In this order every piece stands behind those that lead to it.</summary>
    public static int OrderOf(int position)
    {
        var (line, band, slot) = (position / 100 % 10, position / 10 % 10, position % 10);
        return band * 100 + (line == 1 ? (slot - 1) * 10 : (line - 1) * 10 + slot);
    }
}
