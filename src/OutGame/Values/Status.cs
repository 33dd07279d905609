/*
 * Holds three whole numbers as a value, with arithmetic, access by kind and enumeration over them.
 * The sum is computed at each read and has no setter, so it follows a change of any figure.
 * Foreach, DataAction and the enumerator pass the three figures and then the sum, while the
 * indexer knows only the three. As a struct it is copied on assignment, and a change to the copy
 * leaves the first as it was.
 */
using System.Collections;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a character, a piece of equipment, a crystal or a whole party brings into battle.</summary>
/// <param name="hp">Hit points.</param>
/// <param name="atk">Attack.</param>
/// <param name="ta">Trick attack.</param>
public record struct Status(int hp, int atk, int ta) : IStatus<int>
{
    public static readonly Status One = new(1, 1, 1);
    public static readonly Status Zero;

    public int HP { readonly get => hp; set => hp = value; }

    public int ATK { readonly get => atk; set => atk = value; }

    public int TA { readonly get => ta; set => ta = value; }

    public readonly int totalPower => hp + atk + ta;

    /// <summary>
    /// TOTAL throws here, for reading and writing; GetValue can read the sum.
    /// </summary>
    public int this[DefineEtc.BATTLE_STATUS type]
    {
        readonly get => type switch
        {
            DefineEtc.BATTLE_STATUS.HP => hp,
            DefineEtc.BATTLE_STATUS.ATK => atk,
            DefineEtc.BATTLE_STATUS.TA => ta,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        set
        {
            switch (type)
            {
                case DefineEtc.BATTLE_STATUS.HP: hp = value; break;
                case DefineEtc.BATTLE_STATUS.ATK: atk = value; break;
                case DefineEtc.BATTLE_STATUS.TA: ta = value; break;
                default: throw new ArgumentOutOfRangeException(nameof(type));
            }
        }
    }

    public static Status operator +(Status a, Status b) => new(a.hp + b.hp, a.atk + b.atk, a.ta + b.ta);

    public static Status operator -(Status a, Status b) => new(a.hp - b.hp, a.atk - b.atk, a.ta - b.ta);

    /// <summary>Each figure is rounded up.</summary>
    public static Status operator *(Status a, float b) => a.Scaled(x => x * b);

    /// <inheritdoc cref="op_Multiply"/>
    public static Status operator /(Status a, float b) => a.Scaled(x => x / b);

    /// <summary>
    /// Works figure by figure: with a function that takes the larger, (10, 2, 5) and (3, 8, 5) give
    /// (10, 8, 5).
    /// </summary>
    public static Status Math(Status a, Status b, Func<int, int, int> mathFunc) =>
        new(mathFunc(a.hp, b.hp), mathFunc(a.atk, b.atk), mathFunc(a.ta, b.ta));

    public readonly void Foreach(Action<int, DefineEtc.BATTLE_STATUS>? action)
    {
        action?.Invoke(hp, DefineEtc.BATTLE_STATUS.HP);
        action?.Invoke(atk, DefineEtc.BATTLE_STATUS.ATK);
        action?.Invoke(ta, DefineEtc.BATTLE_STATUS.TA);
        action?.Invoke(totalPower, DefineEtc.BATTLE_STATUS.TOTAL);
    }

    /// <summary>Brings each figure together with what shows it.</summary>
    public readonly void DataAction<T>(T hp, T atk, T ta, T total, Action<T, int>? callAction)
    {
        // The parameters hide the properties of the same name, so the figures need "this".
        callAction?.Invoke(hp, this.hp);
        callAction?.Invoke(atk, this.atk);
        callAction?.Invoke(ta, this.ta);
        callAction?.Invoke(total, totalPower);
    }

    /// <summary>The three figures and their sum.</summary>
    public readonly IEnumerator<int> GetEnumerator()
    {
        // The sum comes as a fourth value, so adding up all values of (1, 2, 3) gives 12, not 6.
        yield return hp;
        yield return atk;
        yield return ta;
        yield return totalPower;
    }

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override readonly string ToString() => $"hp:{hp},atk:{atk},ta{ta},total:{totalPower}";

    /// <summary>
    /// Each figure is rounded by itself, so the sum can grow: (5, 5, 0) times 0.5 gives (3, 3, 0)
    /// with a sum of 6, not 5.
    /// </summary>
    private readonly Status Scaled(Func<float, float> scale) =>
        new((int)MathF.Ceiling(scale(hp)), (int)MathF.Ceiling(scale(atk)), (int)MathF.Ceiling(scale(ta)));
}
