namespace Orvel.Masters;

/// <summary>A piece of a skill board: what it grants and what it costs.</summary>
public class _SD_SkillBoardMaster
{
    public int ID;
    public int skillboard_id;
    /// <summary>The position of its PieceMaster.</summary>
    public int piece_id;
    /// <summary>What it grants: <see cref="skillboardmaster_powertype_DEF"/>.</summary>
    public int open_powertype;
    public int power_value;
    public int necessary_coin;
    public int[] necessary_item_id;
    public int[] necessary_num;
    /// <summary>Positions, one of which must be open before; 0 for none.</summary>
    public int[] premise_piece_id;
    /// <summary>The rarity that the character must have reached.</summary>
    public int necessary_awaken_num;
}
