using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>
/// The driver of a match. Each side plays a battle of its own, in which the one enemy stands for the other side's party; what the two
/// must know of each other goes over their line. The computer is an opponent like any other, only that its battle runs here too.
/// </summary>
public sealed partial class MatchPlayOrvelBattleMain : OrvelBattleMainOnline
{
    public const float FASTMODE_MATCHGAME_AFTER = 1.5f;

    private const int StandInWave = 1010010;
    private const double LongestHandshake = 30;

    /// <summary>In the world, and on the canvas.</summary>
    private static readonly Vector2 RoomForWindow = new(0.78f, 0), BelowWindow = new(0, 370);

    /// <summary>Far from everything that cameras of the player's own battle see.</summary>
    private static readonly Vector2 PlaceOfComputer = new(200, 0);

    /// <summary>The player has been away, and is still to be warned. The computer has waited.</summary>
    private bool _isBack;

    private readonly int _seed = RandomSource.Shared.Next(1, int.MaxValue);

    public _SD_RankMatchMaster Use_RankMatchData { get; private set; } = null!;

    /// <summary>The battle of the computer's side; none against a person.</summary>
    public MatchPlayOrvelBattleMain? opponentOrvelBattleMain { get; private set; }

    public MatchOpponent Opponent { get; } = new();

    public event Action? Opening;

    public MatchPlayAIManager? matchPlayAIManager { get; private set; }

    /// <summary>The number by which the match's log knows this side.</summary>
    public int PlayerNumber => isAIPlayer || !Settings.isInitialHost ? 2 : 1;

    public MatchSide Side => (isAIPlayer ? Settings.matchOpponent : Settings.matchMyself) ?? throw new NoticeException("The match has no players.");

    /// <summary>Of the members of the other party.</summary>
    public IReadOnlyList<int> OpponentAttributes => field ??= [.. OtherSide.Formation.characters.OfType<FormCharacter>()
        .Select(static x => MasterDataStore.Instance.GetCharaData(x.character_master_id)?.attribute ?? 0)];

    private int[] OpponentWeapons => field ??= [.. OtherSide.Formation.characters
        .Select((_, place) => CharaDataUtil.Find(OtherSide.Formation, place, OtherSide.Crystals, OtherSide.Name)?.weaponType ?? 0)];

    public MatchSide OtherSide => (isAIPlayer ? Settings.matchMyself : Settings.matchOpponent) ?? throw new NoticeException("The match has no opponent.");

    protected override bool HaveMet => Opponent.Seed != 0;

    /// <summary>Whoever has loaded first waits behind the curtain for the other one.</summary>
    protected override bool BeginsWhenLoaded => false;

    /// <summary>The other party, as something to strike at.</summary>
    private EnemyManager StandIn => EnemysManagerObj.GetEnemyByManageNum(0)!;

    public override CharaDataPool? FindMember(int place) => CharaDataUtil.Find(Side.Formation, place, Side.Crystals, Side.Name);

    public override int CheckEnemyAttributeCount(int type) => type == 0 ? 0 : OpponentAttributes.Count(x => x == type);

    public override int CheckEnemyWeaponCount(int weapon) => weapon == 0 ? 0 : OpponentWeapons.Count(x => x == weapon);

    public override void InitTimeScale() => fasttimeScale_after = FASTMODE_MATCHGAME_AFTER;

    public override bool ChangeBackgroundStatus(bool isBackground)
    {
        var hasChanged = base.ChangeBackgroundStatus(isBackground);
        _isBack |= hasChanged && !isBackground && initFinished && !isMatchAIMode;
        return hasChanged;
    }

    public override void SetQuestData()
    {
        var masters = MasterDataStore.Instance;
        Use_RankMatchData = masters.GetRankMatchData(SettingParameter.DummyRankMatchID) ?? throw new NoticeException("There are no rules for matches.");
        modelData.QuestData = new _SD_QuestMaster { name = DefineTexts.MATCH_NAME(Settings.matchType == SettingParameter.MatchType.Friend), enemy_wave_id = StandInWave };
        modelData.StageData = masters.GetStageData(Use_RankMatchData.stagemaster_id);
        Use_Bg_id = Use_RankMatchData.battle_bg;
        (blockDropDamage_Type, blockDropDamage_Num) = (Use_RankMatchData.battle_dropdamage_type, Use_RankMatchData.battle_dropdamage_num);
        if (!isAIPlayer)
            AudioManager.InstanceOrNone?.PlayBGM(ChooseMusic(), 0, 0.5f);
        BeginnerSupportManagerObj.SettingData();
    }

