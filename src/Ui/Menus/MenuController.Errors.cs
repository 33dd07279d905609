using Orvel.Engine;

namespace Orvel.Game;

public partial class MenuController
{
    private const string ErrorRetryPath = DefineOutGameUI.DIALOG_ERROR_RETAY;
    private const string ErrorReturnTitlePath = DefineOutGameUI.DIALOG_ERROR_RETURN_TITLE;

    /// <summary>The question whether to try again, while it is open.</summary>
    private DialogErrorToRetry? _error_retry_dialog;

    private bool _returnsToTitle;

    /// <summary>Asks the player what to do about a failed load: try again, or return to the title when that is hopeless.</summary>
    public void DialogErrorRetry_orError(DefineNetwork.ErrorCode error, Action<bool>? networkErrorCallback) =>
        ShowError(error, networkErrorCallback).Forget(this);

    private async Task ShowError(DefineNetwork.ErrorCode error, Action<bool>? networkErrorCallback)
    {
        if (error == DefineNetwork.ErrorCode.FatalError)
            DialogErrorReturnTitle();
        if (error != DefineNetwork.ErrorCode.NetworkError)
            return;
        await Delay.Until(() => !_error_retry_dialog.IsAlive(), EndToken);
        DialogErrorRetry(networkErrorCallback);
    }

    /// <summary>The same; ends with true when the player wants to try again.</summary>
    public Task<bool> AskRetry(DefineNetwork.ErrorCode error)
    {
        var answer = new TaskCompletionSource<bool>();
        DialogErrorRetry_orError(error, answer.SetResult);
        return error == DefineNetwork.ErrorCode.NetworkError ? answer.Task : Task.FromResult(false);
    }

    public void DialogErrorRetry(Action<bool>? networkErrorCallback) => CreateErrorDialog_FromResource<DialogErrorToRetry>(ErrorRetryPath, dialog =>
    {
        _error_retry_dialog = dialog;
        dialog.callback = retries => networkErrorCallback?.Invoke(retries);
    }).Forget(this);

    /// <summary>The only way left is that to the title. However much has failed, the player is told once.</summary>
    public void DialogErrorReturnTitle()
    {
        if (_returnsToTitle || DefineNetwork.GoingToTitle)
            return;
        _returnsToTitle = true;
        CreateErrorDialog_FromResource<DialogErrorToReturnTitle>(ErrorReturnTitlePath, null).Forget(this);
    }

    /// <summary>Asks whether to leave the game.</summary>
    public void DialogAskQuitApp(Action<bool>? callback) => AssetBundleManager.Instance.LoadAssetd_atReSources<Prefab>(DefineOutGameUI.DIALOG_ASK_QUIT_APP, (path, prefab) =>
    {
        if (prefab?.Make<Dialog_AskQuitApp>(_MenuRoot) is not { } dialog)
            return;
        dialog.Object.IsOn = true;
        Push(dialog, path, isDialog: true, DefineFadeTypes.CheckFadeMode_Dialog(), Top?.INIT_MENU_DATA);
        SetBackScreen(dialog);
        dialog.Init();
        dialog.callback = callback + (_ => HideBackScreen());
        dialog.Show();
    }).Forget(this);

    /// <summary>Opens a dialog that is shipped with the program, over everything else. It comes while the player taps because nothing moves.</summary>
    public async Task CreateErrorDialog_FromResource<T>(string dialogPath, Action<T>? callback) where T : Dialogbase =>
        await AssetBundleManager.Instance.LoadAssetd_atReSources<Prefab>(dialogPath, (path, prefab) =>
        {
            if (prefab?.Make(FadeManager.Instance.GetErrorDialogSetPlace()).Get<T>() is not { } dialog)
            {
                Log.Error($"読み込みには成功したけどコンポーネントが存在しないよ。\nComponent => {typeof(T).Name}");
                return;
            }
            dialog.Object.MoveToFront();
            Push(dialog, path, isDialog: true, DefineFadeTypes.CheckFadeMode_Dialog());
            dialog.Init();
            callback?.Invoke(dialog);
            dialog.Show();
            Input.LetSee();
            SetBackScreen_ForLastSibling(dialog);
        });
}
