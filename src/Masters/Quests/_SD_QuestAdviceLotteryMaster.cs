namespace Orvel.Masters;

/// <summary>A picture that an advice can show.</summary>
public class _SD_QuestAdviceLotteryMaster
{
    public int ID;
    public int quest_advice_master_id;
    public int defeat_tips_id;
    public int weight;
}
