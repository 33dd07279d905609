using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>A lost battle: the player may go on, or leaves.</summary>
public partial class GameUIManager
{
    private const float TutorialContinueWait = 0.1f;

    private readonly LoseEffectManager _loseView = null!;
    private readonly ClipPlayer _gameOverView = null!;
    private bool _isLost, _isGameOver;

    public bool isLoseUIView => _isLost;

    public bool isGameOverUIView => _isGameOver;

    public bool isWinLoseOpened => isWinUIView || _isLost;

    /// <summary>From the battle the player can go wherever a hint points.</summary>
    protected virtual bool CanFollowHints => true;

    /// <summary>To which a hint has pointed.</summary>
    protected DefineEtc.MISSION_GOTO ScreenAfterDefeat { get; private set; }

    public void OnLoseOpen()
    {
        if (_isLost)
            return;
        _isLost = true;
        Start(LoseOpenWaitAsync());
    }

    public void CloseLose()
    {
        _isLost = false;
        _loseView.CloseEffect();
    }

    public void OnGameOverOpen()
    {
        if (_isGameOver)
            return;
        _isGameOver = true;
        AudioManager.InstanceOrNone?.StopBGM();
        battleMain.PlaySEMain_CheckFastMode(DefineAudio.ASSETNAME_SE_GAMEOVER);
        Start(GameOverOpenWaitAsync());
    }

    /// <summary>The player leaves the lost battle, with a hint where the quest has one.</summary>
    public void OnGameOverUINext()
    {
        if (_gameOverView.IsPlaying || !_gameOverView.Object.IsOn || isDialogOpen)
            return;
        if (battleMain.modelData.QuestData is { } quest && DefeatHints.Choose(quest.ID) is { } hint)
            OpenDialog_Async<InGameQuestAdviceDialog>(DefinePaths.INGAME_DIALOG_QUEST_ADVICE, x => x.SetData(hint, GoOnAfterDefeat, CanFollowHints ? FollowHint : null), GoOnAfterDefeat);
        else
            GoOnAfterDefeat();
    }

    /// <summary>Who was beaten may want to try again; who has given up does not.</summary>
    private void GoOnAfterDefeat()
    {
        if (!IsQuestLogged || (battleMain.isGiveupSelectedByMenu && battleMain.PartyMembersManagerObj.GetNowHP() > 0))
            LeaveBattle();
        else
            OpenDialog(DefinePaths.INGAME_DIALOG_ONCE_AGAIN, LeaveBattle);
    }

    private void FollowHint(DefineEtc.MISSION_GOTO screen)
    {
        ScreenAfterDefeat = screen;
        LeaveBattle();
    }

    /// <summary>Tells the server that the quest was given up.</summary>
    protected virtual IEnumerator GameOverPostRequestAsync()
    {
        if (IsQuestLogged)
            yield return DefineNetwork.PostProcessQuestRequestForSoloGiveUp(Settings.logID, GetTurnTimeInt(), TakeLog());
    }

    private IEnumerator LoseOpenWaitAsync()
    {
        yield return CloseDialogs();
        while (battleMain.isHPMove())
            yield return null;
        if (isWinUIView || _isGameOver)
        {
            CloseLose();
            yield break;
        }
        if (battleMain.isTutorial())
        {
            yield return Wait.Seconds(TutorialContinueWait);
            battleMain.SetTutorialAutoContinue();
            yield break;
        }
        yield return ShowDefeat();
    }

    /// <summary>The party has fallen, and the player chooses how it goes on.</summary>
    protected virtual IEnumerator ShowDefeat()
    {
        _loseView.StartEffect();
        while (_loseView.isEffectPlaying)
            yield return null;
        if (battleMain.modelData.QuestData is { retry_ng: < 1 })
            OpenDialog_Async<InGameDialogBase>(DefinePaths.INGAME_DIALOG_CONTINUE_SOLO, _ => _loseView.CloseEffect(), battleMain.uiController.SetGameOver);
        else
            battleMain.uiController.SetGameOver();
    }

    private IEnumerator GameOverOpenWaitAsync()
    {
        var closing = CloseDialogs();
        yield return GameOverPostRequestAsync();
        yield return closing;
        while (battleMain.isHPMove())
            yield return null;
        _gameOverView.Object.IsOn = true;
        _gameOverView.Play("UI_Ingame_GameOver");
    }
}
