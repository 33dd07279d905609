namespace Orvel.Masters;

/// <summary>A message shown when an enemy starts an action.</summary>
public class _SD_EnemyActionStartTextMaster
{
    public int ID;
    public string action_text;
    public int time_display;
}
