using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The way to the pause menu.</summary>
public sealed partial class OrvelBattleTouchManager
{
    /// <summary>Unless the battle is over, or something is shown that needs the displays. In auto mode it opens with the next block then.</summary>
    public void OpenMenu()
    {
        if (battleMainObj.isSettled || battleMainObj.uimanager.isWinLoseOpened)
            return;
        if (!CheckCanOpenMenu())
        {
            _isMenuAsked |= battleMainObj.isAutoMode;
            return;
        }
        _isMenuAsked = false;
        battleMainObj.uimanager.SkipQuestMessage();
        battleMainObj.uimanager.CloseStamps();
        battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        InGameMenuManagerObj?.OpenWindow();
    }

    public void ReOpenMenu() => InGameMenuManagerObj?.OpenWindow();

    public void MenuBackKey() => InGameMenuManagerObj?.BackKey();

    public void CloseMenu() => InGameMenuManagerObj?.OnButtonClose();

    public void Retry() => InGameMenuManagerObj?.OnButtonRetry();

    public bool IsInGameMenuOpen() => InGameMenuManagerObj?.isOpen == true;

    /// <summary>The player holds a block, or watches others, and no skill runs.</summary>
    public bool CheckCanOpenMenu() => !battleMainObj.playerActionController.isSkillPlaying && menuOpenButton?.GetEnable() == true;

    /// <summary>The game has come back to the front: it waits for the player in the menu.</summary>
    public void ResumeBackGround() => _isMenuAsked = true;

    private void OpenAskedMenu()
    {
        if (!_isMenuAsked || !battleMainObj.initFinished || !CheckCanOpenMenu())
            return;
        _isMenuAsked = false;
        if (!battleMainObj.isTutorial() && !IsInGameMenuOpen() && !battleMainObj.uiController.isDaialogOpen)
            OpenMenu();
    }
}
