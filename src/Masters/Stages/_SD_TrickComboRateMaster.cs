namespace Orvel.Masters;

/// <summary>The rate of trick points at a combo count.</summary>
public class _SD_TrickComboRateMaster
{
    public int ID;
    public double comborate;
}
