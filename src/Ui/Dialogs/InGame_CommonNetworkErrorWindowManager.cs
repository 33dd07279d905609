using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Tells of a network error over everything else, in every scene, and takes the back key for itself. It works although the
/// screens below are waiting for the very request that has failed.
/// </summary>
public class InGame_CommonNetworkErrorWindowManager : ScreenBase, INetworkErrorWindow
{
    private static InGame_CommonNetworkErrorWindowManager? _open;

    protected Label TitleText = null!;
    protected Label MessageText = null!;
    protected SceneObject _retryButton = null!;
    protected StateMachine _animator = null!;

    private readonly TaskCompletionSource<bool> _choice = new();

    private bool? _offersRetry;
    private Task? _closing;

    public static bool IsOpen => _open.IsAlive();

    /// <summary>The window that still waits for the player, if there is one.</summary>
    public static InGame_CommonNetworkErrorWindowManager? Unanswered => _open.IsAlive() && !_open._choice.Task.IsCompleted ? _open : null;

    public void SetupErrorDialog(long errorcode, string errortitle, string errormessage, bool isRetry) =>
        SetupErrorDialogWithoutErrorCode(errortitle, $"{errormessage}\n[エラーコード：{errorcode}]", isRetry);

    public void SetupErrorDialogWithoutErrorCode(string errortitle, string errormessage, bool isRetry)
    {
        if (_offersRetry is { } offers && (isRetry || !offers))
            return;
        (TitleText.Text, MessageText.Text) = (errortitle, errormessage);
        _retryButton.IsOn = isRetry;
        _offersRetry = isRetry;
    }

    public void SetUpErrorDialog_ToTitleCommon() => SetupErrorDialogWithoutErrorCode("エラー", "問題が発生しました。", isRetry: false);

    public Task<bool> WaitForRetry() => _choice.Task;

    public Task Close() => _closing ??= LeaveAndEnd();

    public void GoToTitle()
    {
        Leave().Forget(this);
        Start(ToReboot.GoToReBootWithFade(Object.Destroy));
    }

    public void OnButtonTitle() => _choice.TrySetResult(false);

    public void OnButtonRetry() => _choice.TrySetResult(true);

    /// <summary>It comes by itself, while the player taps because nothing moves; and the title costs him what could not be reported.</summary>
    protected override void OnCreated()
    {
        _open = this;
        _animator.Set("IsShow", true);
        Input.ListenAnew();
        TakesTouches = false;
        Delay.Call(() => TakesTouches = true, Input.SecondsToSee, owner: Object);
    }

    protected override void OnFrame()
    {
        if (TakesTouches && Input.BackWentDown)
            _choice.TrySetResult(_retryButton.IsOn);
    }

    private async Task LeaveAndEnd()
    {
        await Leave();
        Object.Destroy();
    }

    private Task Leave()
    {
        _animator.Set("IsShow", false);
        return Delay.Until(() => _animator.State == "Hidden", EndToken);
    }
}
