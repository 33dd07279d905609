namespace Orvel.Masters;

/// <summary>A piece of a skill board: what it grants and what it costs.</summary>
public class _SD_SkillBoardMaster
{
    public int ID;
    public int skillboard_id;
    public int piece_id;
    public int open_powertype;
    public int power_value;
    public int necessary_coin;
    public int[] necessary_item_id;
    public int[] necessary_num;
    public int[] premise_piece_id;
    public int necessary_awaken_num;
}
