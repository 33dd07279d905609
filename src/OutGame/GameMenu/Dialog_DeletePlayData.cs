using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks whether everything that the player has reached shall be gone. Only its buttons answer.</summary>
[Screen(DefineOutGameUI.DIALOG_ASK_DELETE_PLAYDATA_GAMEMENU)]
public sealed class Dialog_DeletePlayData : Dialog_Question
{
    /// <summary>If the player agrees, the title begins anew, as on the first day.</summary>
    public static async Task AskAndDelete()
    {
        if (await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_DeletePlayData>() is not { IsAgreed: true })
            return;
        await Deletion.Run(AccountService.DeleteAsync);
        MenuController.Instance.Start(ToReboot.GoToReBootWithFade());
    }

    public void OnClickClose() => Hide();

    public override void BackKey() => FadeManager.Instance.ShowErrorActionMessage();
}
