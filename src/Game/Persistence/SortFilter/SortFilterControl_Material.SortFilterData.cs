/*
 * Holds the saved sorting and category filter of the materials by property name. The flags mark
 * hidden categories, so the initial 0 hides none.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_Material
{
    public const string SAVEDATA_PASS = "SortFilter_Material";

    /// <summary>The order and filter of the materials.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : SaveDataBase
    {
        public int sortType { get; set; }

        public bool isUp { get; set; } = true;

        /// <summary>Hidden categories.</summary>
        public int categoryFlags { get; set; }
    }
}
