/*
 * Numbers the buff icons and names the sprite of each. The same number indexes the list of flags
 * that Show receives and ICONNAMELIST, so the order of the sprite list has to follow the
 * constants: 0 gives cmn_skill_icon_0055 and 14 gives cmn_skill_icon_0008.
 */
namespace Orvel.InGame;

public sealed partial class BuffIconViewManager
{
    /// <summary>
    /// NONE lies outside both lists and must not be used as an index.
    /// </summary>
    public const int BUFFICON_NUM_NONE = -1, BUFFICON_NUM_ATK_Up = 0, BUFFICON_NUM_TAKEN_DMG_Down = 1, BUFFICON_NUM_HP_Heal_Up = 2, BUFFICON_NUM_TP_Up = 3;
    public const int BUFFICON_NUM_TA_Up = 4, BUFFICON_NUM_ATK_Down = 5, BUFFICON_NUM_TAKEN_DMG_Up = 6, BUFFICON_NUM_HP_Heal_Down = 7;
    public const int BUFFICON_NUM_BADSTATUS_Stun = 8, BUFFICON_NUM_BADSTATUS_Curse = 9, BUFFICON_NUM_BADSTATUS_Fear = 10, BUFFICON_NUM_BADSTATUS_Oblivion = 11;
    public const int BUFFICON_NUM_BADSTATUS_Palalysis = 12, BUFFICON_NUM_BADSTATUS_Poison = 13, BUFFICON_NUM_BADSTATUS_Sealed = 14, BUFFICON_NUM_BADSTATUS_Sick = 15;
    public const int BUFFICON_NUM_BADSTATUS_Silence = 16, BUFFICON_NUM_BADSTATUS_Sleep = 17, BUFFICON_NUM_SpecialATK_DMG_Up = 18, BUFFICON_NUM_DMG_Up = 19;
    public const int BUFFICON_NUM_DMG_Down = 20, BUFFICON_NUM_TA_Down = 21, BUFFICON_NUM_BADSTATUS_Void = 22, BUFFICON_NUM_BADSTATUS_Confusion = 23;
    public const int BUFFICON_NUM_BADSTATUS_Weakness = 24, BUFFICON_NUM_BADSTATUS_Bleeding = 25, BUFFICON_NUM_BADSTATUS_Electric = 26, BUFFICON_NUM_HP_REGENERATE = 27;
    /// <summary>
    /// One more than the highest number, and the length that BuffIconViewListAllOff gives the
    /// flags. A new icon needs the next number, a raised MAX and a sprite at the same position.
    /// </summary>
    public const int BUFFICON_NUM_MAX = 28;

    /// <summary>Sprites by the numbers above.</summary>
    public static readonly IReadOnlyList<string> ICONNAMELIST =
    [
        .. new[] { 55, 45, 43, 107, 75, 50, 48, 44, 122, 70, 116, 120, 94, 14, 8, 114, 118, 12, 5, 37, 104, 124, 140, 142, 144, 180, 182, 185 }
            .Select(static x => $"cmn_skill_icon_{x:D4}"),
    ];
}
