namespace Orvel.InGame;

/// <summary>Asks whether the battle shall be left for the title, which ends it.</summary>
public sealed class InGameToTitleWindowManager : InGameDialogBase
{
    public void OnButtonTitle()
    {
        if (Choose())
            battleMainObj.uimanager.LeaveForTitle();
    }

    public void OnButtonCancel() => Choose();

    public override void BackKey() => OnButtonCancel();
}
