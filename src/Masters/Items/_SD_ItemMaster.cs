namespace Orvel.Masters;

/// <summary>An item.</summary>
public class _SD_ItemMaster
{
    public int ID;
    public string name;
    public string exp_text;
    public int rarity;
    public int item_type;
    public int item_effect;
    public int expire_type;
    public int use_limit_flg;
    public int start_date;
    public int end_date;
    public int image_id;
}
