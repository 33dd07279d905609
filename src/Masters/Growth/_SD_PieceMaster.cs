namespace Orvel.Masters;

/// <summary>The place of a piece on every skill board.</summary>
public class _SD_PieceMaster
{
    public int ID;
    public int position;
}
