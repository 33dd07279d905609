namespace Orvel.Masters;

/// <summary>A drop that the bonus of an area raises.</summary>
public class _SD_QuestAreaScaleItemMaster
{
    public int ID;
    public int quest_area_master_id;
    public int category_id;
    public int master_id;
}
