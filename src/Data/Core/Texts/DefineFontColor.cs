/*
 * Keeps each named text colour as a pair, the hex string for a colour tag and the Color parsed
 * from it, so that the two forms agree. GetFontColor picks from the newer set and Get_OLDFontColor
 * from the older one; both answer with their own white for a value that has no arm, which in the
 * older set includes ORVEL_DIALOG_TOP and ORVEL_OVERFLOW_STAMINA. Battle and result colours are
 * plain Color values beside them, chosen by damage type, player number or outcome. The static
 * fields are filled from top to bottom, so one that reads another has to stand below it.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The colours of texts, each as a tag writes it and as an element takes it.</summary>
public static partial class DefineFontColor
{
    /// <summary>
    /// A float, so that dividing an integer channel by it gives a fraction and not a whole number.
    /// </summary>
    public const float MAXRGB = 255f;
    /// <summary>
    /// These four numbers are the input of DAMAGETYPE_COLOR, which has no arm for this one and
    /// gives it white by its default.
    /// </summary>
    public const int DAMAGECOLORTYPE_NORMAL = 0;
    public const int DAMAGECOLORTYPE_POISON = 1;
    public const int DAMAGECOLORTYPE_FEAR = 2;
    public const int DAMAGECOLORTYPE_BLEEDING = 3;

    /// <summary>
    /// The older set, read by Get_OLDFontColor. Some values equal those of the newer set, such as
    /// red and yellow, but they are separate fields, so changing one leaves the other look as it
    /// is.
    /// </summary>
    public static readonly (string Hex, Color Color) OLD_ORVEL_WHITE = Named("#e6e6e6");
    public static readonly (string Hex, Color Color) OLD_ORVEL_NOT_ACTIVE = Named("#999999");
    public static readonly (string Hex, Color Color) OLD_ORVEL_BLACK = Named("#333333");
    public static readonly (string Hex, Color Color) OLD_ORVEL_RED = Named("#dd2f2f");
    public static readonly (string Hex, Color Color) OLD_ORVEL_YELLOW = Named("#ffde00");
    public static readonly (string Hex, Color Color) OLD_ORVEL_BLUE = Named("#76caff");
    public static readonly (string Hex, Color Color) OLD_ORVEL_GREEN = Named("#71ff72");
    public static readonly (string Hex, Color Color) OLD_ORVEL_OVERFLOW = Named("#ff9494");
    public static readonly (string Hex, Color Color) ORVEL_WHITE = Named("#ebe2d5");
    public static readonly (string Hex, Color Color) ORVEL_NOT_ACTIVE = Named("#808f9f");
    public static readonly (string Hex, Color Color) ORVEL_BLACK = Named("#262627");
    public static readonly (string Hex, Color Color) ORVEL_RED = Named("#dd2f2f");
    public static readonly (string Hex, Color Color) ORVEL_YELLOW = Named("#ffde00");
    public static readonly (string Hex, Color Color) ORVEL_BLUE = Named("#1078ed");
    public static readonly (string Hex, Color Color) ORVEL_GREEN = Named("#71ff72");
    public static readonly (string Hex, Color Color) ORVEL_OVERFLOW = Named("#e85757");
    public static readonly (string Hex, Color Color) ORVEL_DIALOG_TOP = Named("#5a4729");
    /// <summary>
    /// Copies the green pair and so has to stay below ORVEL_GREEN; above it, the copy would be
    /// taken before green is set and hold a null hex string.
    /// </summary>
    public static readonly (string Hex, Color Color) ORVEL_OVERFLOW_STAMINA = ORVEL_GREEN;

    /// <summary>
    /// Fixed colours that DAMAGETYPE_COLOR does not read: it has its own values for poison, fear
    /// and bleeding, so a change here does not reach its callers.
    /// </summary>
    public static readonly Color COLOR_DAMAGECOLOR_CHARA_DEFAULT = Color.White;
    public static readonly Color COLOR_DAMAGECOLOR_CHARA_NORMALDAMAGE = Color.Parse("#ff8080");
    public static readonly Color COLOR_DAMAGECOLOR_CHARA_POISONDAMAGE = Color.Parse("#80ff80");
    public static readonly Color COLOR_DAMAGECOLOR_CHARA_FEARDAMAGE = Color.Parse("#a5a5ff");
    public static readonly Color COLOR_DAMAGECOLOR_CHARA_BLEEDINGDAMAGE = Color.Parse("#ff0080");
    public static readonly Color COLOR_DAMAGECOLOR_ENEMY_NORMALDAMAGE = Color.Parse("#ff8080");
    public static readonly Color COLOR_DAMAGECOLOR_ENEMY_SPECIALDAMAGE = Color.Black;
    public static readonly Color INGAME_RESULT_NOUPDATEFONTCOLOR = Color.White;
    /// <summary>
    /// Takes the colour half of ORVEL_YELLOW, so it follows a change of that yellow and has to be
    /// initialised after it.
    /// </summary>
    public static readonly Color INGAME_RESULT_UPDATEFONTCOLOR = ORVEL_YELLOW.Color;

    /// <summary>By <see cref="DefineEtc.CATEGORY_ATTRIBUTE"/>.</summary>
    public static readonly IReadOnlyList<Color> ATTRIBUTE_COLOR =
    [
        new(0.901f, 0.901f, 0.901f),
        new(0.415f, 1f, 0.913f),
        new(0.988f, 0.933f, 0.258f),
        new(0.094f, 0.564f, 1f),
        new(1f, 0.09f, 0.223f),
        new(0.149f, 0.89f, 0.137f),
        new(1f, 0.486f, 0f),
        Color.Black,
    ];

    /// <summary>
    /// MULTI_PLAYER_COLOR wraps round by the length of this array: player 3 gets index 2, and
    /// player 4 gets (4 - 1) % 3 = 0, the first colour again. It may grow, but must not become
    /// empty, since the remainder would then divide by zero.
    /// </summary>
    private static readonly Color[] PlayerColors = [Color.Parse("#ff0000"), Color.Parse("#004eff"), Color.Parse("#00b32e")];

    /// <summary>
    /// White has no arm of its own: ORVEL_WHITE and a number outside the enum both end in the
    /// default, so the call doesn't throw. A new member shows as white until it gets an arm.
    /// </summary>
    public static (string Hex, Color Color) GetFontColor(FontColor color) => color switch
    {
        FontColor.ORVEL_NOT_ACTIVE => ORVEL_NOT_ACTIVE,
        FontColor.ORVEL_OVERFLOW => ORVEL_OVERFLOW,
        FontColor.ORVEL_DIALOG_TOP => ORVEL_DIALOG_TOP,
        FontColor.ORVEL_BLACK => ORVEL_BLACK,
        FontColor.ORVEL_RED => ORVEL_RED,
        FontColor.ORVEL_YELLOW => ORVEL_YELLOW,
        FontColor.ORVEL_BLUE => ORVEL_BLUE,
        FontColor.ORVEL_GREEN => ORVEL_GREEN,
        FontColor.ORVEL_OVERFLOW_STAMINA => ORVEL_OVERFLOW_STAMINA,
        _ => ORVEL_WHITE,
    };

    /// <summary>The colours of screens with the older look.</summary>
    public static (string Hex, Color Color) Get_OLDFontColor(FontColor color) => color switch
    {
        FontColor.ORVEL_NOT_ACTIVE => OLD_ORVEL_NOT_ACTIVE,
        FontColor.ORVEL_OVERFLOW => OLD_ORVEL_OVERFLOW,
        FontColor.ORVEL_BLACK => OLD_ORVEL_BLACK,
        FontColor.ORVEL_RED => OLD_ORVEL_RED,
        FontColor.ORVEL_YELLOW => OLD_ORVEL_YELLOW,
        FontColor.ORVEL_BLUE => OLD_ORVEL_BLUE,
        FontColor.ORVEL_GREEN => OLD_ORVEL_GREEN,
        _ => OLD_ORVEL_WHITE,
    };

    /// <summary>
    /// Normal damage and unknown numbers share the white default. The other colours are parsed anew
    /// on each call.
    /// </summary>
    public static Color DAMAGETYPE_COLOR(int damageType) => damageType switch
    {
        DAMAGECOLORTYPE_POISON => Color.Parse("#83cdff"),
        DAMAGECOLORTYPE_FEAR => Color.Parse("#ff83b3"),
        DAMAGECOLORTYPE_BLEEDING => Color.Parse("#97ff86"),
        _ => Color.White,
    };

    /// <summary>The colour of a player of a battle, counted from 1.</summary>
    public static Color MULTI_PLAYER_COLOR(int actornum) => PlayerColors[Math.Max(actornum - 1, 0) % PlayerColors.Length];

    /// <summary>
    /// Uses the same yellow as the texts, so a win follows a change of ORVEL_YELLOW, while a loss
    /// stays plain white.
    /// </summary>
    public static Color MatchResultStatsTextColor(bool iswin) => iswin ? ORVEL_YELLOW.Color : Color.White;

    /// <summary>
    /// Parses the very string it stores, so a colour is written only once. It runs while the class
    /// is being initialised; a string that Color.Parse rejects with an exception would make the
    /// whole class unusable, not just one colour.
    /// </summary>
    private static (string Hex, Color Color) Named(string hex) => (hex, Color.Parse(hex));
}
