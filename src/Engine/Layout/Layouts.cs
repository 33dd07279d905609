namespace Orvel.Engine;

/// <summary>All layouts at work.</summary>
public static class Layouts
{
    /// <summary>Layouts in layouts pass a change on to each other; this many times is enough for any screen.</summary>
    private const int MostRounds = 8;

    private static readonly List<Layout> Live = [];

    /// <summary>Brings an object and all below it into their final places now, for code that reads them in the same step.</summary>
    public static void Update(SceneObject root)
    {
        var layouts = root.AllBelow<Layout>();
        for (var round = 0; round < MostRounds && Arrange(layouts, isAsked: round == 0); round++) { }
    }

    internal static void Update()
    {
        for (var round = 0; round < MostRounds && Arrange(Live, isAsked: false); round++) { }
    }

    internal static void Add(Layout layout) => Live.Add(layout);

    internal static void Remove(Layout layout) => Live.Remove(layout);

    internal static void Reset() => Live.Clear();

    /// <summary>From the last to the first: inner ones mostly come to life after outer ones, and outer ones need their sizes.</summary>
    private static bool Arrange(List<Layout> layouts, bool isAsked)
    {
        var hasChanged = false;
        for (var i = layouts.Count - 1; i >= 0; i--)
            if (layouts[i].IsAwake)
                hasChanged |= layouts[i].Arrange(isAsked);
        return hasChanged;
    }
}
