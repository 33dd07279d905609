using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Lays rectangles on as few pages as it simply can: in rows, the highest first.</summary>
public static class PageLayout
{
    private const int PageSize = 2048;

    /// <summary>Larger pictures get a page of their own, so that nobody loads them for the sake of a small neighbour.</summary>
    private const int OwnPageArea = 500 * 1000;

    /// <summary>An empty pixel between neighbours keeps them apart when they are drawn between pixels.</summary>
    private const int Gap = 1;

    public static IEnumerable<Page<T>> Arrange<T>(IEnumerable<T> items, Func<T, SKSizeI> size)
    {
        var large = items.ToLookup(item => size(item).Width * size(item).Height >= OwnPageArea || size(item).Width > PageSize || size(item).Height > PageSize);
        foreach (var item in large[true])
            yield return new Page<T>([(item, default)]);

        var places = new List<(T, SKPointI)>();
        var (x, y, rowHeight) = (0, 0, 0);
        foreach (var item in large[false].OrderByDescending(item => size(item).Height))
        {
            var (width, height) = (size(item).Width, size(item).Height);
            if (x + width > PageSize)
                (x, y, rowHeight) = (0, y + rowHeight + Gap, 0);
            if (y + height > PageSize)
            {
                yield return new Page<T>(places);
                (places, x, y, rowHeight) = ([], 0, 0, 0);
            }
            places.Add((item, new SKPointI(x, y)));
            x += width + Gap;
            rowHeight = Math.Max(rowHeight, height);
        }
        if (places.Count > 0)
            yield return new Page<T>(places);
    }

    public sealed record Page<T>(IReadOnlyList<(T Item, SKPointI Place)> Items);
}
