/*
 * Says whether a home event is displayed; unset means Hide.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum HOME_EVENT_DISPLAY
    {
        Hide = 0,
        Show = 1,
    }
}
