using Orvel.Masters;
using static Orvel.Masters.badstatusmaster_reset_rule_DEFINE;

namespace Orvel.InGame;

/// <summary>The bad statuses of one member: what they stop and how they end. Several of a kind add up.</summary>
public sealed partial class BadStatusEffectManager(PartyMemberCharaManager manageChara)
{
    private Dictionary<int, BadStatusEffectWork> _works = [];
    private int _addCount;

    /// <summary>In the order in which they were caught.</summary>
    public IReadOnlyCollection<BadStatusEffectWork> Works => _works.Values;

    private PartyMembersManager Party => manageChara.parentManager;

    private int Turn => Party.battlemainobj.TurnCount;

    public void AddEffect(_SD_BadStatusMaster data, int turnCount, int enemyskillmasterid)
    {
        _works[_addCount++] = new BadStatusEffectWork { sddata = data, effect_turn = data.effect_turn_num, effect_spawnturn = turnCount, sourceEnemySkillID = enemyskillmasterid };
        Party.isNeedReloadMaxHP |= data.stop_ability != 0;
    }

    /// <summary>A turn ends. What was caught in it keeps its turns.</summary>
    public void EffectTurnUpdate() => Remove(x => x.IsInForce && !IsFresh(x) && --x.effect_turn == 0);

    public void EffectUpdateRuleIsMoment() => Remove(static x => x.sddata.reset_rule == MOMENT);

    public void EffectUpdateRuleByLineOver() => Remove(static x => x.sddata.reset_rule == LINE_OVER);

    /// <summary>The party has been hurt; some statuses end with a blow.</summary>
    public void EffectUpdateByDamage(int damageEffectType) => Remove(x => !IsFresh(x) && (x.sddata.reset_rule == TURN_OR_DAMAGE
        || (x.sddata.reset_rule == TURN_OR_ENEMYATTACKDAMAGE
            && damageEffectType is PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE or PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE)));

    public void RemoveEffectByType(int type) => Remove(x => x.sddata.type_id == type);

    public void RemoveEffectAll() => Remove(static _ => true);

    public void SetContinueReset() => _works.Clear();

    public Dictionary<int, BadStatusEffectWork> GetWarksForShare() => _works.ToDictionary(static x => x.Key, static x => x.Value.Clone());

    public void SetWarksbyShare(Dictionary<int, BadStatusEffectWork> works)
    {
        _works = works.ToDictionary(static x => x.Key, static x => x.Value.Clone());
        _addCount = Math.Max(_addCount, works.Keys.DefaultIfEmpty(-1).Max() + 1);
    }

    /// <summary>What the statuses cost the member at the end of a turn, and the kind of the last one that does.</summary>
    public (int Damage, int StatusType) BadStatusEffectTurnRun()
    {
        var (damage, type) = (0L, 0);
        foreach (var work in _works.Values)
        {
            if (!work.IsInForce || IsFresh(work) || work.sddata is { power_add: < 1, power_per: < 1 })
                continue;
            damage += work.sddata.power_add + (long)manageChara.GetCharaHPMax(false) * work.sddata.power_per / badstatusmaster_factor_DEFINE.POWER_PER;
            type = work.sddata.type_id;
        }
        return ((int)Math.Min(damage, int.MaxValue), type);
    }

    private bool IsFresh(BadStatusEffectWork work) => work.effect_spawnturn == Turn;

    private void Remove(Predicate<BadStatusEffectWork> ends)
    {
        foreach (var (key, work) in _works.Where(x => ends(x.Value)).ToArray())
        {
            _works.Remove(key);
            Party.isNeedReloadMaxHP |= work.sddata.stop_ability != 0;
        }
    }
}
