using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>The displays of a battle together: the other players, the fever, and what everybody has earned.</summary>
public sealed class CoopGameUIManager : GameUIManager
{
    private const string KEY_IS_POST_PROCESS_FINISHED = nameof(KEY_IS_POST_PROCESS_FINISHED);
    private const double LongestReport = 15;

    /// <summary>Seconds in which the last that the others have done arrives.</summary>
    private const float LastNews = 0.5f;

    private CoopBattleView? _coop;
    private CoopFeverBGEffectController? _sky;
    private PrizeBoardView? _prizes;
    private bool _isFever;

    /// <summary>What comes after the boss has fallen no longer counts.</summary>
    public override InGameLog Deeds => Coop.MyPlayerData.CreateCoopBattleInGameLog().in_game_log;

    public bool IsBlockingEffectPlaying => _coop is { IsBlocking: true };

    private CoopOrvelBattleMain Coop => (CoopOrvelBattleMain)battleMain;

    /// <summary>Somebody has told the server how this battle ended.</summary>
    private bool IsReported => RoomNetworkManager.Instance.CurrentRoom?.CustomProperties.Get<long>(KEY_IS_POST_PROCESS_FINISHED) == Settings.coopBattleLogID;

    public override async Task SceneSetAssetsLoad()
    {
        await base.SceneSetAssetsLoad();
        HideSoloButtons();
        ShowPlayer(Coop.MyPlayerNumber, Coop.MyPlayerData.name.AsPlain());
        _sky = await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<CoopFeverBGEffectController>(
            DefinePaths.INGAME_UI_PREFABPATH(DefinePaths.INGAME_PREFAB_PATH_COOP_FEVER_BG), battleMain.BG2DsManagerObj.Object.Parent);
        _coop = await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<CoopBattleView>(DefinePaths.INGAME_UI_PREFABPATH("Coop/CoopBattleView"), Object);
        _coop.SetUp(Coop, Header);
    }

    /// <summary>For whoever watches it runs on, as no block of his stops it: all are told the time of the whole battle.</summary>
    protected override float PassedTime => Coop is { IsGhost: true, IsDecided: false } ? Clock.FrameTime : base.PassedTime;

    /// <summary>Friends meet again in a room that was agreed on before.</summary>
    protected override bool CanFollowHints => Settings.coopWaitingRoomId == "";

    public override bool CloseStamps() => _prizes.IsAlive() ? _prizes.CloseStamps() : _coop?.CloseStamps() == true;

    public IEnumerator ShowPlayers()
    {
        if (_coop != null)
            yield return _coop.ShowPlayers("Coop_Player_CutIn_BattleStart");
    }

    /// <summary>Ends when the blow of another player meets the boss.</summary>
    public Task ShowAttack(CoopPlayerData from, int damage, bool isSkill) => _coop?.ShowAttack(from, damage, isSkill) ?? Task.CompletedTask;

    /// <param name="left">Until the held block drops by itself; none while that is far.</param>
    public void ShowOperationTime(double? left) => _coop?.ShowOperationTime(left, battleMain.blockController.GeneOrvelObject?.Object);

    public void ShowFeverAmount(int amount) => _coop?.ShowFeverAmount(amount);

    public void ShowFeverTurns(int turns) => _coop?.ShowFeverTurns(turns);

    public void TellCondition(_SD_CoopBattleFeverGaugeConditionMaster condition, string name, int score) => _coop?.TellCondition(condition, name, score);

    /// <summary>The computer plays on for him. Before the battle has loaded, its displays find out themselves.</summary>
    public void TellOfLeaving(CoopPlayerData player) => _coop?.TellOfLeaving(player);

    public void AskForFever(CoopPlayerData caller) => _coop?.AskForFever(caller);

    /// <summary>Ends when the call is no longer to be seen.</summary>
    public Task CloseFeverCall(bool isAccepted) => _coop?.CloseFeverCall(isAccepted) ?? Task.CompletedTask;

    /// <summary>The players announce the fever, and all changes with it until it ends.</summary>
    public async Task ShowFever(bool on)
    {
        _isFever = on;
        if (on && _coop != null)
            await _coop.ShowPlayers("Coop_Player_CutIn_FeverStart");
        if (_isFever != on)
            return;
        _sky?.Show(on);
        _coop?.ShowFever(on);
        Coop.CoopTargetEnemy.EnemyForEffectObj?.ShowAura(!on);
    }

    public override void ViewOnOff_Etc(bool on)
    {
        base.ViewOnOff_Etc(on);
        _coop?.ViewOnOff(on);
    }

    public override bool isTouchDisplayIgnoreStatus() => base.isTouchDisplayIgnoreStatus() || _coop is { IsTouched: true } || Coop.FeverConditionManager.IsFeverRequested;

    public override void ButtonDownReflesh()
    {
        base.ButtonDownReflesh();
        _coop?.ReleaseButtons();
    }

    /// <summary>The party is down, and the player watches the others.</summary>
    protected override IEnumerator ShowDefeat()
    {
        yield return _coop!.ShowDown();
        if (!Coop.IsDecided)
            OpenDialog_Async<Dialog_IngameSingleButton>(DefinePaths.INGAME_DIALOG_COOP_LOSEDOWN, x => x.SetData(Watch), Watch);
    }

