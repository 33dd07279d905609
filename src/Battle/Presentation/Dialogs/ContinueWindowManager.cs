using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The party has fallen: the player goes on where it stands, or gives up. There is no way round the choice.</summary>
public sealed class ContinueWindowManager : InGameDialogBase
{
    public void OnButtonContinue()
    {
        if (!Choose())
            return;
        if (battleMainObj.FindMissionLostByContinue() is { } mission)
            battleMainObj.uimanager.OpenDialog_Async<InGameContinueConfirmWindowManager>(DefinePaths.INGAME_DIALOG_CONTINUE_CONFIRM, x => x.SetData(mission), battleMainObj.ContinueSoloStart);
        else
            battleMainObj.ContinueSoloStart();
    }

    public void OnButtonGiveup()
    {
        if (Choose())
            battleMainObj.uimanager.OpenDialog(DefinePaths.INGAME_DIALOG_GIVEUP_SOLO, battleMainObj.uiController.SetGameOver);
    }

    public override void BackKey() => FadeManager.InstanceOrNone?.ShowErrorActionMessage();
}
