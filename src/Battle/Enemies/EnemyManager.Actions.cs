/*
 * Picks the enemy's next skill and its wait by one of two schemes. With an action_group, sorted
 * master rows are searched for one whose trigger holds, and it is kept in _aiAction; without one,
 * attackCount indexes the arrays of the enemy's own data. LoadActions makes the first choice,
 * AddTurnNum moves on to the next, and the getters for skill, text and wait read whichever choice
 * stands.
 */
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Masters.EnemyAI_Trigger_DEFINE;

namespace Orvel.InGame;

/// <summary>What the enemy does next, and how long it waits before.</summary>
public sealed partial class EnemyManager
{
    private readonly Dictionary<int, List<EnemySkillEffect>> _skillEffects = [];
    /// <summary>
    /// Sorted by action_order, then ID, since ChooseAction takes the first match. It stays empty
    /// for an enemy that acts in turn, so _aiAction stays null there.
    /// </summary>
    private _SD_EnemyActionMaster[] _aiActions = [];
    private _SD_EnemyActionMaster? _aiAction;
    private int _turnNum;

    /// <summary>Which action of its cycle is next.</summary>
    public int attackCount { get; private set; }

    /// <summary>A charge is complete; the next phase of the enemies begins with its blow.</summary>
    public bool IsChargeAttackActivated { get; private set; }
    public float ChargeAttackMultiplier { get; private set; } = 1;

    /// <summary>It chooses by the state of the battle, not in turn.</summary>
    public bool isAIAction => GetEnemyData.action_group > 0;

    public int GetTurnNum() => _turnNum;

    public void SetTurnNum(int num)
    {
        // Compares with the old _turnNum, so it must come before the assignment: 3 to 2 counts
        // down, while 1 to 3, or any change from 0, is a reset.
        _ui?.TurnNum.Show(num, isCountDown: _turnNum != 0 && num < _turnNum);
        _turnNum = num;
    }

    public bool TurnNumCountAnimationPlaying() => _ui?.TurnNum is { isCountDownPlaying: true };

    /// <summary>The action is done; the next one is chosen.</summary>
    public void AddTurnNum()
    {
        // The places in next_action count from 1, hence the minus one: with {2, 3, 1}, attackCount
        // goes 0, 1, 2, 0.
        if (isAIAction)
            ChooseAction(_aiAction?.next_action_order ?? 0);
        else
            attackCount = GetEnemyData.next_action[attackCount] - 1;
        // Only after the choice, because the wait is read from the new action.
        SetTurnNum(GetActionTurnCost());
    }

    /// <summary>None when it has nothing to do.</summary>
    public _SD_EnemySkillMaster? GetSkillData() => GetSkillId() is > 0 and var id ? MasterDataStore.Instance.GetEnemySkillData(id) : null;

    public string GetAttackName() => GetSkillData()?.enemy_skill_name ?? "";

    public List<EnemySkillEffect> GetSkillEffects(int skillId)
    {
        // Loaded once for each skill; callers share the stored list, so a change to it would last.
        if (!_skillEffects.TryGetValue(skillId, out var effects))
            _skillEffects[skillId] = effects = LoadEffects(skillId);
        return effects;
    }

    public IEnumerable<_SD_BadStatusMaster> GetBadStatusEffectData(int skillId) =>
        (MasterDataStore.Instance.GetEnemySkillData(skillId)?.badstatus_effect_id ?? []).Where(static x => x > 0).Select(MasterDataStore.Instance.GetBadStatusMaster).OfType<_SD_BadStatusMaster>();

    /// <summary>What it says before it acts.</summary>
    public _SD_EnemyActionStartTextMaster? GetActionStartTextData() =>
        _aiAction is { enemy_action_start_text_master_id: > 0 and var id } ? MasterDataStore.Instance.GetEnemyActionStartTextMaster(id) : null;

    public void ActivateChargeAttack(float chargeAttackMultiplier) => (IsChargeAttackActivated, ChargeAttackMultiplier) = (true, chargeAttackMultiplier);

