/*
 * Holds the key and direction by which souls are sorted, and names the file for them; the rest
 * comes from StackSortFilterData.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_CharaSoul
{
    /// <summary>The order of the souls.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : StackSortFilterData<SortFilterData>, ISortChoice
    {
        public int sortType { get; set; }

        /// <summary>
        /// A new record starts with true, not with the bool default.
        /// </summary>
        public bool isUp { get; set; } = true;

        protected override string FileName => DefineLocalData.CONST_SORTFILTER_CHARASOUL;
    }
}
