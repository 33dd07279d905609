namespace Orvel.Masters;

/// <summary>How the value behind a type of prize is described.</summary>
public class _SD_CoopBattlePrizeLabelMaster
{
    public int ID;
    public int prize_type;
    /// <summary>{0} stands for the value; "\n" breaks the line.</summary>
    public string label_format;
}
