namespace Orvel.Masters;

/// <summary>How the players that fill a co-op party behave. Only the first row counts.</summary>
public class _SD_CoopBattleBotRoutineMaster
{
    public int ID;
    public int turn_interval_min;
    public int turn_interval_max;
    public int increase_height_probability;
    public int increase_height_min;
    public int increase_height_max;
    public int decrease_height_min;
    public int decrease_height_max;
    public int increase_trick_probability;
    public int increase_trick_point_min;
    public int increase_trick_point_max;
    public int damage_interval_turn_min;
    public int damage_interval_turn_max;
}
