using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class Dialog_FormationCharacter_SortFilter
{
    public const string SAVEDATA_PASS = "Sort_Filter";

    /// <summary>The order and filter of the characters for a party.</summary>
    [MessagePackObject]
    public sealed partial class Sort_and_FilterData : SaveDataBase
    {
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
    }
}
