namespace Orvel.Masters;

/// <summary>An entry of a character's voice list.</summary>
public class _SD_CharaVoiceMaster
{
    public int ID;
    public int chara_master_id;
    public int voice_id;
    public string voice_name;
    public int hidden_flag;
    public int required_friendship;
    public int display_order;
}
