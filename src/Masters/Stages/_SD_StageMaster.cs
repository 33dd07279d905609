namespace Orvel.Masters;

/// <summary>The ground, the lines and the camera of a battle.</summary>
public class _SD_StageMaster
{
    public int ID;
    /// <summary>The ground that the stack stands on.</summary>
    public int base_id;
    public int block_set_id;
    /// <summary>In tenths.</summary>
    public int base_height;
    /// <summary>Where the attack line begins, how far it rises each time, and how much farther the time after.</summary>
    public int attack_line_height;
    public int attack_line_rize;
    public int attack_line_rize_add;
    public int goal_line_height;
    public int goal_line_rize;
    public int goal_line_rize_add;
    public int fall_start_pos;
    public int orvel_height_limit;
    public float camera_size;
    /// <summary>The height from which on the camera widens.</summary>
    public float camera_size_up_start;
    public float camera_size_up_factor;
    public float camera_size_up_max;
    public float camera_size_up_scroll_factor;
}
