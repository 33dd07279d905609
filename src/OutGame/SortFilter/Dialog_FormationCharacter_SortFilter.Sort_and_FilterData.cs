/*
 * Holds how the party's character list is sorted and filtered, in a form MessagePack can write.
 * The dialog reads and sets the filters as an array through Filters, while IsShown tests each card
 * against them. SortFilter puts a bonus comparison ahead of the chosen key, but only if the player
 * wants it and the battle has a bonus.
 */
using MessagePack;
using Orvel.Game;
using static Orvel.OutGame.CharacterCard;

namespace Orvel.OutGame;

public partial class Dialog_FormationCharacter_SortFilter
{
    /// <summary>The order and filter of the characters for a party.</summary>
    [MessagePackObject]
    public sealed partial class Sort_and_FilterData : CharacterSortFilterData<Sort_and_FilterData>, ISortChoice
    {
        /// <summary>
        /// The Key numbers are places in the serialized array; renumbering them would make data
        /// written earlier load into the wrong properties.
        /// </summary>
        [Key(0)]
        public int sortType { get; set; }

        [Key(1)]
        public bool isUp { get; set; }

        [Key(2)]
        public int attrivute { get; set; }

        /// <summary>Characters with an event bonus come first.</summary>
        [Key(3)]
        public bool isTopEventBounus { get; set; } = true;

        [Key(4)]
        public int weaponType { get; set; }

        /// <summary>
        /// Attributes are at 0 and weapons at 1, the same order as in AllFilters; the dialog pairs
        /// both arrays with its chip groups by place.
        /// </summary>
        protected internal override int[] Filters
        {
            get => [attrivute, weaponType];
            set => (attrivute, weaponType) = (value[0], value[1]);
        }

        protected internal override int[] AllFilters => [AllAttributes, AllWeapons];

        protected override string FileName => DefineLocalData.CONST_CHARA_SORT_FILTER;

        /// <summary>In the player's order, behind those with a bonus if he wants that.</summary>
        public CharacterCardData[] SortFilter(IEnumerable<CharacterCardData> items, EventBonus bonus) =>
            SortFilter(items, isTopEventBounus && !bonus.IsEmpty ? BonusFirst(bonus) : null);

        /// <summary>
        /// A filter of 0 lets everything through. When both are set a card must pass both: the
        /// right attribute with the wrong weapon stays hidden.
        /// </summary>
        public override bool IsShown(CharacterCardData item) =>
            (attrivute == 0 || Has(attrivute, item.attribute)) && (weaponType == 0 || Has(weaponType, item.weaponType));

        public override void SetSortDefault()
        {
            // The bonus switch belongs to this record alone, so it is reset here beside what the
            // base resets.
            base.SetSortDefault();
            isTopEventBounus = true;
        }

        /// <summary>What is valid of the choice stays.</summary>
        protected override void SetFilterFormat() =>
            (attrivute, weaponType) = (attrivute & AllAttributes, weaponType & AllWeapons);

        /// <summary>The smaller bonus comes first.</summary>
        private static Comparison<CharacterCardData> BonusFirst(EventBonus bonus) => (x, y) =>
            (bonus.TryGetValue(x, out var ofX), bonus.TryGetValue(y, out var ofY)) switch
            {
                (true, true) => ofX.CompareTo(ofY),
                (false, false) => 0,
                (true, false) => -1,
                (false, true) => 1,
            };
    }
}
