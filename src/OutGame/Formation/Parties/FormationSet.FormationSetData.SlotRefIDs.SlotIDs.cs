/*
 * Holds the ids of one place as plain values, with 0 for nobody or nothing where the server record
 * has null.
 */
using Orvel.Messages;

namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    public sealed partial class FormationSetData
    {
        public readonly ref partial struct SlotRefIDs
        {
            /// <summary>Who and what stands in a place.</summary>
            public readonly record struct SlotIDs(long characterID, EquipCategoryModel<long> equipIDs)
            {
                /// <summary>
                /// Only the first accessory is read; a missing or empty list gives 0.
                /// </summary>
                public static SlotIDs From(PlayerFormationCharacters place) => new(place.player_chara_id ?? 0, new()
                {
                    weapons = place.player_weapon_id ?? 0,
                    armors = place.player_armor_id ?? 0,
                    accessories = place.player_accessory_id?.FirstOrDefault() ?? 0,
                });
            }
        }
    }
}
