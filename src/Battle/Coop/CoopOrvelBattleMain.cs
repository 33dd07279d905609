using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using R3;

namespace Orvel.InGame;

/// <summary>
/// The driver of a battle together. Everybody builds a tower of his own and strikes the same boss: its hit points are what all blows
/// together have left, so all games agree without anybody deciding. The first in the room plays for the seats that nobody holds.
/// </summary>
public sealed partial class CoopOrvelBattleMain : OrvelBattleMain
{
    public const float FASTMODE_COOP_AFTER = 1.5f;

    private const double OPERATION_TIME_LIMIT = 12, OPERATION_TIME_ALERT = 3, LongestLoading = 60;

    private double _operatableSince;
    private bool _isOperationSuspended = true, _isBossThere;

    /// <summary>By their seats.</summary>
    public List<CoopPlayerData> PlayerDataList { get; } = [];

    public int MyPlayerNumber => Settings.coopPlayerNumber;

    public CoopPlayerData MyPlayerData => PlayerDataList[MyPlayerNumber];

    public EnemyManager CoopTargetEnemy => EnemysManagerObj.GetEnemyByManageNum(0)!;

    public CoopFeverConditionManager FeverConditionManager { get; private set; } = null!;

    public CoopBotManager BotManager { get; private set; } = null!;

    public bool IsCoopGameStarted { get; private set; }

    /// <summary>The own party has fallen.</summary>
    public bool IsDown => IsCoopGameStarted && PartyMembersManagerObj.GetNowHP() < 1;

    /// <summary>It has, and the player watches the others go on.</summary>
    public bool IsGhost { get; private set; }

    /// <summary>All blows together have felled the boss.</summary>
    public bool IsWon { get; private set; }

    /// <summary>From then on nobody needs the room any more, and whoever is in it is paid.</summary>
    public bool IsDecided => IsWon || isSettled;

    private CoopGameUIManager Displays => (CoopGameUIManager)uimanager;

    public override void InitTimeScale() => fasttimeScale_after = FASTMODE_COOP_AFTER;

    /// <summary>The others play on while this window is in the background.</summary>
    public override bool ChangeBackgroundStatus(bool isBackground) => false;

    public override bool CanUseSkillorSupport() =>
        base.CanUseSkillorSupport() && !FeverConditionManager.IsFeverRequested && !Displays.IsBlockingEffectPlaying && !CoopTargetEnemy.isHP0();

    /// <summary>Whoever is down watches the others. Only when everybody is, the battle is lost.</summary>
    public override void ShowGameOverIfHp0()
    {
        if (IsDecided || IsGhost || !IsDown || !PlayerDataList.Exists(x => x != MyPlayerData && x.currentHp > 0))
            return;
        IsGhost = true;
        FinishInGameTimeScale();
        PartyMembersManagerObj.UpdateMultiActive(false);
        FeverConditionManager.HideFever();
        uimanager.OnLoseOpen();
    }

    /// <summary>Only what has reached the server before the end counts.</summary>
    public override bool HasMetMission(int count) => IsMissionNoted(count);

    public override IEnumerator IntroduceBoss() => Displays.ShowPlayers();

    protected override void OnFirstFrame()
    {
        CurrentGameMode = GameMode.Coop;
        if (!RoomNetworkManager.Instance.InRoom)
        {
            TellOfLostLine();
            return;
        }
        foreach (var (number, seat) in Settings.coopSeats.Index())
            PlayerDataList.Add(new CoopPlayerData(number, seat));
        foreach (var player in PlayerDataList)
        {
            player.Take(Room!.CustomProperties); // some have loaded faster
            if (Room.Players.FirstOrDefault(x => x.GetPlayerId() == player.multiPlayPlayer.player_id) is { } member)
                player.PlayerKey = member.GetPlayerKey();
            else if (!player.isBot)
                player.multiPlayPlayer.MarkLeft();
        }
        FeverConditionManager = new CoopFeverConditionManager(this);
        BotManager = new CoopBotManager(this);
        RoomNetwork.Tell(this);
        RoomNetwork.IsPreparing = true;
        base.OnFirstFrame();
    }

