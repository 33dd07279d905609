using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Lays rectangles on as few pages as it simply can: the highest first, each as far up as it goes.</summary>
public static class PageLayout
{
    private const int PageWidth = 2048;

    /// <summary>Pages are loaded side by side, so several flat ones are there sooner than a square one.</summary>
    private const int PageHeight = 1024;

    /// <summary>Larger pictures get a page of their own, so that nobody loads them for the sake of a small neighbour.</summary>
    private const int OwnPageArea = 500 * 1000;

    /// <summary>Keeps neighbours apart when they are drawn between pixels or much smaller. Places are multiples of it.</summary>
    private const int Gap = 8;

    public static IEnumerable<Page<T>> Arrange<T>(IEnumerable<T> items, Func<T, SKSizeI> size)
    {
        var large = items.ToLookup(item => size(item).Width * size(item).Height >= OwnPageArea || size(item).Width > PageWidth || size(item).Height > PageHeight);
        foreach (var item in large[true])
            yield return new Page<T>([(item, default)]);

        var page = new Page<T>([]);
        var filled = new int[PageWidth / Gap];
        foreach (var item in large[false].OrderByDescending(item => size(item).Height))
        {
            var columns = Math.Min(filled.Length, size(item).Width / Gap + 1);
            var (column, y) = Highest(filled, columns);
            if (y + size(item).Height > PageHeight)
            {
                yield return page;
                (page, filled, column, y) = (new Page<T>([]), new int[filled.Length], 0, 0);
            }
            page.Items.Add((item, new SKPointI(column * Gap, y)));
            filled.AsSpan(column, columns).Fill(y + size(item).Height + Gap);
        }
        if (page.Items.Count > 0)
            yield return page;
    }

    /// <summary>Where so many columns next to each other are filled least.</summary>
    private static (int Column, int Y) Highest(int[] filled, int columns)
    {
        var best = (Column: 0, Y: int.MaxValue);
        for (var column = 0; column + columns <= filled.Length; column++)
        {
            var y = 0;
            foreach (var end in filled.AsSpan(column, columns))
                y = Math.Max(y, end);
            if (y < best.Y)
                best = (column, y);
        }
        return best;
    }

    public sealed record Page<T>(List<(T Item, SKPointI Place)> Items);
}
