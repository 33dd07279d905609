namespace Orvel.Masters;

/// <summary>An item.</summary>
public class _SD_ItemMaster
{
    public int ID;
    public string name;
    public string exp_text;
    public int rarity;
    /// <summary><see cref="itemmaster_item_type_DEF"/></summary>
    public int item_type;
    /// <summary>The stamina or the experience that one piece gives.</summary>
    public int item_effect;
    /// <summary><see cref="itemmaster_expire_type_DEF"/></summary>
    public int expire_type;
    /// <summary>1 for an item that can be used only in its period.</summary>
    public int use_limit_flg;
    public int start_date;
    public int end_date;
    public int image_id;
}
