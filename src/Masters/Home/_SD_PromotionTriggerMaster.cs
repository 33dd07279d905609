namespace Orvel.Masters;

/// <summary>A promotion trigger. No table of it is loaded.</summary>
public class _SD_PromotionTriggerMaster
{
    public int ID;
    public int promotion_id;
    public int condition;
    public int param1;
    public int param2;
    public int flag;
}
