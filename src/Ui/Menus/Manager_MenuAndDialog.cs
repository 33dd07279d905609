using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// The door through which screens open others: it initialises and shows them, and asks the player what to do when a screen
/// cannot be had. While it is at work, header and footer wait.
/// </summary>
public class Manager_MenuAndDialog : SceneSingleton<Manager_MenuAndDialog>
{
    private Routine? _event;

    /// <summary>Something is being opened.</summary>
    public bool IsEnableEvent => _event is { IsOver: false };

    /// <summary>Opens the menu of a class over all others; one that is open already comes to the top again.</summary>
    /// <param name="prepare">Hands over what the menu needs, before it is initialised and shown.</param>
    /// <param name="path">Only for a class with several prefabs.</param>
    public void CreateMenu<T>(Action<T>? prepare = null, string? path = null) where T : Menubase
    {
        Run(MenuController.Instance.CreateMenu<T>(menu => Open(menu, prepare), error => Ask(error, retries =>
        {
            if (retries)
                CreateMenu(prepare, path);
        }), path));
    }

    /// <summary>Opens the dialog of a class over what is there.</summary>
    /// <inheritdoc cref="CreateMenu"/>
    public void CreateDialog<T>(Action<T>? prepare = null, string? path = null) where T : Dialogbase
    {
        Run(MenuController.Instance.CreateDialog<T>(dialog => Open(dialog, prepare), error => Ask(error, retries =>
        {
            if (retries)
                CreateDialog(prepare, path);
        }), path));
    }

    /// <summary>
    /// Opens the dialog of a class and ends when it has gone. The answer is that dialog, which knows what the player has
    /// chosen; none where it cannot be had.
    /// </summary>
    /// <inheritdoc cref="CreateMenu"/>
    public async Task<T?> ShowDialog<T>(Action<T>? prepare = null, string? path = null) where T : Dialogbase
    {
        T? dialog = null;
        CreateDialog<T>(made =>
        {
            dialog = made;
            prepare?.Invoke(made);
        }, path);
        await Delay.Until(() => dialog == null ? !IsEnableEvent : !dialog.IsAlive(), EndToken);
        return dialog;
    }

    /// <summary>Opens the menu of a class and ends when the player has left it.</summary>
    /// <inheritdoc cref="CreateMenu"/>
    public async Task ShowMenu<T>(Action<T>? prepare = null, string? path = null) where T : Menubase
    {
        T? menu = null;
        CreateMenu<T>(made =>
        {
            menu = made;
            prepare?.Invoke(made);
        }, path);
        await Delay.Until(() => menu == null ? !IsEnableEvent : !menu.IsAlive(), EndToken);
    }

    /// <summary>Asks the player and ends with the number of the chosen button. The back key chooses the first one.</summary>
    public Task<int> Ask(string title, string details, params string[] buttons) => Ask(title, details, buttons, listensAnew: false);

    /// <summary>Asks what can't be taken back: whoever taps on and on at one place agrees to nothing.</summary>
    public Task<int> AskAndListenAnew(string title, string details, params string[] buttons) => Ask(title, details, buttons, listensAnew: true);

    /// <summary>The same where only the buttons answer, neither the back key nor a tap beside the dialog.</summary>
    public Task<int> AskByButtons(string title, string details, params string[] buttons) =>
        Ask(title, details, buttons, listensAnew: true, DialogCommon.NoBackKey);

    /// <summary>Tells the player something, and ends when he has read it.</summary>
    public Task Tell(string title, string details, string button) => Ask(title, details, button);

    /// <summary>The same of an error: only the button leads on.</summary>
    public Task TellError(string title, string details, string button) => Ask(title, details, [button], listensAnew: false, DialogCommon.NoBackKey);

    /// <summary>Tells the player something.</summary>
    public void DummyDialog(string title, string details) => Run(MenuController.Instance.CreateDialog<DialogCommon>(dialog =>
    {
        dialog.SetDialogData(null, 0, title, details, ["閉じる"]);
        dialog.Show();
    }, error => Ask(error, static _ => Log.Error("ダミーダイアログの表示に失敗しました"))));

    /// <summary>Tells the player something as soon as the menu is there that is being opened.</summary>
    public void DialogOnArrival(string title, string details) => OnArrival(() => DummyDialog(title, details));

    /// <summary>Acts as soon as the menu is there that is being opened.</summary>
    public void OnArrival(Action act)
    {
        ActOnArrival().Forget(this);

        async Task ActOnArrival()
        {
            await Delay.Until(() => !IsEnableEvent, EndToken);
            act();
        }
    }

    private async Task<int> Ask(string title, string details, string[] buttons, bool listensAnew, int backKey = 0)
    {
        var choice = 0;
        await ShowDialog<DialogCommon>(dialog =>
        {
            dialog.ListensAnew = listensAnew;
            dialog.SetDialogData(no => choice = no, backKey, title, details, buttons);
        });
        return choice;
    }

    private static void Open<T>(T screen, Action<T>? prepare) where T : ScreenBase
    {
        prepare?.Invoke(screen);
        screen.Init();
        screen.Show();
    }

    /// <summary>An opening that another one replaces lets go of everything it holds.</summary>
    private void Run(IEnumerator opening)
    {
        _event?.Stop();
        _event = Start(opening);
    }

    private void Ask(DefineNetwork.ErrorCode error, Action<bool> answer) => MenuController.Instance.DialogErrorRetry_orError(error, answer);
}
