namespace Orvel.Masters;

public partial class _SD_CharaLimitLevelMaster
{
    public sealed class FindComparerFromGroupID : IComparer<_SD_CharaLimitLevelMaster>
    {
        public int Compare(_SD_CharaLimitLevelMaster? x, _SD_CharaLimitLevelMaster? y) =>
            (x!.chara_limit_level_group_id, x.limit_step).CompareTo((y!.chara_limit_level_group_id, y.limit_step));
    }

    /// <summary>Never equal to a row, so that a binary search ends at the first row of the group.</summary>
    public readonly struct FindComparableFromGroupID(int groupID) : IComparable<_SD_CharaLimitLevelMaster>
    {
        private readonly int m_groupID = groupID;

        public int CompareTo(_SD_CharaLimitLevelMaster? row) => row!.chara_limit_level_group_id < m_groupID ? 1 : -1;
    }
}
