using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerFormationExtensions
{
    extension(PlayerFormation)
    {
        /// <summary>Who wears a piece of equipment in the first formation that has it; 0 where nobody does.</summary>
        public static long GetWearerId(long equipment) =>
        (
            from formation in PlayerDataStore.DataStore.Formations.Values
            from place in formation.characters
            where place is not null && WornAt(place).Contains(equipment)
            select place.player_chara_id ?? 0
        ).FirstOrDefault();

        /// <summary>The equipment that stands in any of the player's formations.</summary>
        public static HashSet<long> GetAssignedEquipmentIds() =>
        [
            .. from formation in PlayerDataStore.DataStore.Formations.Values
               from place in formation.characters
               where place is not null
               from id in WornAt(place)
               where id is not null
               select id.Value,
        ];
    }

    private static long?[] WornAt(PlayerFormationCharacters place) => [place.player_weapon_id, place.player_armor_id, .. place.player_accessory_id];
}
