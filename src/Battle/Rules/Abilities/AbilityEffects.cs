using static Orvel.Masters.charaabilitymaster_duration_DEFINE;

namespace Orvel.InGame;

/// <summary>The ability effects of one member or enemy, from the moment they take hold to their end.</summary>
public abstract class AbilityEffects
{
    /// <summary>Abilities that work once a battle and have done so.</summary>
    private readonly HashSet<int> _addedOneTimeAbilityIDs = [];

    private Dictionary<string, AbilityEffectWork> _works = [];

    protected IReadOnlyCollection<AbilityEffectWork> Works => _works.Values;

    /// <summary>An effect acts again at the first end of a turn that it sees, not only at the second.</summary>
    protected abstract bool ActsAtFirstUpdate { get; }

    /// <summary>Adds an effect, or renews it when it is still there.</summary>
    public AbilityEffectWork AddEffect(AbilityEffectWork added)
    {
        added.effect_settedturn = ActsAtFirstUpdate;
        added.effect_turn = added.Terms.Duration switch { ONETIME or TURN => added.Terms.DurationParam, UNTILCLEAR => 1, _ => 0 };
        if (added.Terms.Duration == UNTILCLEAR && _works.TryGetValue(added.Key, out var lasting))
            (added.effect_settedturn, added.activatePhase, added.activateTurnCount) = (lasting.effect_settedturn, lasting.activatePhase, lasting.activateTurnCount);
        if (added.Terms.Duration == ONETIME)
            _addedOneTimeAbilityIDs.Add(added.Terms.ID);
        return _works[added.Key] = added;
    }

    /// <summary>A turn ends: effects run down, and those that act do so again.</summary>
    public void EffectTurnUpdate(OrvelBattleMain battleMain)
    {
        foreach (var work in Works.ToArray())
            if (work.Terms.Duration is ONETIME or TURN && (KeepsTurn(work, battleMain) ? work.effect_turn : --work.effect_turn) < 0)
                _works.Remove(work.Key);
        foreach (var work in Works.ToArray())
        {
            var hasActed = work.effect_settedturn && FlashEffectRun(work);
            work.effect_settedturn = true;
            if ((hasActed && work.Terms.Duration != UNTILCLEAR && work.effect_turn <= 0) || IsOver(work, battleMain))
                _works.Remove(work.Key);
        }
    }

    public Dictionary<string, AbilityEffectWork> GetWarksForShare() => _works.ToDictionary(static x => x.Key, static x => x.Value.Clone());

    public void SetWarksbyShare(Dictionary<string, AbilityEffectWork> works) => _works = works.ToDictionary(static x => x.Key, static x => x.Value.Clone());

    public void SetContinueReset() => _works.Clear();

    /// <summary>Lets the effect do what it does at once; false when it only changes numbers.</summary>
    public abstract bool FlashEffectRun(AbilityEffectWork work);

    protected bool HasWorkedOnce(int abilityId) => _addedOneTimeAbilityIDs.Contains(abilityId);

    protected virtual bool KeepsTurn(AbilityEffectWork work, OrvelBattleMain battleMain) => false;

    protected virtual bool IsOver(AbilityEffectWork work, OrvelBattleMain battleMain) => false;

    /// <summary>In the last turn of their turns, effects only count for what interrupts the turn.</summary>
    protected static bool Counts(AbilityEffectWork work, bool isInterruptTurn) => isInterruptTurn || work is not { Terms.Duration: TURN, effect_turn: 0 };
}
