namespace Orvel.Masters;

/// <summary>An item of a bonus group.</summary>
public class _SD_GachaBonusItemMaster
{
    public int ID;
    public int gacha_bonus_master_id;
    public int category_id;
    public int master_id;
    public int count;
}
