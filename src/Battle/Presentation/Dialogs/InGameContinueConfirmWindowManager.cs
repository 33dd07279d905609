/*
 * Stands between ContinueWindowManager and the continue when a mission would be lost by it. A yes
 * goes on through ContinueSoloStart; a no or the back key opens the continue dialog again, so the
 * player still has to decide there.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Going on costs a mission that could still be met: does the player mean it?</summary>
public sealed class InGameContinueConfirmWindowManager : InGameDialogBase
{
    private readonly Label _text = null!;

    public void SetData(_SD_QuestMissionMaster mission) =>
        _text.Text = $"ここでつづけると、ミッション\n「{DefineTexts.GetQuestMissinExplainText(mission)}」は\n達成できなくなります。";

    public void OnButtonContinue()
    {
        if (Choose())
            battleMainObj.ContinueSoloStart();
    }

    public void OnButtonCancel()
    {
        if (Choose())
            battleMainObj.uimanager.OpenDialog(DefinePaths.INGAME_DIALOG_CONTINUE_SOLO, battleMainObj.uiController.SetGameOver);
    }

    public override void BackKey() => OnButtonCancel();
}
