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
    public void CreateMenu<T>(Action<T>? prepare = null) where T : ScreenBase
    {
        if (!ScreenToCome.Announce<T>())
            CreateMenu(ScreenAttribute.PathOf<T>(), prepare);
    }

    /// <summary>Opens the dialog of a class over what is there.</summary>
    /// <inheritdoc cref="CreateMenu{T}(Action{T})"/>
    public void CreateDialog<T>(Action<T>? prepare = null) where T : Dialogbase
    {
        if (!ScreenToCome.Announce<T>())
            CreateDialog(ScreenAttribute.PathOf<T>(), prepare);
    }

    /// <summary>
    /// Opens the dialog of a class and ends when it has gone. The answer is that dialog, which knows what the player has
    /// chosen; none where it cannot be had.
    /// </summary>
    /// <inheritdoc cref="CreateMenu{T}(Action{T})"/>
    public Task<T?> ShowDialog<T>(Action<T>? prepare = null) where T : Dialogbase =>
        ScreenToCome.Announce<T>() ? Task.FromResult<T?>(null) : ShowDialog(ScreenAttribute.PathOf<T>(), prepare);

    /// <param name="useCacheAction">Called with the menu when there is no <paramref name="createAction"/>.</param>
    /// <param name="callInitAfter">Initialises the menu before that call, not after it.</param>
    /// <param name="networkErrorCallback">Hears whether the player wants to try again; without it the menu tries by itself.</param>
    public void CreateMenu<T>(string path, Action<T>? useCacheAction = null, bool callInitAfter = false, Action<T>? createAction = null, Action<bool>? networkErrorCallback = null) where T : ScreenBase
    {
        if (ScreenToCome.Announce<T>())
            return;
        var act = createAction ?? useCacheAction;
        Run(MenuController.Instance.CreateMenu<T>(path, menu =>
        {
            if (!callInitAfter)
                act?.Invoke(menu);
            menu.Init();
            if (callInitAfter)
                act?.Invoke(menu);
            menu.Show();
        }, error => Ask(error, retries =>
        {
            if (networkErrorCallback != null)
                networkErrorCallback(retries);
            else if (retries)
                CreateMenu(path, useCacheAction, callInitAfter, createAction);
            else if (FadeManager.Instance.IsActive_Loading)
                FadeManager.Instance.EndLoading();
        })));
    }

    public void CreateDialog<T>(string dialogPath, Action<T>? callback = null, InitMenuData? initMenu = null, Action<bool>? errorCallback = null) where T : ScreenBase
    {
        if (ScreenToCome.Announce<T>())
            return;
        Run(MenuController.Instance.CreateDialog<T>(dialogPath, dialog =>
        {
            callback?.Invoke(dialog);
            dialog.Init();
            dialog.Show();
        }, error => Ask(error, retries =>
        {
            if (errorCallback != null)
                errorCallback(retries);
            else if (retries)
                CreateDialog(dialogPath, callback);
        })));
    }

    /// <summary>The same for a class with several prefabs.</summary>
    public async Task<T?> ShowDialog<T>(string dialogPath, Action<T>? callback = null) where T : Dialogbase
    {
        T? dialog = null;
        CreateDialog<T>(dialogPath, made =>
        {
            dialog = made;
            callback?.Invoke(made);
        });
        await Delay.Until(() => dialog == null ? !IsEnableEvent : !dialog.IsAlive(), EndToken);
        return dialog;
    }

    /// <summary>Asks the player and ends with the number of the chosen button. The back key chooses the first one.</summary>
    public async Task<int> Ask(string title, string details, params string[] buttons)
    {
        var choice = 0;
        await ShowDialog<DialogCommon>(DefineOutGameUI.DIALOG_COMMON, dialog => dialog.SetDialogData(no => choice = no, 0, title, details, buttons));
        return choice;
    }

    /// <summary>Tells the player something that only the button takes away.</summary>
    public Task Tell(string title, string details, string button) =>
        ShowDialog<DialogCommon>(DefineOutGameUI.DIALOG_COMMON, dialog => dialog.SetDialogData(null, DialogCommon.NoBackKey, title, details, [button]));

    /// <summary>Tells the player something.</summary>
    public void DummyDialog(string title, string details) => Run(MenuController.Instance.CreateDialog<DialogCommon>(DefineOutGameUI.DIALOG_COMMON, dialog =>
    {
        dialog.SetDialogData(null, 0, title, details, ["閉じる"]);
        dialog.Show();
    }, error => Ask(error, static _ => Log.Error("ダミーダイアログの表示に失敗しました"))));

    /// <summary>An opening that another one replaces lets go of everything it holds.</summary>
    private void Run(IEnumerator opening)
    {
        _event?.Stop();
        _event = Start(opening);
    }

    private void Ask(DefineNetwork.ErrorCode error, Action<bool> answer) => MenuController.Instance.DialogErrorRetry_orError(error, answer);
}
