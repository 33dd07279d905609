using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerFormationExtensions
{
    extension(PlayerFormation)
    {
        /// <summary>The equipment that stands in any of the player's formations.</summary>
        public static HashSet<long> GetAssignedEquipmentIds() =>
        [
            .. from formation in PlayerDataStore.DataStore.Formations.Values
               from place in formation.characters
               where place is not null
               from id in (long?[])[place.player_weapon_id, place.player_armor_id, .. place.player_accessory_id]
               where id is not null
               select id.Value,
        ];
    }
}
