namespace Orvel.Masters;

/// <summary>A character of a lottery group.</summary>
public class _SD_GachaLotteryMaster
{
    public int ID;
    public int gacha_lottery_group_master_id;
    public int chara_master_id;
}
