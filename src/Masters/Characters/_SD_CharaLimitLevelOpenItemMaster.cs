namespace Orvel.Masters;

public partial class _SD_CharaLimitLevelOpenItemMaster
{
    public sealed class FindComparerFromLevelMasterID : IComparer<_SD_CharaLimitLevelOpenItemMaster>
    {
        public int Compare(_SD_CharaLimitLevelOpenItemMaster? x, _SD_CharaLimitLevelOpenItemMaster? y) =>
            (x!.chara_limit_level_master_id, x.cost_item_master_id).CompareTo((y!.chara_limit_level_master_id, y.cost_item_master_id));
    }

    /// <summary>Never equal to a row, so that a binary search ends at the first row of the level.</summary>
    public readonly struct FindComparableFromLevelMasterID(int charaLimitLevelMasterID) : IComparable<_SD_CharaLimitLevelOpenItemMaster>
    {
        private readonly int m_charaLimitLevelMasterID = charaLimitLevelMasterID;

        public int CompareTo(_SD_CharaLimitLevelOpenItemMaster? row) =>
            row!.chara_limit_level_master_id < m_charaLimitLevelMasterID ? 1 : -1;
    }
}
