/*
 * Stores one value per equipment category in three fields and picks between them in Slot, which
 * both indexers use. The casts build a new model from the results of a function, and
 * GetFilterCategoryLists sorts a sequence into a model of lists. Casts and Foreach go through
 * weapons, armors and accessories in that order.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A value for each category of equipment.</summary>
public record struct EquipCategoryModel<T> : IKeyedModel<T>
{
    public T weapons, armors, accessories;

    public EquipCategoryModel(T firstValue) => weapons = armors = accessories = firstValue;

    public static int Length => EquipCategoryModel.Count;

    public readonly int Count => EquipCategoryModel.Count;

    public T this[DefineEtc.EQUIP_CATEGORY index]
    {
        // Reads from a copy, because Slot returns a writable reference that a readonly member
        // cannot take from itself. Only the struct is copied: a list held in a field is still the
        // same list.
        readonly get
        {
            var copy = this;
            return copy.Slot(index);
        }
        set => Slot(index) = value;
    }

    /// <summary>
    /// Reachable only through the interface. The number is cast without a check, so one that fits
    /// no category fails in Slot.
    /// </summary>
    T IKeyedModel<T>.this[int key]
    {
        readonly get => this[(DefineEtc.EQUIP_CATEGORY)key];
        set => this[(DefineEtc.EQUIP_CATEGORY)key] = value;
    }

    /// <summary>The elements of each category, in their order.</summary>
    public static EquipCategoryModel<List<T>> GetFilterCategoryLists(IEnumerable<T>? baseData, Func<T, DefineEtc.EQUIP_CATEGORY> categoryFunc)
    {
        // The lists must be created here, since the fields would otherwise be null and Add would
        // fail.
        var lists = new EquipCategoryModel<List<T>> { weapons = [], armors = [], accessories = [] };
        // A null source leaves three empty lists. Elements keep their source order within a list,
        // and one whose category is unknown ends the sorting with an exception.
        foreach (var element in baseData ?? [])
            lists[categoryFunc(element)].Add(element);
        return lists;
    }

    public readonly bool AllEquals(T value) => Equals(new EquipCategoryModel<T>(value));

    public readonly EquipCategoryModel<TResult> GetCast<TResult>(Func<T, TResult> castFunc) =>
        new() { weapons = castFunc(weapons), armors = castFunc(armors), accessories = castFunc(accessories) };

    public readonly EquipCategoryModel<TResult> GetCast<TResult>(Func<T, DefineEtc.EQUIP_CATEGORY, TResult> castFunc) => new()
    {
        weapons = castFunc(weapons, DefineEtc.EQUIP_CATEGORY.WEAPONS),
        armors = castFunc(armors, DefineEtc.EQUIP_CATEGORY.ARMORS),
        accessories = castFunc(accessories, DefineEtc.EQUIP_CATEGORY.ACCESSORIES),
    };

    /// <summary>One after the other.</summary>
    public readonly async Task<EquipCategoryModel<TResult>> GetCast<TResult>(Func<T, Task<TResult>> castFunc) =>
        new() { weapons = await castFunc(weapons), armors = await castFunc(armors), accessories = await castFunc(accessories) };

    /// <summary>
    /// Does nothing when the action is null.
    /// </summary>
    public readonly void Foreach(Action<T, DefineEtc.EQUIP_CATEGORY>? action)
    {
        action?.Invoke(weapons, DefineEtc.EQUIP_CATEGORY.WEAPONS);
        action?.Invoke(armors, DefineEtc.EQUIP_CATEGORY.ARMORS);
        action?.Invoke(accessories, DefineEtc.EQUIP_CATEGORY.ACCESSORIES);
    }

    public readonly ModelCursor<EquipCategoryModel<T>, DefineEtc.EQUIP_CATEGORY, T> GetEnumerator() => new(this);

    readonly IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override readonly string ToString() =>
        $"{DefineEtc.EQUIP_CATEGORY.WEAPONS}:{weapons},{DefineEtc.EQUIP_CATEGORY.ARMORS};{armors},{DefineEtc.EQUIP_CATEGORY.ACCESSORIES}:{accessories}";

    /// <summary>
    /// Returning a reference lets the setter assign straight into the field; a category without a
    /// case throws instead of falling back to another field.
    /// </summary>
    [UnscopedRef]
    private ref T Slot(DefineEtc.EQUIP_CATEGORY index)
    {
        switch (index)
        {
            case DefineEtc.EQUIP_CATEGORY.WEAPONS: return ref weapons;
            case DefineEtc.EQUIP_CATEGORY.ARMORS: return ref armors;
            case DefineEtc.EQUIP_CATEGORY.ACCESSORIES: return ref accessories;
            default: throw new ArgumentOutOfRangeException($"index is {index}");
        }
    }
}
