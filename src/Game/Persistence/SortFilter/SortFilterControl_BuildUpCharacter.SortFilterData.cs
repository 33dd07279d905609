/*
 * Holds the saved sorting and filtering of the character growth list. MessagePack stores each
 * value under its property's name, so renaming a property cuts it off from what was saved.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_BuildUpCharacter
{
    public const string SAVEDATA_PASS = "SortFilter_BuildUpCharacter";

    /// <summary>The order and filter of the characters to grow.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : SaveDataBase
    {
        public int sortType { get; set; }

        public bool isUp { get; set; }

        public int attributeFlags { get; set; }

        public int buildUpStatusFlags { get; set; }
    }
}
