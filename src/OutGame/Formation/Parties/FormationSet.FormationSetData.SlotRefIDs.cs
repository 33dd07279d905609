/*
 * Opens one place of a party for reading and writing, by references into the party's two arrays.
 * The constructor picks out the character's element and the stretch of equipment, and whatever is
 * assigned lands in the party at once. ToIDValues takes a detached copy, which is needed when two
 * places are swapped.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    public sealed partial class FormationSetData
    {
        /// <summary>A place of a party; what is written here changes the party.</summary>
        public readonly ref partial struct SlotRefIDs
        {
            private readonly Span<long> equipment;

            public SlotRefIDs(FormationSetData data, int index)
            {
                ArgumentNullException.ThrowIfNull(data);
                if (index is < 0 or >= CONST_TEAM_MEMBARS)
                    throw new ArgumentOutOfRangeException(nameof(index));
                characterID = ref data.user_characterIDs[index];
                // Equipment lies place after place in one array: with three pieces each, place 2
                // has elements 6 to 8.
                equipment = data.user_itemIDs.AsSpan(index * CONST_ITEM_SLOTS, CONST_ITEM_SLOTS);
            }

            /// <summary>
            /// The reference cannot be pointed elsewhere, but the id behind it can be written.
            /// </summary>
            public readonly ref long characterID;

            public ref long weaponID => ref this[DefineEtc.EQUIP_CATEGORY.WEAPONS];

            public ref long armorID => ref this[DefineEtc.EQUIP_CATEGORY.ARMORS];

            public ref long accessoryID => ref this[DefineEtc.EQUIP_CATEGORY.ACCESSORIES];

            public ref long this[DefineEtc.EQUIP_CATEGORY category]
            {
                get
                {
                    if (!EquipCategoryModel.ContainKey(category))
                        throw new ArgumentOutOfRangeException(nameof(category));
                    // Category values count from 1 and the span from 0, so value 1 is the first
                    // piece.
                    return ref equipment[(int)category - 1];
                }
            }

            /// <summary>
            /// Lets a place be passed where values are expected, copying its ids at that moment.
            /// </summary>
            public static implicit operator SlotIDs(SlotRefIDs slot) => slot.ToIDValues();

            public void SetEquipmentEmpties() => equipment.Clear();

            /// <summary>
            /// The default has 0 for every id, so both character and equipment go.
            /// </summary>
            public void SetEmpties() => SetIDs(default);

            public void SetIDs(SlotIDs ids)
            {
                characterID = ids.characterID;
                (weaponID, armorID, accessoryID) = (ids.equipIDs.weapons, ids.equipIDs.armors, ids.equipIDs.accessories);
            }

            public SlotIDs ToIDValues() => new(characterID, new() { weapons = weaponID, armors = armorID, accessories = accessoryID });
        }
    }
}
