namespace Orvel.Masters;

/// <summary>A login bonus; the item lists run by day.</summary>
public class _SD_LoginBonusMaster
{
    public int ID;
    public string loginbonus_name;
    /// <summary><see cref="loginbonusmaster_bonus_type_DEF"/></summary>
    public int loginbonus_type;
    public int start_date;
    public int end_date;
    /// <summary><see cref="loginbonusmaster_loop_type_DEF"/></summary>
    public int bonus_loop;
    /// <summary>1, 7 and 14 have a picture of their own.</summary>
    public int total_bonusdays;
    public int[] item_category;
    public int[] item_id;
    public int[] item_num;
    public int chara_display_flag;
    public int voice_id;
    public int bg_id;
}
