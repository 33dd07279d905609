/*
 * Turns pieces of the board into what they grant, as pairs of a kind and a value. CreateSumData
 * drops pieces that grant nothing, the starting piece among them, adds up the values of each kind
 * and sorts the sums by OrderOf. Lists and dialogs rely on that order for their rows.
 */
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What pieces of a skill board grant.</summary>
/// <param name="PowerType">A code of <see cref="skillboardmaster_powertype_DEF"/>.</param>
public readonly record struct PieceSkill(int PowerType, int PowerValue)
{
    public bool IsSkillOrAbility => PowerType is skillboardmaster_powertype_DEF.SKILL_LVUP or (>= skillboardmaster_powertype_DEF.ABILITY1_OPEN and <= skillboardmaster_powertype_DEF.ABILITY4_LVUP);

    /// <summary>One entry for each kind: strength first, then the skill, abilities, and the evolution.</summary>
    public static PieceSkill[] CreateSumData(IEnumerable<SkillPieceData> pieces) =>
    [
        .. pieces.Where(static piece => piece.Master?.open_powertype is > 0)
            .GroupBy(static piece => piece.Master!.open_powertype, static piece => piece.Master!.power_value)
            .Select(static values => new PieceSkill(values.Key, values.Sum()))
            .OrderBy(static skill => OrderOf(skill.PowerType)),
    ];

    /// <summary>
    /// Gives a rank for sorting, not a code. Each ability's raise follows its opening: ability 1
    /// gets 20 and 21, ability 2 gets 22 and 23. Strength keeps its own code, which puts it before
    /// the skill only while those codes are below 10. Unknown kinds go last.
    /// </summary>
    private static int OrderOf(int type) => type switch
    {
        >= skillboardmaster_powertype_DEF.HP_ADD and <= skillboardmaster_powertype_DEF.TA_ADD => type,
        skillboardmaster_powertype_DEF.SKILL_LVUP => 10,
        >= skillboardmaster_powertype_DEF.ABILITY1_OPEN and <= skillboardmaster_powertype_DEF.ABILITY4_OPEN => 20 + 2 * (type - skillboardmaster_powertype_DEF.ABILITY1_OPEN),
        >= skillboardmaster_powertype_DEF.ABILITY1_LVUP and <= skillboardmaster_powertype_DEF.ABILITY4_LVUP => 21 + 2 * (type - skillboardmaster_powertype_DEF.ABILITY1_LVUP),
        skillboardmaster_powertype_DEF.EVOLUTION => 40,
        _ => 50,
    };
}
