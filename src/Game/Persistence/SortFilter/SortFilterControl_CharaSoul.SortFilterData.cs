/*
 * Holds the saved sorting of the souls, written by property name, so the names here are part of
 * the saved format.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_CharaSoul
{
    public const string SAVEDATA_PASS = "SortFilter_CharaSoul";

    /// <summary>The order of the souls.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : SaveDataBase
    {
        public int sortType { get; set; }

        /// <summary>
        /// Rising order holds until another choice is set or loaded.
        /// </summary>
        public bool isUp { get; set; } = true;
    }
}
