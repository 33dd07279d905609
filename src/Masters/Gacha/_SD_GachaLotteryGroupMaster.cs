namespace Orvel.Masters;

/// <summary>The characters of one rarity that a gacha can give.</summary>
public class _SD_GachaLotteryGroupMaster
{
    public int ID;
    public int gacha_core_master_id;
    public int rarity;
    /// <summary>1 for featured characters, who get half of the chance of their rarity.</summary>
    public int pickup;
}
