/*
 * Keeps seven values in named fields, one for each DayOfWeek, whose numbers run from 0 for Sunday
 * to 6 for Saturday. The indexer goes through Slot, which picks the field and throws for other
 * numbers. The enumerator reads through the indexer in that order, and GetCast and ToString are
 * built on the enumerator.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Orvel.OutGame;

/// <summary>A value for each day of the week.</summary>
public record struct WeekModel<T> : IEnumKeyModel<DayOfWeek, T>
{
    public T Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday;

    public T this[DayOfWeek week]
    {
        readonly get
        {
            // Slot is not readonly, so reading works on a copy, while the setter writes the field
            // itself.
            var copy = this;
            return copy.Slot(week);
        }
        set => Slot(week) = value;
    }

    public readonly WeekModel<TResult> GetCast<TResult>(Func<T, TResult> castFunc)
    {
        var result = new WeekModel<TResult>();
        foreach (var (day, value) in this)
            result[day] = castFunc(value);
        return result;
    }

    public readonly IEnumerator<(DayOfWeek, T)> GetEnumerator()
    {
        // The iterator holds a copy of the struct, so changes made to the model during a loop do
        // not show in it.
        for (var day = DayOfWeek.Sunday; day <= DayOfWeek.Saturday; day++)
            yield return (day, this[day]);
    }

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>A line for each day, the values below each other.</summary>
    public override readonly string ToString() => string.Concat(this.Select(x => $"{x.Item1,-10}: {{{x.Item2}}}\n"));

    [UnscopedRef]
    private ref T Slot(DayOfWeek week)
    {
        switch (week)
        {
            case DayOfWeek.Sunday: return ref Sunday;
            case DayOfWeek.Monday: return ref Monday;
            case DayOfWeek.Tuesday: return ref Tuesday;
            case DayOfWeek.Wednesday: return ref Wednesday;
            case DayOfWeek.Thursday: return ref Thursday;
            case DayOfWeek.Friday: return ref Friday;
            case DayOfWeek.Saturday: return ref Saturday;
            default: throw new ArgumentOutOfRangeException(nameof(week));
        }
    }
}
