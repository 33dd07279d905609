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

    public static async Task Greet()
    {
        var (title, details) = DefineTexts.GetApiErrorString(200, AppErrorCode_DEF.DATE_HAS_CHANGED);
        await Manager_MenuAndDialog.Instance.Tell(title, details, "OK");
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        if (await AccountService.EnterAsync())
            MenuController.Instance.Start(OutGameBoot.ReBoot());
        else
            FadeManager.Instance.EndLoading();
    }
}
