/*
 * Adds CR as a fourth entry after the three of Status_Base, both in the enumerator and in Foreach.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>With one more for the custom rank.</summary>
[Serializable]
public class Status_AddCR<T> : Status_Base<T>
{
    public T CR { get; set; } = default!;

    public override IEnumerator<T> GetEnumerator() => With(base.GetEnumerator(), () => CR);

    public override void Foreach(Action<T, DefineEtc.BATTLE_STATUS>? action)
    {
        base.Foreach(action);
        action?.Invoke(CR, DefineEtc.BATTLE_STATUS.CR);
    }
}
