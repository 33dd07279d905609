using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The keys of <see cref="EquipCategoryModel{T}"/>.</summary>
public static class EquipCategoryModel
{
    public const int Count = 3;

    /// <summary>Each category with its own number.</summary>
    public static EquipCategoryModel<int> CategoryKeys => new() { weapons = 1, armors = 2, accessories = 3 };

    public static bool ContainKey(DefineEtc.EQUIP_CATEGORY key) => TryCastContainKey((int)key, out _);

    public static bool TryCastContainKey(int value, out DefineEtc.EQUIP_CATEGORY type) => ModelKeys.TryCast(value, Count, out type);
}
