/*
 * Gives the attribute numbers 1 to 6, matching the cases of the generic model's Slot, and checks
 * numbers against that model's Length.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The keys of <see cref="AttributeModel{T}"/>.</summary>
public static class AttributeModel
{
    /// <summary>Each attribute with its own number.</summary>
    public static AttributeModel<int> AttributeKey => new() { Wind = 1, Thunder = 2, Water = 3, Fire = 4, Wood = 5, Soil = 6 };

    public static bool ContainKey(DefineEtc.CATEGORY_ATTRIBUTE key) => TryCastContainKey((int)key, out _);

    /// <summary>
    /// ContainKey uses this too, and drops the cast value.
    /// </summary>
    public static bool TryCastContainKey(int value, out DefineEtc.CATEGORY_ATTRIBUTE type) =>
        ModelKeys.TryCast(value, AttributeModel<int>.Length, out type);
}
