using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Content;

namespace Orvel.Server.Rules;

/// <summary>The party of somebody who is played by the computer: as strong as asked for, each with a weapon that fits.</summary>
static class ComputerParty
{
    public static Formation Make(MasterTables masters, ComputerPlayer player, int level, int rarity) =>
        new(player.Name, 1, [.. player.Party.Select(id => Member(masters, masters.Require<_SD_CharaMaster>(id), level, rarity))]);

    /// <summary>One that goes with a player's own: of its average level and rarity, unless another level is asked for.</summary>
    public static Formation MakeLike(Formation other, MasterTables masters, ComputerPlayer player, int? level = null)
    {
        var members = other.characters.OfType<FormCharacter>().ToArray();
        return Make(masters, player, level ?? (int)Math.Round(members.Average(static x => x.level)), (int)Math.Round(members.Average(static x => x.awaken_level)));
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
