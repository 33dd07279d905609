/*
 * Maps what a piece on a skill board grants, and how far it is unlocked, to sprite names. The
 * three lookups by effect type name the evolution, skill and stat pieces themselves and leave the
 * rest to AbilityOf, which turns a raw type into an ability number or null. A type that is unknown
 * there gives an empty icon name. AbilityOf counts from the first value of each range, so the four
 * opening types and the four level-up types must each stay consecutive.
 */
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>The pictures of skill boards, by what a piece grants.</summary>
public static partial class DefineTexture
{
    /// <summary>
    /// Each stat has an icon of its own here, while the four abilities share one, whether they are
    /// opened or raised.
    /// </summary>
    public static string SKILL_SPRITE_NAME(int effectType) => effectType switch
    {
        skillboardmaster_powertype_DEF.EVOLUTION => "cmn_icon_skill_evolution",
        skillboardmaster_powertype_DEF.SKILL_LVUP => "cmn_icon_skill_skill_up",
        skillboardmaster_powertype_DEF.HP_ADD => "cmn_icon_skill_HP",
        skillboardmaster_powertype_DEF.ATK_ADD => "cmn_icon_skill_ATK",
        skillboardmaster_powertype_DEF.TA_ADD => "cmn_icon_skill_TA",
        _ => AbilityOf(effectType) is null ? "" : "cmn_icon_skill_ability_up",
    };

    /// <summary>
    /// HP, ATK and TA share one glow, unlike their icons.
    /// </summary>
    public static string SKILL_RELEASE_GLOW_SPRITE_NAME(int effectType) => effectType switch
    {
        skillboardmaster_powertype_DEF.EVOLUTION => "board_icon_evolution_release_glow",
        skillboardmaster_powertype_DEF.SKILL_LVUP => "board_icon_skill_release_glow",
        skillboardmaster_powertype_DEF.HP_ADD
            or skillboardmaster_powertype_DEF.ATK_ADD
            or skillboardmaster_powertype_DEF.TA_ADD => "board_icon_release_glow",
        _ => AbilityOf(effectType) is null ? "" : "board_icon_ability_release_glow",
    };

    /// <summary>
    /// ATK_ADD with Releasable gives "board_icon_atk_release"; the type that opens ability 3 gives
    /// "board_icon_ability3_off" while locked.
    /// </summary>
    public static string SKILL_BOARD_SPRITE_NAME(int effectType, BoardUnlockState state)
    {
        // Opening and raising the same ability lead to the same icon, since AbilityOf returns the
        // same number for both.
        var icon = effectType switch
        {
            skillboardmaster_powertype_DEF.EVOLUTION => "board_icon_evolution",
            skillboardmaster_powertype_DEF.SKILL_LVUP => "board_icon_skill",
            skillboardmaster_powertype_DEF.HP_ADD => "board_icon_hp",
            skillboardmaster_powertype_DEF.ATK_ADD => "board_icon_atk",
            skillboardmaster_powertype_DEF.TA_ADD => "board_icon_ta",
            _ => AbilityOf(effectType) is { } ability ? $"board_icon_ability{ability}" : "",
        };
        // A switch expression binds tighter than +, so it picks only the suffix that is joined to
        // the icon.
        return icon + state switch
        {
            BoardUnlockState.Lock => "_off",
            BoardUnlockState.Releasable => "_release",
            BoardUnlockState.Unlocked => "_on",
            _ => "",
        };
    }

    /// <summary>
    /// Only rarities 2 to 5 have a picture; 1 or 6 gives an empty name.
    /// </summary>
    public static string SKILL_BOARD_NEED_RARITY_NAME(int rarity) =>
        rarity is >= 2 and <= 5 ? $"board_icon_open_condition_rarity{rarity}" : "";

    /// <summary>
    /// D9 pads the id with zeros to nine digits, so 10100100 becomes "board_face_010100100".
    /// </summary>
    public static string SKILL_BOARD_FACE_ICON_SPRITE_NAME(int id) => $"board_face_{id:D9}";

    /// <summary>The ability, from 1 to 4, that a piece opens or raises.</summary>
    private static int? AbilityOf(int effectType) => effectType switch
    {
        >= skillboardmaster_powertype_DEF.ABILITY1_OPEN and <= skillboardmaster_powertype_DEF.ABILITY4_OPEN =>
            effectType - skillboardmaster_powertype_DEF.ABILITY1_OPEN + 1,
        >= skillboardmaster_powertype_DEF.ABILITY1_LVUP and <= skillboardmaster_powertype_DEF.ABILITY4_LVUP =>
            effectType - skillboardmaster_powertype_DEF.ABILITY1_LVUP + 1,
        _ => null,
    };
}
