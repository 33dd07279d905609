using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>A saved party as it goes into battle.</summary>
static class Party
{
    public static PlayerFormation Require(Account account, int formationNumber) =>
        account.Formations.FirstOrDefault(formation => formation.formation_number == formationNumber)
        ?? throw Refusal.Malformed($"There is no formation {formationNumber}.");

    /// <summary>
    /// The party that somebody brings to a battle together. Whoever prepares it only knows what the others' games have told
    /// him, so it is no reason to refuse him: for a party that does not exist, or has no members, its player's first characters come.
    /// </summary>
    public static PlayerFormation Bring(Account account, int formationNumber) =>
        account.Formations.FirstOrDefault(x => x.formation_number == formationNumber && x.characters.Any(place => Freeze(account, place) != null))
        ?? account.Formations.First() with
        {
            characters = [.. account.Characters.Take(Limits.PartyMembers).Select(static x => new PlayerFormationCharacters(x.id, null, null, [null]))],
        };

    /// <summary>What the party is now; later growth does not change it.</summary>
    public static Formation Freeze(Account account, PlayerFormation formation)
    {
        ValueList<FormCharacter?> characters = [.. formation.characters.Select(place => Freeze(account, place))];
        return characters.All(static character => character is null)
            ? throw Refusal.Malformed("The party is empty.")
            : new Formation(formation.party_name, account.Player.gender, characters);
    }

    private static FormCharacter? Freeze(Account account, PlayerFormationCharacters? place)
    {
        if (place?.player_chara_id is not { } id || account.Characters.Find(id) is not { } character || account.MasterOf(character) == null)
            return null;
        return new FormCharacter(
            character.character_master_id,
            character.level,
            character.exp,
            character.skill_board_status,
            character.limit_level_step,
            character.awaken_level,
            character.favorability,
            [.. Equipment(place).Select(equipment => Freeze(account, equipment))]);
    }

    /// <summary>Weapon, armor, accessory.</summary>
    public static long?[] Equipment(PlayerFormationCharacters place) =>
        [place.player_weapon_id, place.player_armor_id, place.player_accessory_id.FirstOrDefault()];

    private static FormEquipment? Freeze(Account account, long? equipmentId) =>
        equipmentId is { } id && account.Equipments.Find(id) is { } equipment && account.MasterOf(equipment) != null
            ? new FormEquipment(
                equipment.equipment_master_id,
                equipment.custom_rank,
                [.. equipment.slots.Select(slot => slot.sub_slot_ability_id)])
            : null;
}
