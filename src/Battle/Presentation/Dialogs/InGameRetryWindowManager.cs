/*
 * Only a yes starts the retry, through RetrySceneFadeOutStart; a no or the back key just closes
 * the dialog.
 */
namespace Orvel.InGame;

/// <summary>Asks whether the battle shall begin anew.</summary>
public sealed class InGameRetryWindowManager : InGameDialogBase
{
    public void OnButtonRetry()
    {
        if (Choose())
            battleMainObj.uimanager.RetrySceneFadeOutStart();
    }

    public void OnButtonCancel() => Choose();

    public override void BackKey() => OnButtonCancel();
}
