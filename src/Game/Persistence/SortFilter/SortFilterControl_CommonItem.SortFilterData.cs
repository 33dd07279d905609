/*
 * Holds the saved sort type and direction for common items; the property names serve as keys in
 * the stored data and must stay stable.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_CommonItem
{
    public const string SAVEDATA_PASS = "SortFilter_CommonItem";

    /// <summary>The order of the common items.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : SaveDataBase
    {
        public int sortType { get; set; }

        public bool isUp { get; set; } = true;
    }
}