    /// <summary>No further block will bring the menu back. What is left to do is to cheer.</summary>
    private void Watch()
    {
        CloseLose();
        battleMain.uiController.SetEnableMenuButton(true);
        _coop?.OpenStamps();
    }

    protected override IEnumerator PrepareResultSequence()
    {
        ShowFever(false).Forget(this);
        _coop!.Object.IsOn = false;
        return base.PrepareResultSequence();
    }

    protected override IEnumerator RunResultSequence()
    {
        RememberBefore();
        UntoldVictories.Note(Settings.coopBattleLogID, isCoop: true);
        yield return Report(isClear: true);
        var answer = DefineNetwork.GetCoopBattleLogAsync(Settings.coopBattleLogID, null, ApiRequestHandling.ALL);
        yield return answer;
        if (answer.Result is not { quest_log: { } log } result)
        {
            LeaveBattle();
            yield break;
        }
        KeepNews(log);
        yield return PlayQuestClearEffect(log.first_flg);
        UntoldVictories.StrikeStory();
        yield return ShowPrizes(result);
        GetGameResultManager.FirstContact = result.coop_battle_reward?.first_contact;
        ShowResult(log,
        [
            .. Tagged(result.coop_battle_reward?.coop_battle_prize_rewards, DefineTexts.COOP_REWARD_TAG_PRIZE_BONUS),
            .. Tagged(result.coop_battle_reward?.daily_additional_rewards, DefineTexts.COOP_REWARD_TAG_DAILY_BONUS),
        ]);
    }

    /// <summary>Who gives up while others play on has nothing to tell, and leaves his seat at once.</summary>
    protected override IEnumerator GameOverPostRequestAsync()
    {
        if (battleMain.isGiveupSelectedByMenu && RoomNetwork.Client.HasCompany)
            RoomNetworkManager.Instance.Disconnect();
        else
        {
            yield return Wait.Seconds(LastNews);
            yield return Report(isClear: false);
        }
    }

    /// <summary>He gives up, and the others play on. A battle that has been decided meanwhile he sees to its end.</summary>
    public override void LeaveForTitle()
    {
        if (Coop.IsDecided)
            return;
        battleMain.isGiveupSelectedByMenu = true;
        battleMain.SetSettled(true);
        Start(SceneChange.CoverScreen());
        Start(GiveUpForTitle());
    }

    private IEnumerator GiveUpForTitle()
    {
        yield return GameOverPostRequestAsync();
        RoomNetworkManager.Instance.Disconnect();
        yield return ToTitle.GoToTitleWithFade();
    }

    protected override void GoToOutGame()
    {
        RoomNetworkManager.Instance.Disconnect();
        new ToOutGame(ScreenAfterDefeat).GoToOutGame_Coop(Settings.questID, Settings.conversionItem, Settings.coopWaitingRoomId, Settings.coopWaitingHostId);
    }

    private static IEnumerable<GameResultManager.CResultData.DropItemData> Tagged(IEnumerable<Item>? items, string tag) =>
        (items ?? []).Select(x => new GameResultManager.CResultData.DropItemData(x, IsFirstReward: false, x.affected_ratio ?? 0, tag));

    /// <summary>Whoever reports does it for all, and all have other things and missions afterwards.</summary>
    private async Task Report(bool isClear)
    {
        await ReportOnce(isClear);
        await PlayerDataStore.SGetPlayerAsync(GetPlayerRequest.CreateAll());
    }

    /// <summary>The master client reports. If nobody does, everybody may: the server takes the first report.</summary>
    private async Task ReportOnce(bool isClear)
    {
        var client = RoomNetwork.Client;
        if (!client.IsMasterClient)
            await PeerWait.Until(() => IsReported || client.IsMasterClient, LongestReport, token: EndToken);
        if (IsReported)
            return;
        await DefineNetwork.PostProcessCoopBattleAsync(
            Settings.coopBattleLogID, GetTurnTimeInt(), isClear, Coop.FeverConditionManager.FeverCount,
            [.. Coop.PlayerDataList.Select(static x => x.CreateCoopBattleInGameLog())], null, ApiRequestHandling.ALL);
        client.CurrentRoom?.SetCustomProperties(new() { [KEY_IS_POST_PROCESS_FINISHED] = Settings.coopBattleLogID });
    }

    private IEnumerator ShowPrizes(GetCoopBattleLogResult result)
    {
        var loading = GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<PrizeBoardView>(DefinePaths.INGAME_UI_PREFABPATH(DefinePaths.INGAME_UI_PREFABNAME_COOP_PRIZE_BOARD), Front);
        yield return loading;
        var board = _prizes = loading.Result;
        board.SetData(Coop, result);
        Uncover();
        while (!board.IsRead)
            yield return null;
        FadeManager.InstanceOrNone?.WhiteFadeIn(GameResultManager.WHITE_FADE_TIME);
        while (FadeManager.InstanceOrNone?.CheckWhiteFadeInEnd() == true)
            yield return null;
        board.Object.Destroy();
    }
}
