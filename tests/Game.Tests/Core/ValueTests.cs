/*
 * Checks number helpers at their edges: a reactive value with bounds, clamped array lookups,
 * rounding, and interpolation of places and times. The reactive test collects notifications in a
 * list, so that its expected list shows both the values and the silences.
 */
using System.Numerics;
using R3;

namespace Orvel.Game.Tests.Core;

public sealed class ValueTests : GameTest
{
    [Fact]
    public void A_ranged_value_stays_within_its_bounds_and_tells_only_of_changes()
    {
        // Subscribing tells 0, and 15 is cut to 10. Then 12 and Increment change nothing and stay
        // silent, the forced call repeats 10 and Decrement gives 9. A Min of 20, above the
        // maximum, tells nothing; the crossed bounds 10 and 0 end with everything at 0.
        var told = new List<int>();
        var value = new RangeReactiveProperty<int>(0, 10);
        value.Subscribe(told.Add);

        value.Value = 15;
        value.Value = 12;
        value.Increment();
        value.SetValuesAndForceNotify(0, 10, 11);
        value.Decrement();
        value.Min = 20;
        value.SetValues(10, 0, 5);
        Assert.Equal([0, 10, 10, 9, 0], told);

        // After Dispose new values and bounds are ignored, so both bounds are still 0.
        value.Dispose();
        value.Value = 3;
        value.SetValues(1, 2, 2);
        Assert.Equal((0, 0), (value.Min, value.Max));
    }

    [Theory]
    [InlineData(5, 9, true)]
    [InlineData(-2, 7, true)]
    [InlineData(1, 8, false)]
    public void An_index_beyond_an_array_takes_its_nearest_value(int index, int expected, bool isFixed)
    {
        // The result is true when the index had to be moved: 5 goes to the last value, 9, and -2
        // to the first, 7.
        Assert.Equal(isFixed, MathfOrvel.TryClampIndex_GetValue([7, 8, 9], index, out var value));
        Assert.Equal(expected, value);
    }

    [Fact]
    public void Without_values_there_is_only_the_default()
    {
        Assert.True(MathfOrvel.TryClampIndex_GetValue([], 0, out int value) && value == 0);
        Assert.True(MathfOrvel.TryClampIndex_GetValue(null, 0, out value) && value == 0);
    }

    /// <summary>
    /// A value just below 3 counts as 3, while -0.5 goes down to -1 rather than towards zero.
    /// </summary>
    [Theory]
    [InlineData(2.9999995f, 3)]
    [InlineData(2.5f, 2)]
    [InlineData(-0.5f, -1)]
    public void Rounding_down_forgives_small_errors(float value, int floor) => Assert.Equal(floor, MathfOrvel.Floor(value));

    [Fact]
    public void A_place_is_kept_within_its_box() => Assert.Equal(new Vector3(3, 0, 2), new Vector3(5, -1, 2).Clamp(Vector3.Zero, new(3)));

    [Fact]
    public void A_time_halfway_is_exact_to_the_second()
    {
        var start = new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

        Assert.Equal(start.AddSeconds(30), MathfOrvel.Lerp(start, start.AddMinutes(1), 0.5f));
        Assert.Equal(start.AddMinutes(1), MathfOrvel.Lerp(start, start.AddMinutes(1), 2));
        Assert.Equal(0.5f, MathfOrvel.InverseLerp(start, start.AddMinutes(1), start.AddSeconds(30)));
    }
}
