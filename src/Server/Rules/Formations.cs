using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>
/// Saves the player's parties. Whatever cannot stand where it was put is left out: a refusal would throw the player back to
/// the title.
/// </summary>
static class Formations
{
    private const int NameLength = 12;

    public static void Save(Account account, SaveFormationRequest request)
    {
        var worn = Worn(account);
        foreach (var sent in request.formation ?? [])
        {
            if (account.Formations.Find(sent.id) is { } formation)
                account.Formations.Set(formation with { party_name = Texts.Cut(sent.party_name, NameLength), characters = Seat(account, sent) });
        }
        Missions.Count(account, missionmaster_judge_type_DEF.EQUIP_EQUIPMENT, Worn(account).Except(worn).Count());
    }

    /// <summary>The equipment that stands in any of the player's parties.</summary>
    public static HashSet<long> Worn(Account account) =>
    [
        .. account.Formations
            .SelectMany(formation => formation.characters)
            .OfType<PlayerFormationCharacters>()
            .SelectMany(Party.Equipment)
            .OfType<long>(),
    ];

    /// <summary>Each character and each piece of equipment once, and each piece where its kind belongs.</summary>
    private static ValueList<PlayerFormationCharacters?> Seat(Account account, PlayerFormation sent)
    {
        var taken = new HashSet<long>();
        var characters = new HashSet<int>();
        return
        [
            .. Enumerable.Range(0, Limits.PartyMembers).Select(place => sent.characters.ElementAtOrDefault(place)).Select(place =>
                new PlayerFormationCharacters(
                    Character(place?.player_chara_id),
                    Equipment(place?.player_weapon_id, equipment_category_DEF.WEAPON),
                    Equipment(place?.player_armor_id, equipment_category_DEF.ARMOR),
                    [Equipment(place?.player_accessory_id.FirstOrDefault(), equipment_category_DEF.ACCESSORY)])),
        ];

        long? Character(long? id) =>
            id is not null && account.Characters.Find(id.Value) is { } character && characters.Add(character.character_master_id)
                ? id
                : null;

        long? Equipment(long? id, int category) =>
            id is not null
            && account.Equipments.Find(id.Value) is { } equipment
            && account.Masters.Table<_SD_EquipmentMaster>().Find(equipment.equipment_master_id)?.equipment_category == category
            && taken.Add(id.Value)
                ? id
                : null;
    }
}
