/*
 * Holds one entry for each of HP, ATK and TA and passes them on in that order, through the
 * enumerator or, with their kinds, through Foreach. Derived classes add a fourth entry by
 * overriding both, and use With to lengthen the enumerator.
 */
using System.Collections;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a screen keeps for each figure of a <see cref="Status"/>; its prefab fills it.</summary>
[Serializable]
public class Status_Base<T> : IStatus<T>
{
    public T HP { get; set; } = default!;

    public T ATK { get; set; } = default!;

    public T TA { get; set; } = default!;

    public virtual IEnumerator<T> GetEnumerator()
    {
        yield return HP;
        yield return ATK;
        yield return TA;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public virtual void Foreach(Action<T, DefineEtc.BATTLE_STATUS>? action)
    {
        action?.Invoke(HP, DefineEtc.BATTLE_STATUS.HP);
        action?.Invoke(ATK, DefineEtc.BATTLE_STATUS.ATK);
        action?.Invoke(TA, DefineEtc.BATTLE_STATUS.TA);
    }

    /// <summary>
    /// Calls fourth only once the three have run out, so the last value is the one held at that
    /// moment.
    /// </summary>
    protected static IEnumerator<T> With(IEnumerator<T> three, Func<T> fourth)
    {
        while (three.MoveNext())
            yield return three.Current;
        yield return fourth();
    }
}
