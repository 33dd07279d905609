/*
 * Holds the saved sorting and filtering of the equipment list, keyed by property name. The three
 * flag values mark what is hidden, not what is shown, so a new record with 0 in each of them
 * filters nothing out.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_Equipment
{
    public const string SAVEDATA_PASS = "SortFilter_Equipment";

    /// <summary>The order and filter of the equipment.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : SaveDataBase
    {
        public int sortType { get; set; }

        public bool isUp { get; set; } = true;

        /// <summary>Hidden categories.</summary>
        public int categoryFlags { get; set; }

        /// <summary>Hidden ranks.</summary>
        public int rankFlags { get; set; }

        /// <summary>Hidden rarities.</summary>
        public int rarityFlags { get; set; }
    }
}
