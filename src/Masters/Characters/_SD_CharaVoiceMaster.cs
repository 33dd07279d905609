namespace Orvel.Masters;

/// <summary>An entry of a character's voice list.</summary>
public class _SD_CharaVoiceMaster
{
    public int ID;
    public int chara_master_id;
    public int voice_id;
    public string voice_name;
    /// <summary>1 leaves the entry out of the list.</summary>
    public int hidden_flag;
    /// <summary>The favorability at which the voice can be played.</summary>
    public int required_friendship;
    public int display_order;
}
