/*
 * Holds six values as plain fields and reaches them by attribute or by number. Both indexers end
 * in Slot, which picks the field; the setter writes through the reference it returns. Comparing
 * and casting work on whole models and return new values, leaving this one unchanged.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A value for each attribute.</summary>
public record struct AttributeModel<T> : IKeyedModel<T>
{
    public T Wind, Thunder, Water, Fire, Wood, Soil;

    public AttributeModel(T firstValue) => Wind = Thunder = Water = Fire = Wood = Soil = firstValue;

    public static int Length => 6;

    public T this[DefineEtc.CATEGORY_ATTRIBUTE key]
    {
        readonly get => this[(int)key];
        set => this[(int)key] = value;
    }

    public T this[int attribute]
    {
        // Slot hands out a writable reference, which a readonly getter cannot take from itself, so
        // it reads from a copy.
        readonly get
        {
            var copy = this;
            return copy.Slot(attribute);
        }
        set => Slot(attribute) = value;
    }

    /// <summary>Whether all hold the same.</summary>
    public readonly bool AllEquals() => AllEquals(Wind);

    /// <summary>
    /// Record equality compares field by field, so a model filled with the value is equal only if
    /// all six match.
    /// </summary>
    public readonly bool AllEquals(T value) => Equals(new AttributeModel<T>(value));

    public readonly AttributeModel<TResult> GetCast<TResult>(Func<T, TResult> castFunc) =>
        new() { Wind = castFunc(Wind), Thunder = castFunc(Thunder), Water = castFunc(Water), Fire = castFunc(Fire), Wood = castFunc(Wood), Soil = castFunc(Soil) };

    public readonly ModelCursor<AttributeModel<T>, DefineEtc.CATEGORY_ATTRIBUTE, T> GetEnumerator() => new(this);

    readonly IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Numbers start at 1: 4 gives Fire, while 0 or 7 throws. The attribute lets a struct return a
    /// reference to its own field.
    /// </summary>
    [UnscopedRef]
    private ref T Slot(int attribute)
    {
        switch (attribute)
        {
            case 1: return ref Wind;
            case 2: return ref Thunder;
            case 3: return ref Water;
            case 4: return ref Fire;
            case 5: return ref Wood;
            case 6: return ref Soil;
            default: throw new ArgumentOutOfRangeException(nameof(attribute));
        }
    }
}
