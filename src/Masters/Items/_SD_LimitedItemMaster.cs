namespace Orvel.Masters;

/// <summary>What an item turns into after its period.</summary>
public class _SD_LimitedItemMaster
{
    public int ID;
    public int item_master_id;
    public int convert_item_master_id;
    public int convert_item_count;
}
