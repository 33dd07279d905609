/*
 * Holds the saved sorting and filtering of the equipment offered to a party. Weapons, armor and
 * accessories each have flags of their own, and the values are stored by property name, which ties
 * saved data to these names.
 */
using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_FormationEquipment
{
    public const string SAVEDATA_PASS = "SortFilter_FormationEquipment";

    /// <summary>The order and filter of the equipment for a party.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : SaveDataBase
    {
        public int sortType { get; set; }

        public bool isUp { get; set; }

        public int weaponTypeFlags { get; set; }

        public int armorTypeFlags { get; set; }

        public int accessoryTypeFlags { get; set; }
    }
}
