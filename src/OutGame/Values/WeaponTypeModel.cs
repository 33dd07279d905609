/*
 * Checks weapon keys against the range 1 to 6 through ModelKeys; 0 and 7 are refused and come out
 * as key 0.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The keys of <see cref="WeaponTypeModel{T}"/>.</summary>
public static class WeaponTypeModel
{
    public static bool ContainKey(DefineEtc.CATEGORY_WEAPON key) => TryCastContainKey((int)key, out _);

    public static bool TryCastContainKey(int value, out DefineEtc.CATEGORY_WEAPON type) =>
        ModelKeys.TryCast(value, WeaponTypeModel<int>.Length, out type);
}
