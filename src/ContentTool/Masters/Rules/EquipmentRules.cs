/*
 * Builds the costs of grading up for each quality and a record for each piece of equipment. What a
 * piece has at each grade is a list of ten with grade 1 first; what the steps between grades cost
 * is a list of nine. Piece takes its slots and its resale price from the row of its quality.
 * Resale and GradeUp both use Material, so that the refund follows the cost when that changes.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// Equipment grows by a tenth of its first value a grade; grading up costs more with the quality. Its last slots hold abilities of
/// its own, the others are drawn.
/// </summary>
internal static class EquipmentRules
{
    private const int Grades = 10;

    /// <summary>How much more, in per cent, a piece is worth to who shares its attribute, and for each ability that is open.</summary>
    private const int AttributeBonus = 10, AbilityBonus = 5;

    /// <summary>
    /// The grades at which the first, second and third slot open.
    /// </summary>
    private static readonly int[] SubSlotGrades = [3, 6, 9];

    public static void Make(MasterContent content)
    {
        var qualities = content.Index("equipment_qualities", "quality");
        var attributes = content.Names.Attributes;
        content.ForEach("equipment_qualities", row => content.Add(row, GradeUp(row, content.Names)));
        // Pieces and abilities meet by the exact name. A piece that no ability names gets an empty
        // list, and the order of the rows in equipment_abilities decides the order in the slots.
        var ownAbilities = EquipmentAbilityRules.ByPiece(content);
        content.ForEach("equipment", row => content.Add(row, Piece(row, qualities, attributes, [.. ownAbilities[row.Text("name")]])));
    }

    /// <summary>
    /// For quality 3 the experience runs 120, 240 and so on to 1080, and the material 3, 4 and so
    /// on to 11.
    /// </summary>
    private static _SD_EquipmentGradeUpMaster GradeUp(CsvRow row, Names names)
    {
        var quality = row.Int("quality");
        var material = names.Items.Find(row, "material");
        return new _SD_EquipmentGradeUpMaster
        {
            ID = quality,
            upgrade_exp = PerStep(grade => 40 * quality * grade),
            upgrade_item_id = PerStep(_ => material),
            required_number = PerStep(grade => Material(quality, grade)),
        };
    }

    private static _SD_EquipmentMaster Piece(CsvRow row, RowIndex qualities, NameList attributes, int[] ownAbilities)
    {
        var quality = qualities.Find(row, "rarity");
        var slots = quality.Int("subslots");
        // Without this check the count of free slots below would be negative and creating the
        // array would fail. Three slots with one own ability 812 give 0, 0, 812: the zeros are the
        // slots that are drawn.
        if (ownAbilities.Length > slots)
            throw row.Fault("rarity", $"has room for {slots} abilities, but equipment_abilities.csv names {ownAbilities.Length}");
        return new _SD_EquipmentMaster
        {
            ID = row.Int("id"),
            equipment_name = row.Text("name"),
            equipment_category = row.Int("category"),
            equipment_type = row.Int("type"),
            rarity = row.Int("rarity"),
            hp_value = PerGrade(row.Int("hp")),
            attack_power_value = PerGrade(row.Int("attack")),
            trick_attack_value = PerGrade(row.Int("trick_attack")),
            subslot_num = slots,
            subslot1_opengrade = OpenGrade(1),
            subslot2_opengrade = OpenGrade(2),
            subslot3_opengrade = OpenGrade(3),
            subslot_ability_id = [.. new int[slots - ownAbilities.Length], .. ownAbilities],
            subslot_lottery_id = [.. Enumerable.Repeat(quality.Int("subslot_level"), slots)],
            equipment_grade_id = row.Int("rarity"),
            synthetic_basicexp = quality.Int("resale"),
            energy_calc = Resale(row.Int("rarity"), quality.Int("resale")),
            icon_id = row.Int("icon_id"),
            equipment_profile = row.Text("text"),
            attr = row.Text("attribute").Length > 0 ? attributes.Find(row, "attribute") : 0,
            attr_match_bonus = AttributeBonus,
            subslot_opened_bonus = [.. Enumerable.Repeat(AbilityBonus, slots)],
        };

        // A slot that the quality does not have gets 0. With two slots the grades are 3, 6 and 0.
        int OpenGrade(int slot) => slot <= slots ? SubSlotGrades[slot - 1] : 0;
    }

    /// <summary>What each grade adds to the price of a sale, in per cent: four fifths of the material spent comes back.</summary>
    private static int[] Resale(int quality, int price)
    {
        // Material adds up over the grades, and the price must be above zero. For quality 3 and a
        // price of 150, grade 3 has cost 3 + 4 = 7, of which 5 come back; that is 3.3 per cent of
        // the price, rounded up to 4 so that the share is not worth less than those 5. Grade 1 has
        // cost nothing and stays 0.
        var spent = 0;
        var added = new int[Grades];
        for (var grade = 2; grade <= Grades; grade++)
        {
            spent += Material(quality, grade - 1);
            var back = spent * 4 / 5;
            added[grade - 1] = (back * 100 + price - 1) / price;
        }
        return added;
    }

    /// <summary>
    /// The cost of the step from this grade to the next.
    /// </summary>
    private static int Material(int quality, int grade) => quality + grade - 1;

    private static int[] PerStep(Func<int, int> cost) => [.. Enumerable.Range(1, Grades - 1).Select(cost)];

    /// <summary>
    /// Decimal keeps the tenths exact, so halves are real halves and go up: a first value of 5
    /// gives 6.5 at grade 4 and becomes 7, where the default rounding would give 6. Grade 10 has
    /// 1.9 times the first value.
    /// </summary>
    private static int[] PerGrade(int first) =>
        [.. Enumerable.Range(0, Grades).Select(step => (int)Math.Round(first * (1 + 0.1m * step), MidpointRounding.AwayFromZero))];
}
