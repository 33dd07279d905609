using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Explains a rule with a picture. The battle goes on when it has gone.</summary>
public sealed class InGameTutorialDialogBase : InGameDialogBase
{
    public override void Show()
    {
        battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_SYSTEM_DIALOG_OPEN);
        base.Show();
    }

    public void OnReadFinish() => Choose();

    public override void BackKey() => OnReadFinish();

    protected override void HideEvent()
    {
        base.HideEvent();
        battleMainObj.uiController.OnCloseTutorialDialog();
    }
}
