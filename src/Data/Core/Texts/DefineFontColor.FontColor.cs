/*
 * Names the text colours that GetFontColor and Get_OLDFontColor turn into colours; a value without
 * an arm there becomes white.
 */
namespace Orvel.Game;

public static partial class DefineFontColor
{
    public enum FontColor
    {
        ORVEL_NOT_ACTIVE = 0,
        ORVEL_OVERFLOW = 1,
        ORVEL_DIALOG_TOP = 2,
        ORVEL_WHITE = 3,
        ORVEL_BLACK = 4,
        ORVEL_RED = 5,
        ORVEL_YELLOW = 6,
        ORVEL_BLUE = 7,
        ORVEL_GREEN = 8,
        ORVEL_OVERFLOW_STAMINA = 9,
    }
}
