namespace Orvel.Masters;

/// <summary>The place of a piece on every skill board.</summary>
public class _SD_PieceMaster
{
    public int ID;
    /// <summary>Vertical line, awakening line and place on it, a digit each. Skill boards name their pieces by it.</summary>
    public int position;
}
