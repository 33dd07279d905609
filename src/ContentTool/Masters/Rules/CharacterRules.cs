/*
 * Makes the character, role and voice records, and the second hero as a changed copy of the first.
 * A character's row gives names and traits, while its strength is computed from the base values of
 * its role, one number for each rarity step. Names and ability slots are resolved to ids on the
 * way, so a misspelt one is a fault of the character's row.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Characters grow by their role and rarity alone; everybody wears the same level caps and the board of their attribute.</summary>
internal static class CharacterRules
{
    /// <summary>
    /// Kept as text because RowIndex compares the cells of the id column as text.
    /// </summary>
    private const string Hero = "10100100";
    private const int Rarities = 5;

    public static void Make(MasterContent content)
    {
        // Both indexes are built outside ForEach, so a repeated role name or character id ends the
        // packing at once.
        var (roles, characters) = (content.Index("roles", "name"), content.Index("characters", "id"));
        content.ForEach("roles", row =>
            content.Add(row, new _SD_CharaRoleMaster { ID = row.Int("id"), name = row.Text("name") }));
        content.ForEach("characters", row => content.Add(row, Character(row, content.Names, roles)));
        content.ForEach("voices", row => AddVoices(content, row));
        // Character makes a fresh record from the first hero's row, so OtherHero can change it
        // without touching the first hero's own. It is added under the ProtagonistMaster row,
        // where later faults will point.
        content.ForEach("ProtagonistMaster", row => content.Add(row, OtherHero(Character(characters.Find(row, "hero", Hero), content.Names, roles), row)));
    }

    private static _SD_CharaMaster Character(CsvRow row, Names names, RowIndex roles)
    {
        var id = row.Int("id");
        var attribute = names.Attributes.Find(row, "attribute");
        var role = roles.Find(row, "role");
        var (hp, attack, trickAttack) = (role.Number("hp"), role.Number("attack"), role.Number("trick_attack"));
        return new _SD_CharaMaster
        {
            ID = id,
            name = row.Text("name"),
            nickname = row.Text("nickname"),
            gra_id = id,
            chara_limit_level_group_id = 1,
            awaken_num = row.Int("rarity"),
            attribute = attribute,
            race = names.Races.Find(row, "race"),
            equip_category = [names.Weapons.Find(row, "weapon"), names.Armours.Find(row, "armour")],
            hp_min = AtFirst(hp),
            hp_max = AtLevel100(hp),
            hp_evo = Evolved(hp),
            attack_power_min = AtFirst(attack),
            attack_power_max = AtLevel100(attack),
            attack_power_evo = Evolved(attack),
            trick_attack_min = AtFirst(trickAttack),
            trick_attack_max = AtLevel100(trickAttack),
            trick_attack_evo = Evolved(trickAttack),
            awaken_item_id = id,
            skill_board_id = attribute,
            action_id = [id + 1, id + 2, id + 3],
            abilitylist_lock = [0, 1, 1, 1],
            abilitylist = [Slot("ability1"), Slot("ability2"), Slot("ability3"), Slot("ability4")],
            regist_id = names.Resistances.FindAll(row, "resist"),
            chara_profile = row.Text("profile"),
            weak_weapon = names.Weapons.FindAll(row, "weak_weapon"),
            country = names.Countries.Find(row, "country"),
            role_id = [role.Int("id")],
        };

        // Each slot holds the written level and the one above: ability id 102 gives 102 and 103.
        _SD_CharaMaster_abilitylist Slot(string column)
        {
            var ability = AbilityRules.Find(row, column, names);
            return new _SD_CharaMaster_abilitylist { ability = [new() { id = ability }, new() { id = ability + 1 }] };
        }
    }

    private static int[] AtFirst(double value) => PerRarity(value, 0.10);

    /// <summary>
    /// Level 100 has eight times the base value and gains 12% of that with each rarity step: a base
    /// of 100 gives 800, then 896 rounded to 895.
    /// </summary>
    private static int[] AtLevel100(double value) => PerRarity(value * 8, 0.12);

    /// <summary>
    /// Evolving adds 15% to the level 100 value, before the rarity steps and the rounding: a base
    /// of 100 starts at 920.
    /// </summary>
    private static int[] Evolved(double value) => PerRarity(value * 8 * 1.15, 0.12);

    /// <summary>
    /// Growth is linear, not compound, and results are rounded to multiples of 5. For 103 with
    /// growth 0.10 the steps are 105, 115, 125, 135 and 145.
    /// </summary>
    private static int[] PerRarity(double value, double growth) =>
        [.. Enumerable.Range(0, Rarities).Select(step => (int)Math.Round(value * (1 + growth * step) / 5) * 5)];

    /// <summary>The second hero differs from the first in face and voice only; nobody can draw her.</summary>
    private static _SD_CharaMaster OtherHero(_SD_CharaMaster hero, CsvRow row)
    {
        // Fields derived from the first hero's id, such as awaken_item_id and action_id, are left
        // as they are, so both heroes share them.
        hero.ID = hero.gra_id = row.Int("gra_id");
        hero.name = row.Text("name");
        return hero;
    }

    /// <summary>A column is called like its voice; "3270:20" asks for a friendship of 20.</summary>
    private static void AddVoices(MasterContent content, CsvRow row)
    {
        var character = row.Int("chara_id");
        var order = 0;
        // The first column is skipped as the character's id. The order counts columns, so
        // inserting one in the middle renumbers the voices behind it.
        foreach (var voice in row.Columns.Skip(1))
        {
            order++;
            var heading = voice.Split(':');
            // The id leaves two digits for the order, so 99 voices fit before the next character's
            // range begins. Character 10100100 starts at 1010010001, still within an int.
            content.Add(row, new _SD_CharaVoiceMaster
            {
                ID = character * 100 + order,
                chara_master_id = character,
                voice_id = row.Int(voice, heading[0]),
                voice_name = row.Text(voice),
                required_friendship = heading.Length > 1 ? row.Int(voice, heading[1]) : 0,
                display_order = order,
            });
        }
    }
}
