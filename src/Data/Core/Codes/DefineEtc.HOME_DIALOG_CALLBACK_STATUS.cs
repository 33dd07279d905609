/*
 * Tells home dialog outcomes apart; an unset value reads as Show.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum HOME_DIALOG_CALLBACK_STATUS
    {
        Show = 0,
        Close = 1,
        ToNext = 2,
    }
}
