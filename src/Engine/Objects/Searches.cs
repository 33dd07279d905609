namespace Orvel.Engine;

/// <summary>Finding components and objects from an object outwards. Names may be paths: "Panel/Button".</summary>
public static class Searches
{
    /// <summary>The first component of this type on the object itself.</summary>
    public static T? Get<T>(this SceneObject x) where T : class
    {
        foreach (var component in x.ComponentSpan)
            if (component is T found)
                return found;
        return null;
    }

    public static T? Get<T>(this Component x) where T : class => x.Object.Get<T>();

    /// <summary>The first one on the object or above it.</summary>
    public static T? Above<T>(this SceneObject x) where T : class
    {
        for (var at = x; at != null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    public static T? Above<T>(this Component x) where T : class => x.Object.Above<T>();

    /// <summary>The first one on the object or below it, depth first.</summary>
    public static T? Below<T>(this SceneObject x, bool withInactive = false) where T : class
    {
        if (!withInactive && !x.IsOn)
            return null;
        if (x.Get<T>() is { } own)
            return own;
        foreach (var child in x.ChildSpan)
            if (child.Below<T>(withInactive) is { } found)
                return found;
        return null;
    }

    public static T? Below<T>(this Component x, bool withInactive = false) where T : class => x.Object.Below<T>(withInactive);

    /// <summary>All on the object and below it, depth first.</summary>
    public static List<T> AllBelow<T>(this SceneObject x, bool withInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(x, withInactive, found);
        return found;
    }

    public static List<T> AllBelow<T>(this Component x, bool withInactive = false) where T : class => x.Object.AllBelow<T>(withInactive);

    /// <summary>Whether the object is the other one or hangs somewhere below it.</summary>
    public static bool IsWithin(this SceneObject x, SceneObject other)
    {
        for (var at = x; at != null; at = at.Parent)
            if (at == other)
                return true;
        return false;
    }

    /// <summary>A direct child by name, or a descendant by its path; inactive ones included.</summary>
    public static SceneObject? Child(this SceneObject x, ReadOnlySpan<char> path)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in x.ChildSpan)
        {
            if (!name.SequenceEqual(child.Name))
                continue;
            var found = slash < 0 ? child : child.Child(path[(slash + 1)..]);
            if (found != null)
                return found;
        }
        return null;
    }

    /// <summary>The first object of this name anywhere below, depth first; inactive ones included.</summary>
    public static SceneObject? Descendant(this SceneObject x, string name)
    {
        foreach (var child in x.ChildSpan)
        {
            if (child.Name == name)
                return child;
            if (child.Descendant(name) is { } found)
                return found;
        }
        return null;
    }

    private static void Collect<T>(SceneObject x, bool withInactive, List<T> found) where T : class
    {
        if (!withInactive && !x.IsOn)
            return;
        foreach (var component in x.ComponentSpan)
            if (component is T match)
                found.Add(match);
        foreach (var child in x.ChildSpan)
            Collect(child, withInactive, found);
    }
}
