using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>
/// The game day turns at 04:00, also for whoever is playing then: all that he sees is yesterday's. He is told so, and comes in anew
/// behind the curtain, by the login bonus of the new day.
/// </summary>
public static class NewDay
{
    /// <summary>The player has come in on an earlier day.</summary>
    public static bool HasCome => AccountService.DayOfLogin is { } day && day != new Moment(ServerClock.Instance.GetNowUnixSeconds()).Day;

    public static void Greet()
    {
        var (title, details) = DefineTexts.GetApiErrorString(200, AppErrorCode_DEF.DATE_HAS_CHANGED);
        Manager_MenuAndDialog.Instance.CreateDialog<DialogCommon>(dialog =>
            dialog.SetDialogData(static _ => ComeIn().Forget(MenuController.Instance), 0, title, details, ["OK"]));
    }

    /// <summary>
    /// All screens go while the dialog still lies over them: the one below would show itself anew, and lead elsewhere where something has ended.
    /// </summary>
    private static async Task ComeIn()
    {
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        await Delay.Until(static () => FadeManager.Instance.IsDisplay_Loading);
        MenuController.Instance.RemoveAfterIndex(-1);
        await AccountService.EnterAsync(); // an error leads to the title
        MenuController.Instance.Start(OutGameBoot.ReBoot());
    }
}
