/*
 * Turns a number into an enum key if it lies between 1 and length; with a length of 6, 7 gives
 * false and key 0.
 */
using System.Runtime.CompilerServices;

namespace Orvel.OutGame;

/// <summary>Keys that count from 1; 0 stands for none.</summary>
internal static class ModelKeys
{
    public static bool TryCast<TKey>(int value, int length, out TKey key) where TKey : struct, Enum
    {
        var isKey = value >= 1 && value <= length;
        key = Unsafe.BitCast<int, TKey>(isKey ? value : 0);
        return isKey;
    }
}
