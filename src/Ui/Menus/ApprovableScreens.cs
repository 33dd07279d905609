using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

public static class ApprovableScreens
{
    /// <summary>
    /// Opens a menu unless the approver refuses; it is busy and the screens take no touches until the menu is there. Whoever
    /// opens it initialises and shows it. The task gives none when the menu cannot be had and the player has given up.
    /// </summary>
    public static bool TryCreateMenuByApproval<T>(this IApprover? self, out Task<T?> createTask) where T : Menubase =>
        TryCreate(self, static (made, failed) => MenuController.Instance.CreateMenu(made, failed), out createTask);

    /// <inheritdoc cref="TryCreateMenuByApproval"/>
    public static bool TryCreateDialogByApproval<T>(this IApprover? self, out Task<T?> createTask) where T : Dialogbase =>
        TryCreate(self, static (made, failed) => MenuController.Instance.CreateDialog(made, failed), out createTask);

    /// <summary>Runs what the player has asked for unless something else runs; nothing else may begin meanwhile.</summary>
    /// <param name="touchable">
    /// Whether the player may touch anything, such as a dialog that this opens. If not, he may have tapped to shorten it, and what he taps on at then means nothing.
    /// </param>
    public static void RunAlone<T>(this T screen, Func<Task> action, bool touchable = true) where T : Component, ICountApprover
    {
        if (screen.IsApproval())
            Run().Forget(screen);

        async Task Run()
        {
            using var busy = new UnApprovalScope(screen, touchCover: !touchable, buttonFlag: !touchable);
            await action();
            if (!touchable)
                Input.ListenAnew();
        }
    }

    /// <summary>Keeps an approver busy as long as a screen exists.</summary>
    public static void HoldUntilGone(this IApprover? approver, ScreenBase screen)
    {
        if (approver is ICountApprover counting)
            screen.EndToken.Register(counting.OpenUnApprovalScope().Dispose);
    }

    private static bool TryCreate<T>(IApprover? approver, Func<Action<T>, Action<DefineNetwork.ErrorCode>, IEnumerator> open, out Task<T?> creation) where T : ScreenBase
    {
        var mayBegin = approver.IsApproval();
        creation = mayBegin ? Create(approver, open) : Task.FromResult<T?>(null);
        return mayBegin;
    }

    private static async Task<T?> Create<T>(IApprover? approver, Func<Action<T>, Action<DefineNetwork.ErrorCode>, IEnumerator> open) where T : ScreenBase
    {
        using var busy = new UnApprovalScope(approver as ICountApprover, touchCover: false, buttonFlag: false);
        while (true)
        {
            var (screen, failure) = await Attempt(open);
            if (screen != null || failure is not { } error || !await MenuController.Instance.AskRetry(error))
                return screen;
        }
    }

    /// <summary>Touches are away only as long as this lasts: the player must be able to answer what comes of it.</summary>
    private static async Task<(T?, DefineNetwork.ErrorCode?)> Attempt<T>(Func<Action<T>, Action<DefineNetwork.ErrorCode>, IEnumerator> open) where T : ScreenBase
    {
        using var touches = new TouchGuardScope(buttonFlag: true);
        T? screen = null;
        DefineNetwork.ErrorCode? failure = null;
        var screens = MenuController.Instance;
        var opening = screens.Start(open(made => screen = made, error => failure = error));
        await Delay.Until(() => opening.IsOver, screens.EndToken);
        return (screen, failure);
    }
}
