using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Holds everything that changes the battle for a while, the oldest first. The place in the list tells players of a versus
/// match which status is meant.
/// </summary>
public sealed partial class FieldStatusManager : Component
{
    public const int RatioRate = 1, FlatRate = 2;

    /// <summary>Rates are ten-thousandths.</summary>
    public const float Whole = 10000;

    private readonly Dictionary<FieldStatus, Action> _removeEvents = [];
    private OrvelBattleMain battlemainobj = null!;
    private bool _isFallStartCount;
    private float _fallPositionSettingTime;

    public List<FieldStatus> FieldStatusList { get; } = [];

    public FieldStatusViewManager FieldStatusViewManagerObj { get; private set; } = null!;

    public ThemeBombManager ThemeBombManager { get; } = new();

    /// <summary>Enemies whose charge was broken off; the turn shows it and clears the list.</summary>
    public List<EnemyManager> ChargeCanceledEnemyList { get; } = [];

    /// <summary>Blocks that an enemy has let fall have not touched anything yet: from this place in the structure on.</summary>
    public bool IsCheckRockBeforeHit { get; set; }
    public int CheckRockBeforeHitIndex { get; set; } = -1;

    private BattleLogicFieldStatusManager Logic => battlemainobj.FieldStatusLogicManager;

    public void Setup(OrvelBattleMain battleMain)
    {
        battlemainobj = battleMain;
        FieldStatusViewManagerObj = battleMain.uimanager.FieldStatusViewManagerObj;
        FieldStatusViewManagerObj.Setup(battleMain);
        ThemeBombManager.Setup(battleMain);
    }

    /// <summary>The player holds a new block and thinks.</summary>
    public void StartFallCount()
    {
        _isFallStartCount = true;
        _fallPositionSettingTime = 0;
    }

    public void SetFallCountEnd() => _isFallStartCount = false;

    /// <summary>Seconds that the player has taken to drop the block.</summary>
    public float GetFallPositionSettingTime() => _fallPositionSettingTime;

    public void FieldStatusAdd(FieldStatus status) => FieldStatusList.Add(status);

    /// <summary>Takes a status out in silence; it has ended by itself.</summary>
    public void RemoveFieldStatus(FieldStatus status) => FieldStatusList.Remove(status);

    /// <summary>Something that is due when the status ends, however it does.</summary>
    public void AddRemoveEvent(FieldStatus status, Action action) => _removeEvents.Add(status, action);

    public void DoRemoveEvent(FieldStatus status)
    {
        if (_removeEvents.Remove(status, out var action))
            action();
    }

    public bool CheckFieldStatus(int statusType) => FieldStatusList.Exists(x => x.StatusType == statusType);

    public bool CheckFieldStatus_RotBan() => CheckFieldStatus(FieldStatus.FIELDSTATUS_ROT_BAN);

    public bool CheckFieldStatus_RockOnFallBlock() => CheckFieldStatus(FieldStatus.FIELDSTATUS_LOCKON_FALLBLOCK);

    /// <summary>One of them ends at the next moment that counts for it.</summary>
    public bool IsLastTurn(int statusType) => FieldStatusList.Exists(x => x.StatusType == statusType && x.EffectTurn == 1);

    public FieldStatus? SearchFieldStatus(int statusType) => FieldStatusList.Find(x => x.StatusType == statusType && x.EffectTurn > 0);

    /// <summary>The newest one.</summary>
    public FieldStatus? SearchFieldStatus_Reverse(int statusType) => FieldStatusList.FindLast(x => x.StatusType == statusType && x.EffectTurn > 0);

    public FieldStatus? SearchFieldStatusByEffectID(int effectType, int sourceType) => effectType <= 0 ? null
        : FieldStatusList.FindLast(x => x.EffectType == effectType && x.EffectSourceType == sourceType && x.EffectTurn > 0);

    public List<FieldStatus> CollectFieldStatus(int statusType) => FieldStatusList.FindAll(x => x.StatusType == statusType && x.EffectTurn > 0);

    /// <summary>What the other side has brought over the field.</summary>
    public IEnumerable<FieldStatus> Disturbances => FieldStatusList.Where(x => x.SourceType != FieldStatus.FIELD_SOURCETYPE_PLAYER && IsOnField(x));

    /// <summary>Lies over the field for a while, and has a name.</summary>
    public bool IsOnField(FieldStatus status) => status is { EffectTurn: > 0, SourceNum: >= 0 } && !isCondition(status) && isActiveEffectListUp(status);

    /// <summary>Named in the list of effects.</summary>
    public bool isActiveEffectListUp(FieldStatus status) => Logic.GetLogic(status.StatusType).isActiveEffectListUp;

    /// <summary>Strengthens, weakens or heals persons.</summary>
    public bool isCondition(FieldStatus status) => Logic.GetConditionLogic(status.StatusType) != null;

    public bool CheckEffect_BuffParamUp(FieldStatus status) => Logic.GetConditionLogic(status.StatusType)?.ConditionType == ConditionType.Buff;

    public bool CheckEffect_BuffParamDown(FieldStatus status) => Logic.GetConditionLogic(status.StatusType)?.ConditionType == ConditionType.Debuff;

    protected override void OnFrame()
    {
        if (_isFallStartCount)
            _fallPositionSettingTime += Clock.FrameTime;
        if (FieldStatusList.Count > 0)
            FieldStatusSecondUpdate();
    }
}
