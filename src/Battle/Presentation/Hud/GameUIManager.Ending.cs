using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>A won battle: the field is cleared, the server told, and the result shown.</summary>
public partial class GameUIManager
{
    /// <summary>The end of a boss has turned the screen white.</summary>
    private const float AfterBossFade = 0.4f;

    private readonly GameResult_QuestClearManager _clearView = null!;
    private readonly GameResultManager _result = null!;

    private readonly EventQuestNotificationHelper _notification = new();
    private int _staminaBefore;

    public bool isWinUIView { get; private set; }

    public bool isClearViewOpen => _clearView.isPlaying;

    public virtual bool IsGameResultOpen => _result.isOpen;

    public void ClearViewBackKey() => _clearView.OnTap();

    public virtual void GameResultBackKey() => _result.BackKey();

    public GameResultManager GetGameResultManager => _result;

    /// <summary>What the player has done, as the server notes it.</summary>
    public virtual InGameLog Deeds => TakeLog();

    /// <summary>Once in a battle.</summary>
    public void OnWinOpen()
    {
        if (isWinUIView)
            return;
        isWinUIView = true;
        CloseLose();
        Start(ResultOpenWaitAsync());
    }

    /// <summary>Clears the field before the result.</summary>
    protected virtual IEnumerator PrepareResultSequence()
    {
        if (!battleMain.blockController.IsClearEffectViewMode)
        {
            battleMain.ClearField();
            yield return battleMain.FadeOutStructure();
            battleMain.blockController.SetClearEffectView(true);
        }
        battleMain.CameraMoveObj.m_EffectCameraMng.RefleshEffectForResult();
        yield return CloseDialogs();
    }

    protected virtual IEnumerator RunResultSequence()
    {
        PlayerQuestLog? log = null;
        if (IsQuestLogged)
        {
            RememberBefore();
            UntoldVictories.Note(Settings.logID);
            yield return DefineNetwork.PostProcessQuestRequestForSoloClear(Settings.logID, GetTurnTimeInt(), battleMain.CheckQuestMissionClearIDs(), TakeLog());
            var answer = DefineNetwork.GetQuestLogRequest(Settings.logID);
            yield return answer;
            log = answer.Result.quest_log;
            KeepNews(log);
        }
        yield return PlayQuestClearEffect(log?.first_flg == true);
        UntoldVictories.StrikeStory();
        if (log == null)
            LeaveBattle();
        else
            ShowResult(log);
    }

    /// <summary>What the result compares with, before the server is told of the victory.</summary>
    protected void RememberBefore()
    {
        var quest = battleMain.modelData.QuestData!;
        var cost = quest.RequiredStamina > 0 ? MasterDataStore.Instance.GetQuestCost(quest, ServerClock.Instance.GetNowUnixSeconds()) : 0;
        _staminaBefore = OutGameUserData.Instance.PlayerStamina - cost;
        _notification.Initialize(Settings.totalPointEventID);
    }

    /// <summary>What the screens after the battle will tell.</summary>
    protected void KeepNews(PlayerQuestLog? log)
    {
        if (log == null)
            return;
        if (!UntoldVictories.HasNews(log))
            UntoldVictories.StrikeLast();
        battleMain.Settings = Settings with
        {
            isFirstCleared = Settings.isFirstCleared || log.first_flg,
            conversionItem = [.. Settings.conversionItem, .. DefineNetwork.CompileOnceRewards(log)],
        };
    }

    /// <summary>The lesson goes on, but won is won.</summary>
    public IEnumerator CelebrateLesson()
    {
        battleMain.SetSettled(true);
        while (IsShowingDamage)
            yield return null;
        battleMain.CameraMoveObj.m_EffectCameraMng.LeaveOnlyParty();
        CallVictory();
        AudioManager.InstanceOrNone?.StopBGM();
        while (_clearView.isPlaying)
            yield return null;
        _clearView.Object.IsOn = false;
    }

    protected IEnumerator PlayQuestClearEffect(bool isFirstClear)
    {
        CallVictory();
        if (FadeManager.InstanceOrNone is { IsActive_WhiteFade: true } afterBoss)
            afterBoss.WhiteFadeOut(AfterBossFade);
        var story = isFirstClear ? battleMain.modelData.QuestData!.post_scenario_adv_id : 0;
        if (story > 0)
            AudioManager.InstanceOrNone?.StopBGM();
        else
            PlayResultMusic();
        while (_clearView.isPlaying)
            yield return null;
        if (story > 0)
        {
            yield return TellStory(story);
            PlayResultMusic();
        }
        if (FadeManager.InstanceOrNone is { IsActive_Loading: false } fades)
        {
            fades.WhiteFadeIn(GameResultManager.WHITE_FADE_TIME, isResourceUnloadAndcallGCCollect: true);
            while (fades.CheckWhiteFadeInEnd())
                yield return null;
        }
        _clearView.Object.IsOn = false;
    }

