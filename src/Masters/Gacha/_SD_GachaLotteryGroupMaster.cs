namespace Orvel.Masters;

/// <summary>The characters of one rarity that a gacha can give.</summary>
public class _SD_GachaLotteryGroupMaster
{
    public int ID;
    public int gacha_core_master_id;
    public int rarity;
    public int pickup;
}
