namespace Orvel.Engine;

internal static class Trees
{
    /// <summary>The object itself and all below it, parents first.</summary>
    public static IEnumerable<SceneObject> WithAllBelow(this SceneObject x)
    {
        yield return x;
        foreach (var child in x.Children)
            foreach (var below in child.WithAllBelow())
                yield return below;
    }

    /// <summary>The first object below that a path of names leads to, wherever the path begins.</summary>
    public static SceneObject? Somewhere(this SceneObject x, string path)
    {
        foreach (var child in x.Children)
            if ((child.Child(path) ?? child.Somewhere(path)) is { } found)
                return found;
        return null;
    }
}