    /// <summary>Tells of event rewards that can be fetched now, and of missions that the battle has met.</summary>
    public void CheckNotificationEvent()
    {
        if (_notification.FindReached() is { } found)
            OpenDialog_Async<Notification_EventQuestView>(DefinePaths.INGAME_DIALOG_NOTIFICATION_EVENTQUESTVIEW, x => x.SetData(found.Best, found.Count));
        MissionNoticeController.InstanceOrNone?.MissionNoticeCheckAndPlay();
    }

    /// <summary>Takes away the white behind which a won battle has ended, or the loading view that a story has left.</summary>
    protected static void Uncover()
    {
        if (FadeManager.InstanceOrNone is { IsActive_Loading: true } told)
            told.EndLoading();
        else
            FadeManager.InstanceOrNone?.WhiteFadeOut(GameResultManager.WHITE_FADE_TIME);
    }

    /// <summary>Behind the white or the loading view.</summary>
    /// <param name="more">Finds that the quest's log does not tell of.</param>
    protected void ShowResult(PlayerQuestLog log, params GameResultManager.CResultData.DropItemData[] more)
    {
        PrepareForShowResult();
        Uncover();
        var data = GameResultManager.CResultData.Of(battleMain, log, Settings.getQuestLogResult!, _staminaBefore);
        _result.ResultStart(battleMain, data with { Items = [.. data.Items, .. more] });
    }

    /// <summary>Leaves only the structure on the field.</summary>
    private void PrepareForShowResult()
    {
        battleMain.CameraMoveObj.FocusCenterEnd(0.1f);
        battleMain.LineManagerObj.UnvisibleLine(false);
        battleMain.TurnOffAllUI();
        battleMain.EnemyAllUnvisible();
        battleMain.blockController.SetClearEffectView(false);
        battleMain.AllOrvelAlphaHidden(false);
    }

    private void CallVictory()
    {
        PlayVoiceResult();
        battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_QUESTCLEAR);
        _clearView.PlayStart(battleMain);
    }

    private void PlayVoiceResult()
    {
        battleMain.ChoiseResultVoiceID(out var member, out var voice);
        if (member != 0 && voice != 0)
            battleMain.PlayVoiceMain(member, voice);
    }

    private static void PlayResultMusic() => AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_NAME[(int)DefineAudio.BGM_ID.OUT_RESULT], 0, 0.5f);

    /// <summary>A battle that was begun without a quest of the server has nobody to tell.</summary>
    private bool IsQuestLogged => battleMain.isSoloGame && Settings.getQuestLogResult?.quest_log != null;

    /// <summary>The last blow is read before the tower makes room for what it has won.</summary>
    private IEnumerator ResultOpenWaitAsync()
    {
        while (IsShowingDamage)
            yield return null;
        battleMain.CameraMoveObj.m_EffectCameraMng.LeaveOnlyParty();
        yield return PrepareResultSequence();
        if (!_isGameOver)
            yield return RunResultSequence();
    }

    /// <summary>What the player has opened makes way for the end of the battle.</summary>
    protected async Task CloseDialogs()
    {
        await Delay.Until(() => !CheckDialogLoading, EndToken);
        CloseDialogAll();
        await Delay.Until(() => !isDialogOpen, EndToken);
    }

    public InGameLog TakeLog()
    {
        var total = OrvelBattleMain.GetTotalHistoryDataByBattleMainInstance(battleMain);
        return new InGameLog(
            wave_life: total.wave_life,
            max_height: battleMain.LineManagerObj.GetMaxOrvelHeightMeter(),
            max_trick: battleMain.trickPlayControllerObj.GetTrickPlayTotalPointInner(),
            max_combo: battleMain.trickPlayControllerObj.trickPlayComboCountMax,
            max_block: battleMain.blockController.GetUsedBlockNum(),
            max_damage: total.max_damage,
            block_drop: total.block_drop,
            block_damage: total.block_dmage,
            total_damage: total.total_damage,
            total_attack_damage: total.total_attack_damage,
            total_skill_damage: total.total_skill_damage,
            total_ability_damage: total.total_ability_damage,
            trick_count: total.trick_count,
            trick_balance_count: total.trick_balance_count,
            trick_fit_count: total.trick_fit_count,
            use_skills: [.. total.use_skills]);
    }
}
