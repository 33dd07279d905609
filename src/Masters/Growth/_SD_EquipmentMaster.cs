namespace Orvel.Masters;

public partial class _SD_EquipmentMaster
{
    /// <summary>The rank at which a sub slot opens, counted from 0.</summary>
    public int SubSlotOpenRank(int slot) => slot switch
    {
        0 => subslot1_opengrade,
        1 => subslot2_opengrade,
        _ => subslot3_opengrade,
    };
}
