namespace Orvel.Engine;

/// <summary>
/// All pages that can be drawn at once. Only the thread that draws lets go of them: the graphics device allows it to no other.
/// </summary>
internal static class LoadedPages
{
    /// <summary>Bytes that they may hold together with all their pixels, unless more are in use.</summary>
    private const long Limit = 112L << 20;

    private static readonly List<SpritePage> Pages = [];
    private static long _size;

    /// <summary>Bytes of pages that have gone since the system last had memory back.</summary>
    public static long Released { get; set; }

    /// <summary>Another one begins whenever the pages are read anew for a changed window.</summary>
    public static int Round { get; private set; }

    /// <summary>False when the round in which the reading of the page began is over.</summary>
    public static bool TryAdd(SpritePage page, int round)
    {
        lock (Pages)
        {
            if (round != Round)
                return false;
            Pages.Add(page);
            _size += page.Bytes;
            return true;
        }
    }

    /// <summary>
    /// Lets go of pages of which nothing lives any more, those first that nobody has asked for the longest time, until the
    /// others keep to the limit.
    /// </summary>
    /// <param name="since">What has been asked for since this frame stays.</param>
    public static void MakeRoom(long since, long? limit = null)
    {
        limit ??= (long)(Limit * SpritePage.WantedDetail * SpritePage.WantedDetail);
        foreach (var root in Scenes.Roots)
            KeepPagesOf(root);
        while (_size > limit && Oldest() is { } page && page.LastAsked < since)
            Release(page);
    }

    /// <summary>Lets go of a page whatever still names it; nothing happens to one that is not loaded.</summary>
    public static void Release(SpritePage page)
    {
        lock (Pages)
        {
            if (!Pages.Remove(page))
                return;
            _size -= page.Bytes;
        }
        page.Release();
        Released += page.Bytes;
    }

    /// <summary>For a window that shows more or less of their pixels than before.</summary>
    public static void Renew()
    {
        SpritePage[] pages;
        lock (Pages)
        {
            Round++;
            pages = [.. Pages];
            Pages.Clear();
            _size = 0;
        }
        foreach (var page in pages)
            page.Renew().Forget(page.Path);
    }

    /// <summary>For the end of the device that holds them.</summary>
    public static void Clear()
    {
        while (Oldest() is { } page)
            Release(page);
    }

    private static void KeepPagesOf(SceneObject at)
    {
        at.Prefab?.KeepPages();
        foreach (var component in at.ComponentSpan)
        {
            if (component is Image { Sprite: { } sprite })
                sprite.Page.Keep();
            else if (component is Figure { Skeleton: { } skeleton })
                foreach (var page in skeleton.Pages)
                    page.Keep();
        }
        foreach (var child in at.ChildSpan)
            KeepPagesOf(child);
    }

    private static SpritePage? Oldest()
    {
        lock (Pages)
            return Pages.MinBy(static x => x.LastAsked);
    }
}
