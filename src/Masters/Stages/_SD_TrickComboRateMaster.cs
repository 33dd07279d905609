namespace Orvel.Masters;

/// <summary>The rate of trick points at a combo count.</summary>
public class _SD_TrickComboRateMaster
{
    /// <summary>The combo count, from 1 without gaps.</summary>
    public int ID;
    public double comborate;
}
