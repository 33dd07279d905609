namespace Orvel.Masters;

/// <summary>A line that a character speaks on the home screen.</summary>
public class _SD_HomeMessageMaster
{
    public int ID;
    public int message_chara_id;
    public int required_gender;
    public int required_friendship;
    public int condition_possess_chara;
    public int message_rate;
    public int limit;
    public int message_type;
    public int message_id;
    public string talk_message;
    public int[] voice_chara_id;
    public int[] voice_id;
}
