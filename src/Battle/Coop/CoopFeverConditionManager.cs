using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Rooms;
using static Orvel.InGame.FieldStatusManager;

namespace Orvel.InGame;

/// <summary>
/// The fever: everybody fills its gauge, one calls for it, and when a second one joins in, it strengthens all parties for some turns.
/// The room's master client counts what fills the gauge and starts the fever.
/// </summary>
public sealed class CoopFeverConditionManager
{
    public const int MAX_FEVER_AMOUNT = 100;

    private const string KEY_FEVER_AMOUNT = nameof(KEY_FEVER_AMOUNT), KEY_FEVER_CALL = nameof(KEY_FEVER_CALL), KEY_FEVER_COUNT = nameof(KEY_FEVER_COUNT);
    private const string KEY_CONDITION = nameof(KEY_CONDITION), KEY_CONDITION_MVP = nameof(KEY_CONDITION_MVP), KEY_CONDITION_SCORE = nameof(KEY_CONDITION_SCORE);

    /// <summary>Followed by a condition's id: it is met, and fills the gauge no more, whoever counts.</summary>
    private const string KEY_CONDITION_MET = nameof(KEY_CONDITION_MET);

    private const int Callers = 2;
    private const double REQUEST_DURATION = 3, BOT_ACCEPT_DURATION = 2;

    private readonly CoopOrvelBattleMain _battle;
    private readonly IReadOnlyList<_SD_CoopBattleFeverGaugeConditionMaster> _conditions;
    private readonly IReadOnlyList<_SD_CharaSkillEffectMaster> _effects;
    private readonly List<FieldStatus> _statuses = [];
    private readonly List<int> _callers = [];
    private double _calledAt;
    private bool _isBotAsked, _isBuffAvailable, _isShown, _hasCalled;

    public CoopFeverConditionManager(CoopOrvelBattleMain battle)
    {
        _battle = battle;
        var masters = MasterDataStore.Instance;
        var fever = masters.FindCoopBattleFeverByQuestId(battle.Settings.questID);
        _conditions = fever == null ? [] : masters.FindCoopBattleFeverGaugeConditionsByGroupId(fever.gauge_condition_group_id);
        _effects = fever == null ? [] : masters.GetCharaSkillEffectsByIds([.. masters.FindCoopBattleFeverEffectsByGroupId(fever.fever_effect_group_id).Select(static x => x.chara_skill_effect_master_id)]);
    }

    public int FeverAmount { get; private set; }

    /// <summary>How many there have been.</summary>
    public int FeverCount { get; private set; }

    /// <summary>Somebody has called, and the others may join in.</summary>
    public bool IsFeverRequested => _callers.Count > 0;

    public List<int> AchievedConditionIdList { get; } = [];

    /// <summary>What the present fever does to the party.</summary>
    public IReadOnlyList<FieldStatus> FeverFieldStatusList => _statuses;

    public bool IsFeverBuffActive => _statuses.Exists(_battle.fieldStatusManagerObj.FieldStatusList.Contains);

    /// <summary>How much of the time to join in is left, from 1 to 0.</summary>
    public float WaitingTime => (float)Math.Clamp(1 - (Clock.RealTime - _calledAt) / REQUEST_DURATION, 0, 1);

    private static Room? Room => RoomNetworkManager.Instance.CurrentRoom;

    private static bool IsMaster => RoomNetworkManager.Instance.IsMasterClient;

    private CoopGameUIManager Displays => (CoopGameUIManager)_battle.uimanager;

    /// <summary>The player calls for the fever, or joins in.</summary>
    public void Call()
    {
        if (FeverAmount < MAX_FEVER_AMOUNT || _battle.isSettled || _battle.CoopTargetEnemy.isHP0() || (!IsFeverRequested && _hasCalled))
            return;
        _hasCalled = true;
        Room?.SetCustomProperties(new() { [KEY_FEVER_CALL] = _battle.MyPlayerNumber });
    }

    /// <summary>Counts what all have done together. Each condition fills the gauge once.</summary>
    public void Evaluate()
    {
        if (!IsMaster || _battle.isSettled)
            return;
        var news = new PropertyTable();
        foreach (var condition in _conditions)
        {
            if (AchievedConditionIdList.Contains(condition.ID) || _battle.PlayerDataList.Sum(x => (long)Measure(x, condition.condition_type)) < condition.threshold)
                continue;
            AchievedConditionIdList.Add(condition.ID);
            FeverAmount = Math.Min(MAX_FEVER_AMOUNT, FeverAmount + condition.increase_fever_gauge);
            (news[KEY_CONDITION_MET + condition.ID], news[KEY_FEVER_AMOUNT]) = (true, FeverAmount);
            var best = _battle.PlayerDataList.MaxBy(x => Measure(x, condition.condition_type))!;
            if (!IsFeverRequested)
                Room?.SetCustomProperties(new() { [KEY_CONDITION] = condition.ID, [KEY_CONDITION_MVP] = best.playerNumber, [KEY_CONDITION_SCORE] = Measure(best, condition.condition_type) });
        }
        if (news.Count > 0)
            Room?.SetCustomProperties(news);
    }

