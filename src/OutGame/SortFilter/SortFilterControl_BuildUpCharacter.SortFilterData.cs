using MessagePack;
using Orvel.Game;
using static Orvel.OutGame.CharacterCard;

namespace Orvel.OutGame;

public partial class SortFilterControl_BuildUpCharacter
{
    /// <summary>The order and filter of the characters to grow.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : CharacterSortFilterData<SortFilterData>, ISortChoice
    {
        public int sortType { get; set; }

        public bool isUp { get; set; }

        public int attributeFlags { get; set; }

        public int buildUpStatusFlags { get; set; }

        /// <summary>Awakening: those that can do it come first, those that are done with it last.</summary>
        public static Comparison<CharacterCardData> AwakenableFirst { get; } = static (x, y) => AwakeningRank(x).CompareTo(AwakeningRank(y));

        /// <summary>Skill boards: those that are complete come last.</summary>
        public static Comparison<CharacterCardData> MasteredLast { get; } = static (x, y) => x.MasteredSkillBoard().CompareTo(y.MasteredSkillBoard());

        protected internal override int[] Filters { get => [attributeFlags]; set => attributeFlags = value[0]; }

        protected internal override int[] AllFilters => [AllAttributes];

        protected override string FileName => DefineLocalData.CONST_SORTFILTER_BULIDUP_CHARACTER;

        public override bool IsShown(CharacterCardData item) => attributeFlags == 0 || Has(attributeFlags, item.attribute);

        private static int AwakeningRank(CharacterCardData x) => x.CanAwaking ? -1 : x.IsRarityMax ? 1 : 0;
    }
}
