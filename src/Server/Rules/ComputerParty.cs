using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Content;

namespace Orvel.Server.Rules;

/// <summary>The party of somebody who is played by the computer: as strong as asked for, each with a weapon that fits.</summary>
static class ComputerParty
{
    public static Formation Make(MasterTables masters, ComputerPlayer player, int level, int rarity) =>
        new(player.Name, 1, [.. player.Party.Select(id => Member(masters, masters.Require<_SD_CharaMaster>(id), level, rarity))]);

    /// <summary>One that a player can just about match: of the average level and rarity of the player's own.</summary>
    public static Formation MakeLike(Formation other, MasterTables masters, ComputerPlayer player)
    {
        var members = other.characters.OfType<FormCharacter>().ToArray();
        return Make(masters, player, (int)Math.Round(members.Average(static x => x.level)), (int)Math.Round(members.Average(static x => x.awaken_level)));
    }

    private static FormCharacter Member(MasterTables masters, _SD_CharaMaster character, int level, int rarity) => new(
        character.ID, level, masters.GetThisLvUpExp_ByLv_ForChara(level), "0", 0, Math.Max(character.awaken_num, rarity), 0,
        [Weapon(masters, character, rarity), null, null]);

    private static FormEquipment? Weapon(MasterTables masters, _SD_CharaMaster character, int rarity) =>
        masters.Table<_SD_EquipmentMaster>().First(x =>
            x.equipment_category == equipment_category_DEF.WEAPON && x.equipment_type == character.equip_category[0] && x.rarity == rarity) is { } weapon
            ? new FormEquipment(weapon.ID, 1, [])
            : null;
}