    /// <summary>Takes what of the room's changes is about the fever.</summary>
    public void Read(PropertyTable changes)
    {
        if (changes.ContainsKey(KEY_FEVER_AMOUNT))
        {
            if (!IsMaster)
                FeverAmount = changes.Get<int>(KEY_FEVER_AMOUNT);
            Displays.ShowFeverAmount(FeverAmount);
        }
        foreach (var met in _conditions.Where(x => changes.Get<bool>(KEY_CONDITION_MET + x.ID) && !AchievedConditionIdList.Contains(x.ID)))
            AchievedConditionIdList.Add(met.ID);
        if (changes.ContainsKey(KEY_CONDITION) && MasterDataStore.Instance.FindCoopBattleFeverGaugeConditionById(changes.Get<int>(KEY_CONDITION)) is { } condition)
            Displays.TellCondition(condition, _battle.PlayerDataList.ElementAtOrDefault(changes.Get<int>(KEY_CONDITION_MVP))?.name ?? "", changes.Get<int>(KEY_CONDITION_SCORE));
        if (changes.ContainsKey(KEY_FEVER_CALL))
            AddFeverRequestedPlayer(changes.Get<int>(KEY_FEVER_CALL));
        if (changes.ContainsKey(KEY_FEVER_COUNT) && changes.Get<int>(KEY_FEVER_COUNT) > FeverCount)
            PrepareFever(changes.Get<int>(KEY_FEVER_COUNT));
    }

    /// <summary>Two have called, but whoever had to start the fever has gone.</summary>
    public void StartIfConfirmed()
    {
        if (_callers.Count >= Callers && IsMaster)
            StartFever();
    }

    /// <summary>Once a frame.</summary>
    public void Advance()
    {
        if (!IsFeverRequested)
            return;
        var waited = Clock.RealTime - _calledAt;
        if (waited >= BOT_ACCEPT_DURATION && !_isBotAsked && IsMaster)
        {
            _isBotAsked = true;
            if (_battle.PlayerDataList.Find(static x => x.isBot) is { playerNumber: var bot })
                Room?.SetCustomProperties(new() { [KEY_FEVER_CALL] = bot });
        }
        if (waited >= REQUEST_DURATION)
            End(isAccepted: false).Forget(_battle);
    }

    /// <summary>The buff takes hold when a block hangs ready; so does the end of the fever.</summary>
    public void ActivateBuffIfAvailable()
    {
        _hasCalled = false;
        if (_isBuffAvailable)
        {
            _isBuffAvailable = false;
            _battle.fieldStatusManagerObj.FieldStatusList.RemoveAll(_statuses.Contains);
            _statuses.Clear();
            foreach (var effect in _effects)
                _battle.fieldStatusManagerObj.ActiveSkillEffectAdd(_battle.PartyMembersManagerObj.partyCharas[0], effect, _statuses);
            _battle.PartyMembersManagerObj.UpdateBuffIconViewAll();
            _isShown = true;
            Displays.ShowFever(true).Forget(_battle);
            AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.IN_RAID_FEVER);
        }
        _statuses.RemoveAll(x => !_battle.fieldStatusManagerObj.FieldStatusList.Contains(x));
        Displays.ShowFeverTurns(_statuses.Select(static x => x.EffectTurn).DefaultIfEmpty().Max());
        if (_statuses.Count == 0)
            HideFever();
    }

    /// <summary>Also for a party that is down, which has no turns any more.</summary>
    public void HideFever()
    {
        if (!_isShown)
            return;
        _isShown = false;
        Displays.ShowFever(false).Forget(_battle);
        AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.IN_RAID);
    }

    private static int Measure(CoopPlayerData player, int type) => type switch
    {
        1 => player.heightMeter,
        2 => player.trickPoint,
        3 => player.trickCount,
        4 => player.blockCount,
        5 => player.totalDamage,
        6 => player.skillCount,
        _ => 0,
    };

    private void AddFeverRequestedPlayer(int seat)
    {
        if (FeverAmount < MAX_FEVER_AMOUNT || _callers.Contains(seat) || _callers.Count >= Callers || _battle.isSettled)
            return;
        _callers.Add(seat);
        (_calledAt, _isBotAsked) = (Clock.RealTime, _callers.Count >= Callers);
        if (_callers.Count >= Callers)
        {
            StartIfConfirmed();
            return;
        }
        _battle.OrvelBattleTouchManagerObj.CloseMenu();
        Displays.AskForFever(_battle.PlayerDataList[seat]);
    }

    private void StartFever()
    {
        FeverAmount = 0;
        Room?.SetCustomProperties(new() { [KEY_FEVER_COUNT] = FeverCount + 1, [KEY_FEVER_AMOUNT] = 0 });
    }

    private void PrepareFever(int count)
    {
        (FeverCount, _isBuffAvailable) = (count, true);
        Begin().Forget(_battle);
    }

    /// <summary>The buff waits for the next block when the player cannot act now.</summary>
    private async Task Begin()
    {
        await End(isAccepted: true);
        if (_isBuffAvailable && _battle.CanUseSkillorSupport())
            ActivateBuffIfAvailable();
    }

    private Task End(bool isAccepted)
    {
        _callers.Clear();
        return Displays.CloseFeverCall(isAccepted);
    }
}
