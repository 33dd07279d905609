/*
 * Sends each press of the back key to one taker, by a chain of checks in which the first that
 * applies wins. Blocked states come first, then an open dialog, then stamps, and LeaveView decides
 * among the result, game over and the menu.
 */
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What the back key does, by what is on top.</summary>
public partial class OrvelBattleUiController
{
    /// <param name="noBattleMainReady">The battle has not begun.</param>
    public void BackKeyFunc(bool noBattleMainReady)
    {
        // With no FadeManager the press is dropped without a message.
        if (noBattleMainReady || battleMain.isPausedByConnection || FadeManager.InstanceOrNone is { IsActive_ManagedFadeManager: true } || LoadingConnecting.IsViewing)
            FadeManager.InstanceOrNone?.ShowErrorActionMessage();
        else if (battleMain.IsMatchOpponentOrvel)
            return;
        else if (isDaialogOpen)
            uiManager.DialogBackKey();
        else if (!uiManager.CloseStamps() && !battleMain.isTutorial())
            LeaveView();
    }

    private void LeaveView()
    {
        if (uiManager.isClearViewOpen)
            uiManager.ClearViewBackKey();
        if (uiManager.IsGameResultOpen)
            uiManager.GameResultBackKey();
        else if (uiManager.isGameOverUIView)
            uiManager.OnGameOverUINext();
        else if (battleMain.OrvelBattleTouchManagerObj is var touches && !touches.IsInGameMenuOpen() && (touches.CheckCanOpenMenu() || battleMain.isAutoMode) && !battleMain.isSettled)
            touches.OpenMenu();
        else
        {
            // Reached when the menu is already open, cannot be opened now, or the battle is
            // settled.
            touches.MenuBackKey();
            battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_SYSTEM_BTNCANCEL);
        }
    }
}
