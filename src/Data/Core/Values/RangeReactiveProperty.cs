using System.Numerics;

namespace Orvel.Game;

/// <summary>Steps of one, which stop at the limits of the type.</summary>
public static class RangeReactiveProperty
{
    public static void Increment<T>(this RangeReactiveProperty<T> property) where T : IBinaryInteger<T>, IMinMaxValue<T>
    {
        if (property.Value < T.MaxValue)
            property.Value++;
    }

    public static void Decrement<T>(this RangeReactiveProperty<T> property) where T : IBinaryInteger<T>, IMinMaxValue<T>
    {
        if (property.Value > T.MinValue)
            property.Value--;
    }
}
