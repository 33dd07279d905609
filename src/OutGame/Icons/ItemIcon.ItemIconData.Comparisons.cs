/*
 * Keeps ready-made orders for sorting icon data by one value each. Orders builds a pair for each
 * value, falling at index 0 and rising at 1, and the Get methods pick from it by isUp, so no
 * comparison is built anew for a sort.
 */
namespace Orvel.OutGame;

public partial class ItemIcon
{
    public partial class ItemIconData
    {
        private static readonly Comparison<ItemIconData>[]
            ByCategoryAndType = Orders(CategoryAndTypeSortValue),
            ByCategory = Orders(static x => (int)x.equipCategory),
            ByType = Orders(static x => x.equipType),
            ByMasterID = Orders(static x => x.masterID),
            ByUserID = Orders(static x => x.userItemID);

        /// <summary>
        /// The category outweighs the type as long as types stay within 0 to 99: category 2 with
        /// type 5 gives 205, below category 3 with type 1 at 301.
        /// </summary>
        public static int CategoryAndTypeSortValue(ItemIconData x) => x.equipType + (int)x.equipCategory * 100;

        public static Comparison<ItemIconData> GetEquipCategoryAndTypeComparison(bool isUp) => ByCategoryAndType[isUp ? 1 : 0];

        public static Comparison<ItemIconData> GetEquipCategoryComparison(bool isUp) => ByCategory[isUp ? 1 : 0];

        public static Comparison<ItemIconData> GetEquipTypeComparison(bool isUp) => ByType[isUp ? 1 : 0];

        public static Comparison<ItemIconData> GetMasterIDComparison(bool isUp) => ByMasterID[isUp ? 1 : 0];

        public static Comparison<ItemIconData> GetUserIDComparison(bool isUp) => ByUserID[isUp ? 1 : 0];

        /// <summary>First the falling order, then the rising one.</summary>
        private static Comparison<ItemIconData>[] Orders<T>(Func<ItemIconData, T> value) where T : IComparable<T> =>
            [(x, y) => value(y).CompareTo(value(x)), (x, y) => value(x).CompareTo(value(y))];
    }
}
