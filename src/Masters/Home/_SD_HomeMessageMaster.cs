namespace Orvel.Masters;

/// <summary>A line that a character speaks on the home screen.</summary>
public class _SD_HomeMessageMaster
{
    public int ID;
    public int message_chara_id;
    /// <summary>Counts only for the player's own character.</summary>
    public int required_gender;
    public int required_friendship;
    /// <summary>A character that the player must own; 0 for none.</summary>
    public int condition_possess_chara;
    /// <summary>The weight of the line in the draw.</summary>
    public int message_rate;
    /// <summary>How often it can be drawn; 0 for no limit.</summary>
    public int limit;
    /// <summary><see cref="homemessagemaster_talk_type_DEF"/>; a discussion plays a story scene.</summary>
    public int message_type;
    /// <summary>The scene of a discussion.</summary>
    public int message_id;
    public string talk_message;
    /// <summary>Runs in parallel to voice_id.</summary>
    public int[] voice_chara_id;
    public int[] voice_id;
}