    protected override void SetController()
    {
        base.SetController();
        uiController = new CoopOrvelBattleUiController();
        ConnectControllers();
    }

    /// <summary>Nobody begins before the battle has loaded for all who are still in the room.</summary>
    protected override IEnumerator StartGameWhenReady()
    {
        while (!dataLoadController.CheckPreloadVoiceFinish() || !EnemysManagerObj.isEnemysLoaded)
            yield return null;
        ListenToBattle();
        RoomNetwork.IsPreparing = false;
        Share(new() { [CoopPlayerData.KEY_IS_READY] = true });
        for (var begun = Clock.Wall.GetTimestamp(); PlayerDataList.Exists(static x => x is { isBot: false, IsReady: false }) && Clock.Wall.GetElapsedTime(begun).TotalSeconds < LongestLoading;)
            yield return null;
        IsStartDirecting = true;
        yield return Start(GameStartObj.SetStartDirecting(isMatchMode: false));
        yield return Start(GameStartObj.StartDirectingASync());
        IsCoopGameStarted = true;
        BotManager.StartAllBots();
    }

    protected override void OnDestroyed()
    {
        RoomNetwork.IsPreparing = false;
        base.OnDestroyed();
    }

    protected override void OnFrame()
    {
        if (PlayerDataList.Count == 0)
            return;
        base.OnFrame();
        ShareDamage();
        if (initFinished)
            FeverConditionManager.Advance();
    }

    /// <summary>A block that nobody touches drops by itself.</summary>
    protected override void AutoFallOperate()
    {
        if (!CanUseSkillorSupport() || OrvelBattleTouchManagerObj.IsInGameMenuOpen())
        {
            _isOperationSuspended = true;
            Displays.ShowOperationTime(null);
            return;
        }
        if (_isOperationSuspended)
            ExtendOperation();
        var left = _operatableSince + OPERATION_TIME_LIMIT - Clock.RealTime;
        Displays.ShowOperationTime(left < OPERATION_TIME_ALERT ? left : null);
        if (left <= 0 && blockController.GeneOrvelObject is { } held)
            OrvelBattleTouchManagerObj.Drop(held);
    }

    public override void Multi_ShareFallPosStart() => Displays.ShowOperationTime(null);

    private void ExtendOperation() => (_isOperationSuspended, _operatableSince) = (false, Clock.RealTime);

    private void ListenToBattle()
    {
        _isBossThere = true;
        CoopTargetEnemy.SetHpForCoop(CoopTargetEnemy.GetMaxHP() - PlayerDataList.Sum(static x => x.totalDamage));
        CoopTargetEnemy.OnDamageHpEvent += x => _unsharedDamage += x;
        OnOrvelHeightChangeEvent += (meter, top) => Share(new() { [CoopPlayerData.KEY_ORVEL_HEIGHT_MATER] = meter, [CoopPlayerData.KEY_ORVEL_HEIGHT_POS] = top });
        PartyMembersManagerObj.OnInitMaxHpEvent += ShareHp;
        PartyMembersManagerObj.OnCurrentHpChangeEvent += ShareHp;
        trickPlayControllerObj.OnTrickPointUpdateEvent += _ => ShareProgress();
        OnSettledEvent += BotManager.StopAllBots;
        OnBlockGeneratedObservable.Subscribe(_ =>
        {
            ExtendOperation();
            FeverConditionManager.ActivateBuffIfAvailable();
            ShareProgress();
        });
        OrvelBattleTouchManagerObj.OnBlockMoveObservable.Merge(OrvelBattleTouchManagerObj.OnBlockRotatedObservable).Subscribe(_ => ExtendOperation());
    }

    private void ShareHp(int now) => Share(new() { [CoopPlayerData.KEY_MAX_HP] = PartyMembersManagerObj.GetMaxHP(), [CoopPlayerData.KEY_CURRENT_HP] = now });

    private void TellOfLostLine() => DefineNetwork.ExecErrorDialog(
        0, DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, DefineTexts.COOP_DISCONNECTED_ERROR_MESSAGE, isRetry: false, DefineNetwork.DialogType.WithoutErrorCode).Forget(this);
}