    public void FinishChargeAttack() => IsChargeAttackActivated = false;

    private static List<EnemySkillEffect> LoadEffects(int skillId)
    {
        var masters = MasterDataStore.Instance;
        var effects = new List<EnemySkillEffect>();
        // Zeros and ids without an effect leave no gap in the index: of {0, 7, 9}, 7 gets 0 and,
        // if 7 was found, 9 gets 1.
        foreach (var id in (masters.GetEnemySkillData(skillId)?.skill_effect_id ?? []).Where(static x => x > 0))
            if (EnemySkillEffect.Find(id, effects.Count) is { } effect)
                effects.Add(effect);
        return effects;
    }

    /// <summary>
    /// 0 stands for no skill, as when no row was chosen or attackCount lies past the end of
    /// action_id.
    /// </summary>
    private int GetSkillId() => isAIAction ? _aiAction?.enemy_skill_id ?? 0 : attackCount < GetEnemyData.action_id.Length ? GetEnemyData.action_id[attackCount] : 0;

    private int GetActionTurnCost() => isAIAction ? _aiAction?.action_turn ?? 0 : GetEnemyData.action_turn.ElementAtOrDefault(attackCount);

    private void LoadActions()
    {
        if (isAIAction)
            _aiActions = [.. MasterDataStore.Instance.GetEnemyActionData(GetEnemyData.action_group).Where(static x => x.enemy_skill_id != 0).OrderBy(static x => x.action_order).ThenBy(static x => x.ID)];
        ChooseAction(0);
        // Set without SetTurnNum, as Init comes here before there is a display; InitView shows the
        // number first.
        _turnNum = GetActionTurnCost();
    }

    /// <summary>The first row from an order on whose condition holds; else the search begins anew.</summary>
    private void ChooseAction(int order) =>
        _aiAction = Array.Find(_aiActions, x => x.action_order >= order && AI_Action_TriggerCheck(x)) ?? Array.Find(_aiActions, AI_Action_TriggerCheck);

    /// <summary>
    /// A trigger that is not listed holds, so a search that reaches such a row ends there. For
    /// X_TURN_Y_DAMAGE, trigger_param2 is a percentage and trigger_param a number of turns: with
    /// _hpmax 20000, 30 and 2, it takes 6000 damage within this turn and the one before. The long
    /// keeps the product from overflowing.
    /// </summary>
    private bool AI_Action_TriggerCheck(_SD_EnemyActionMaster row)
    {
        var (battle, param) = (battlemainobj, row.trigger_param);
        var situation = new BattleSituation(battle);
        return row.trigger switch
        {
            HP_UNDER => BattleSituation.Percent(_hp, _hpmax) <= param,
            TURN_UNDER => battle.blockController.GetUsedBlockNum() <= param,
            REMAINENEMYNUM_UNDER => _wave.GetEnemyAliveCount() <= param,
            TRICKPLAYPOINT_UNDER => situation.TrickPoints <= param,
            ORVELHEIGHT_UNDER => situation.HeightMeter <= param,
            BLOCKNUM_UNDER => battle.trickPlayControllerObj.getSpawnOrvelObjectCount() <= param,
            >= PARTY_ATTRIBUTE1_COUNTOUNDER and <= PARTY_ATTRIBUTE6_COUNTOUNDER => battle.CheckPartyAttributeCount(row.trigger - PARTY_ATTRIBUTE1_COUNTOUNDER + 1) <= param,
            PARTY_BAD_STATUS_TYPE => battle.enemyActionController.CheckTargetBadStatus(param),
            ENEMYALIVE => _wave.GetTargetEnemyAliveCount(param) > 0,
            ENEMYNOTALIVE => _wave.GetTargetEnemyAliveCount(param) == 0,
            PARTY_HP_UNDER => situation.PartyHpPercent <= param,
            X_TURN_Y_DAMAGE => CheckTurnDamageOver((long)_hpmax * row.trigger_param2 / 100, param),
            _ => true,
        };
    }
}
