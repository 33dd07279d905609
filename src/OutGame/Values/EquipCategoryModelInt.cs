/*
 * Keeps three whole numbers and adds bitwise operators to them. Indexing, Foreach, enumeration and
 * text go through a conversion to the generic EquipCategoryModel, so its rules for categories hold
 * here too.
 */
using System.Collections;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A number or a set of bits for each category of equipment.</summary>
public record struct EquipCategoryModelInt(int weapons, int armors, int accessories) : IEnumerable<int>
{
    public int this[DefineEtc.EQUIP_CATEGORY index]
    {
        readonly get => ((EquipCategoryModel<int>)this)[index];
        // The conversion yields a separate value, so the change must be copied back into the three
        // fields. An unknown category throws before that, leaving them as they were.
        set
        {
            EquipCategoryModel<int> changed = this;
            changed[index] = value;
            (weapons, armors, accessories) = (changed.weapons, changed.armors, changed.accessories);
        }
    }

    public static implicit operator EquipCategoryModel<int>(EquipCategoryModelInt x) =>
        new() { weapons = x.weapons, armors = x.armors, accessories = x.accessories };

    /// <summary>
    /// Each category is combined only with itself: (6, 1, 0) &amp; (3, 1, 7) gives (2, 1, 0).
    /// </summary>
    public static EquipCategoryModelInt operator &(EquipCategoryModelInt a, EquipCategoryModelInt b) =>
        new(a.weapons & b.weapons, a.armors & b.armors, a.accessories & b.accessories);

    public static EquipCategoryModelInt operator |(EquipCategoryModelInt a, EquipCategoryModelInt b) =>
        new(a.weapons | b.weapons, a.armors | b.armors, a.accessories | b.accessories);

    public static bool CanUseKey(DefineEtc.EQUIP_CATEGORY key) => EquipCategoryModel.ContainKey(key);

    public readonly void Foreach(Action<int, DefineEtc.EQUIP_CATEGORY>? action) => ((EquipCategoryModel<int>)this).Foreach(action);

    public readonly IEnumerator<int> GetEnumerator() => ((EquipCategoryModel<int>)this).GetEnumerator();

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override readonly string ToString() => ((EquipCategoryModel<int>)this).ToString();
}
