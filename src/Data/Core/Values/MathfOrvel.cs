using Orvel.Engine;

namespace Orvel.Game;

public static partial class MathfOrvel
{
    /// <summary>How far a number may fall short of a whole one and still count as it.</summary>
    public const float Epsilon = 1e-6f;

    /// <returns>True when the value lay outside.</returns>
    public static bool TryClamp(in int value, in int min, in int max, out int result)
    {
        result = value < min ? min : Math.Min(value, max);
        return value < min || value > max;
    }

    public static bool IsBetween(in int value, in int min, in int max) => min <= value && value <= max;

    public static bool IsBetweenArrayLength<T>(T[]? array, in int value) => value >= 0 && value < array?.Length;

    /// <summary>The nearest index that the array has.</summary>
    /// <returns>True when that is another one, or none.</returns>
    public static bool TryClampIndex_GetIndex<T>(T[]? array, in int index, out int fixedIndex)
    {
        if (array != null)
            return TryClamp(index, 0, array.Length - 1, out fixedIndex);
        Log.Error("配列がnullです。");
        fixedIndex = -1;
        return true;
    }

    /// <summary>The element at the nearest index that the array has; the default value of an empty array.</summary>
    /// <inheritdoc cref="TryClampIndex_GetIndex"/>
    public static bool TryClampIndex_GetValue<T>(T[]? array, in int index, out T? value)
    {
        var isFixed = TryClampIndex_GetIndex(array, index, out var fixedIndex);
        value = IsBetweenArrayLength(array, fixedIndex) ? array![fixedIndex] : default;
        return isFixed;
    }

    /// <summary>Forgives what calculating with fractions loses.</summary>
    public static int Floor(float x) => (int)MathF.Floor(x + Epsilon);
}
