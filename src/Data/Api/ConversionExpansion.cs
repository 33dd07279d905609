namespace Orvel.Game;

public static class ConversionExpansion
{
    /// <summary>Adds up the records of the same item; each stands where its item first occurred.</summary>
    public static Conversion_ForItem[] DistinctItem(this IEnumerable<Conversion_ForItem> conversions) =>
        [.. conversions.GroupBy(conversion => conversion).Select(same => same.Aggregate((sum, next) => sum + next))];
}
