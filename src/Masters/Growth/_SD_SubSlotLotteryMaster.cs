namespace Orvel.Masters;

/// <summary>A draw for a sub slot. No table of it is loaded.</summary>
public class _SD_SubSlotLotteryMaster
{
    public int ID;
    public int[] subslot_ability_id;
    public int[] get_subslot_ratio;
    public int[] subslot_effect_id;
    public int[] duplicate_decision;
}
