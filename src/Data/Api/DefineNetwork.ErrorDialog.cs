using Orvel.Engine;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    private static readonly List<Component> Battles = [];

    /// <summary>How much an error dialog tells.</summary>
    public enum DialogType
    {
        ToTitleCommon = 0,
        WithoutErrorCode = 1,
        Common = 2,
    }

    /// <summary>Set before the first request; this floor has no screens of its own.</summary>
    public static INetworkScreens Screens { get; set; } = null!;

    /// <summary>An error has sent the player to the title; false again when the way there is over.</summary>
    public static bool GoingToTitle { get; set; }

    /// <summary>How often the game has returned to the title.</summary>
    public static int Returns { get; private set; }

    /// <summary>The driver of the player's battle: of several side by side the first that still runs. None outside battles.</summary>
    public static Component? IngameMainSceneObj => Battles.Find(static x => x.IsAlive());

    private static Task<bool> Never => new TaskCompletionSource<bool>().Task;

    /// <summary>The way to the title is over.</summary>
    public static void ForgetScene()
    {
        GoingToTitle = false;
        Returns++;
    }

    /// <summary>What has failed tells nobody when the game has returned to the title since it began: then this never ends.</summary>
    /// <param name="returns">The <see cref="Returns"/> at its beginning.</param>
    public static Task EndIfLeft(int returns) => returns == Returns ? Task.CompletedTask : Never;

    public static void EnterBattle(Component driver)
    {
        Battles.RemoveAll(static x => !x.IsAlive());
        Battles.Add(driver);
    }

    /// <summary>The server knew what the game did not: now the player does too.</summary>
    internal static async Task ExplainRefusal(int code)
    {
        await LearnWhatIsMissing();
        Screens.Tell(DefineTexts.GetRefusalString(code));
    }

    /// <summary>
    /// Tells the player of a network error. Ends with false when the player retries; otherwise the game goes to the title
    /// and this never ends, so nothing that waits for it goes on. On the way there nothing more is told.
    /// </summary>
    public static async Task<bool> ExecErrorDialog(long code, string title, string message, bool isRetry, DialogType dialogType)
    {
        if (GoingToTitle)
            return await Never;
        var window = Screens.OpenErrorWindow();
        switch (dialogType)
        {
            case DialogType.ToTitleCommon:
                window.SetUpErrorDialog_ToTitleCommon();
                break;
            case DialogType.WithoutErrorCode:
                window.SetupErrorDialogWithoutErrorCode(title, message, isRetry);
                break;
            case DialogType.Common:
                window.SetupErrorDialog(code, title, message, isRetry);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(dialogType), dialogType, "No such kind of error dialog.");
        }
        Screens.LeaveRoom();

        if (await window.WaitForRetry() && isRetry)
        {
            await window.Close();
            return false;
        }
        if (!GoingToTitle)
        {
            GoingToTitle = true;
            window.GoToTitle();
        }
        return await Never;
    }
}
