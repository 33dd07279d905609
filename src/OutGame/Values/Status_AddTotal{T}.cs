/*
 * Puts a stored total after the three entries of Status_Base; nothing here computes it from them,
 * so whoever fills the object sets it.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>With one more for the sum.</summary>
[Serializable]
public class Status_AddTotal<T> : Status_Base<T>, IStatus_AddTotal<T>
{
    public T TotalPower { get; set; } = default!;

    /// <summary>
    /// The base call matters: a plain GetEnumerator would come back to this override without end.
    /// </summary>
    public override IEnumerator<T> GetEnumerator() => With(base.GetEnumerator(), () => TotalPower);

    public override void Foreach(Action<T, DefineEtc.BATTLE_STATUS>? action)
    {
        base.Foreach(action);
        action?.Invoke(TotalPower, DefineEtc.BATTLE_STATUS.TOTAL);
    }
}