    protected override void OnFirstFrame()
    {
        CurrentGameMode = GameMode.Match;
        RoomNetwork.IsPreparing = true;
        if (!isAIPlayer && (Settings.isPhysicsSimAI || Settings.isIdleAI))
            InviteComputer();
        base.OnFirstFrame();
    }

    /// <summary>The opponent's window needs room beside the tower.</summary>
    protected override void Init()
    {
        if (!isAIPlayer)
        {
            CameraMoveObj.SetCameraPositionALL(mainCamera.Object.WorldPosition + RoomForWindow);
            NextBlockSpawnPointObj.Object.Position -= BelowWindow;
        }
        base.Init();
    }

    protected override void SetController()
    {
        base.SetController();
        blockController.BlockPool.SetMode(BlockPool.Mode.Pool);
        playerActionController = new MatchOrvelBattlePlayerActionController();
        uiController = new MatchOrvelBattleUiController();
        ConnectControllers();
    }

    /// <summary>Both sides begin together, with the same blocks.</summary>
    protected override IEnumerator StartGameWhenReady()
    {
        while (!dataLoadController.CheckPreloadVoiceFinish() || !EnemysManagerObj.isEnemysLoaded)
            yield return null;
        RoomNetwork.IsPreparing = false;
        StandIn.OnDamageHpEvent += x => _blow += x;
        StandIn.OnBlowSeenEvent += SendBlow;
        PartyMembersManagerObj.OnCurrentHpChangeEvent += _ => BeginnerSupportManagerObj.AddPoint_ByHPDown(); // the opponent strikes at any time
        IsStartDirecting = true;
        if (!isMatchAIMode)
            TakeLineToRoom();
        Line.Send(new ShareGameData_PlayerInfo(_seed));
        var meeting = WaitForOpponent(() => HaveMet, LongestHandshake);
        yield return meeting;
        if (!isAIPlayer)
            LiftCurtain();
        if (meeting.Result != PeerWaitEnd.Done)
        {
            FadeManager.InstanceOrNone?.WhiteFadeOut(1);
            if (meeting.Result == PeerWaitEnd.OthersGone)
                OnOpponentLost();
            else
                OnReconnectFail();
            yield break;
        }
        blockController.MakeSpawnObjectTable(isSeedSet: true, PlayerNumber == 1 ? _seed : Opponent.Seed, isTutorial: false);
        yield return Start(GameStartObj.SetStartDirecting(isMatchMode: false));
        Opening?.Invoke();
        yield return Start(GameStartObj.StartDirectingASync());
    }

    protected override void OnFrame()
    {
        if (opponentOrvelBattleMain is { } computer)
        {
            Line.Read(computer.Line.Write());
            computer.Line.Read(Line.Write());
        }
        ReadLine();
        WatchConnection();
        base.OnFrame();
        if (_isBack && !isPausedByConnection)
            WarnOfAbsence();
        if (!initFinished || IsStartDirecting)
            return;
        Share();
        if (!isPausedByConnection && !isSettled)
            PlaySeconds += Clock.RealFrameTime;
    }

    protected override void PlayAI()
    {
        if (isAIPlayer && !Settings.isIdleAI)
            matchPlayAIManager!.ProceedAI();
    }

    /// <summary>Of one of the lands.</summary>
    private static string ChooseMusic() => DefineAudio.BGM_NAME[RandomSource.Shared.Next((int)DefineAudio.BGM_ID.IN_WIND, (int)DefineAudio.BGM_ID.IN_EARTH_BOSS + 1)];

    /// <summary>The match has not waited for the player.</summary>
    private void WarnOfAbsence()
    {
        _isBack = false;
        if (!isSettled)
            uimanager.OpenDialog(DefinePaths.INGAME_DIALOG_AWAY_WARNING);
    }

    private void InviteComputer()
    {
        isMatchAIMode = true;
        var place = new SceneObject("computer") { Position = PlaceOfComputer };
        place.Add<OwnWorld>();
        opponentOrvelBattleMain = Prefab.Load(DefineScene.PrefabOf(DefineScene.CONST_INGAME_MATCH)).Make<MatchPlayOrvelBattleMain>(place);
        opponentOrvelBattleMain.BecomeComputer();
    }

    /// <summary>Nobody sees, hears or touches this battle.</summary>
    private void BecomeComputer()
    {
        isAIPlayer = isMatchAIMode = IsMatchOpponentOrvel = true;
        matchPlayAIManager = Object.Add<MatchPlayAIManager>();
        matchPlayAIManager.Init(this);
        foreach (var camera in this.AllBelow<Camera>(withInactive: true))
            camera.IsOverlay = true;
        foreach (var canvas in this.AllBelow<Canvas>(withInactive: true))
            canvas.IsTouchable = false;
    }
}
