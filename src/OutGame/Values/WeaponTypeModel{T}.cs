/*
 * Keeps six values in named fields and reaches them by weapon type or by its number, 1 to 6. Both
 * indexers lead to Slot, which maps the number to a field and throws for any other. Loops go
 * through ModelCursor, which walks a copy. A further field would need its place in the
 * constructor, Length, GetCast and Slot.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A value for each type of weapon.</summary>
public record struct WeaponTypeModel<T> : IKeyedModel<T>
{
    public T sword, hammer_axe, spear, bow, claw, wand;

    public WeaponTypeModel(T firstValue) => sword = hammer_axe = spear = bow = claw = wand = firstValue;

    public static int Length => 6;

    public T this[DefineEtc.CATEGORY_WEAPON key]
    {
        readonly get => this[(int)key];
        set => this[(int)key] = value;
    }

    public T this[int type]
    {
        readonly get
        {
            // Slot is not readonly, so the getter calls it on a copy.
            var copy = this;
            return copy.Slot(type);
        }
        set => Slot(type) = value;
    }

    /// <summary>Whether all hold the same.</summary>
    public readonly bool AllEquals() => AllEquals(sword);

    /// <summary>
    /// Record equality compares field by field with the default comparer of T, so one differing
    /// field gives false, and nulls are equal.
    /// </summary>
    public readonly bool AllEquals(T value) => Equals(new WeaponTypeModel<T>(value));

    public readonly WeaponTypeModel<TResult> GetCast<TResult>(Func<T, TResult> castFunc) =>
        new() { sword = castFunc(sword), hammer_axe = castFunc(hammer_axe), spear = castFunc(spear), bow = castFunc(bow), claw = castFunc(claw), wand = castFunc(wand) };

    public readonly ModelCursor<WeaponTypeModel<T>, DefineEtc.CATEGORY_WEAPON, T> GetEnumerator() => new(this);

    readonly IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Lets the method return a reference into the struct itself, so that the setter writes the
    /// field in place.
    /// </summary>
    [UnscopedRef]
    private ref T Slot(int type)
    {
        switch (type)
        {
            case 1: return ref sword;
            case 2: return ref hammer_axe;
            case 3: return ref spear;
            case 4: return ref bow;
            case 5: return ref claw;
            case 6: return ref wand;
            default: throw new ArgumentOutOfRangeException(nameof(type));
        }
    }
}
