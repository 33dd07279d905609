using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Asks whether the battle is really given up. A no leads back to where the question came from.</summary>
public sealed class GiveupWindowManager : InGameDialogBase
{
    private readonly bool _isFromMenu;

    public void OnButtonGiveup()
    {
        if (Choose())
            battleMainObj.uiController.SelectGiveupByMenu(false);
    }

    public void OnButtonCancel()
    {
        if (!Choose())
            return;
        if (_isFromMenu)
        {
            battleMainObj.OrvelBattleTouchManagerObj.ReOpenMenu();
            return;
        }
        battleMainObj.uimanager.OpenDialog(DefinePaths.INGAME_DIALOG_CONTINUE_SOLO, battleMainObj.uiController.SetGameOver);
    }

    public override void BackKey() => OnButtonCancel();
}
