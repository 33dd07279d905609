namespace Orvel.Masters;

/// <summary>The bonus that an area gives to one character.</summary>
public class _SD_QuestAreaCharaScaleMaster
{
    public int ID;
    public int quest_area_master_id;
    public int chara_master_id;
    /// <summary>In per cent.</summary>
    public int affect_value;
}
