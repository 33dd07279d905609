namespace Orvel.Engine;

/// <summary>The loaded scenes. One is active; loading another ends everything that is not kept across scenes.</summary>
public static class Scenes
{
    private static readonly List<SceneObject> Top = [];
    private static string? _wanted;
    private static Action? _whenLoaded;

    /// <summary>Name of the active scene; empty before the first.</summary>
    public static string Active { get; private set; } = "";

    /// <summary>Another scene is made at the end of this frame, which may take a while.</summary>
    public static bool IsChanging => _wanted != null;

    /// <summary>Makes the objects of a scene; set once, usually to the prefab of that name.</summary>
    public static Action<string> Maker { get; set; } = static name => throw new InvalidOperationException($"Nothing makes the scene '{name}'.");

    /// <summary>Loads ahead what a scene needs, off the main thread where it can.</summary>
    public static Func<string, Task> Preparer { get; set; } = static _ => Task.CompletedTask;

    public static event Action<string>? Unloaded;

    public static event Action<string>? ActiveChanged;

    public static event Action<string>? Loaded;

    /// <summary>The objects at the top level.</summary>
    public static ChildList Roots => new(Top);

    internal static List<SceneObject> RootList => Top;

    /// <summary>Changes the scene at the end of this frame; until then everything runs on. Of two loads in a frame the later counts.</summary>
    public static void Load(string name)
    {
        _wanted = name;
        _whenLoaded = null;
    }

    /// <summary>Changes the scene in a later frame, when it has been prepared, then calls back; the caller may be gone by then.</summary>
    public static void LoadInBackground(string name, Action? whenLoaded = null) =>
        PrepareAndLoad(name, whenLoaded).Forget($"loading the scene '{name}'");

    private static async Task PrepareAndLoad(string name, Action? whenLoaded)
    {
        try { await Preparer(name); }
        catch (Exception error) { Errors.Report($"preparing the scene '{name}'", error); }
        await Delay.NextFrame();
        _wanted = name;
        _whenLoaded = whenLoaded;
    }

    /// <summary>Adds the objects of another scene; the active one stays.</summary>
    public static void Add(string name)
    {
        var before = Active;
        Active = name;
        try { Maker(name); }
        finally { Active = before; }
        Loaded?.Invoke(name);
    }

    /// <summary>Ends the objects of an added scene.</summary>
    public static void Unload(string name)
    {
        foreach (var root in Top.ToArray())
            if (root.Scene == name)
                root.Destroy();
        SureEvents.EndScene(name);
        Unloaded?.Invoke(name);
    }

    /// <summary>The first active component of a type, in the order of the tree.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var root in Top)
            if (root.Below<T>() is { } found)
                return found;
        return null;
    }

    public static List<T> FindAll<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Top)
            found.AddRange(root.AllBelow<T>(withInactive));
        return found;
    }

    /// <summary>The first active object of this name anywhere; a path names its parents too.</summary>
    public static SceneObject? Find(string name)
    {
        foreach (var root in Top)
            if (FindActive(root, name) is { } found)
                return found;
        return null;
    }

    /// <summary>Ends all objects, those kept across scenes last, as at the end of the program.</summary>
    public static void EndAll()
    {
        Graveyard.BuryTogether([.. Top.Where(static x => x.Scene != "")]);
        Graveyard.BuryTogether([.. Top]);
    }

    /// <summary>The last phase of a frame: the old scene has ended in every part before the new one is made.</summary>
    internal static void Change()
    {
        if (_wanted == null)
            return;
        var (name, whenLoaded) = (_wanted, _whenLoaded);
        (_wanted, _whenLoaded) = (null, null);
        Change(name, whenLoaded);
    }

    private static void Change(string name, Action? whenLoaded)
    {
        var old = Active;
        Graveyard.BuryTogether([.. Top.Where(static x => x.Scene != "")]);
        SureEvents.EndScene(null);
        if (old != "")
            Errors.Guard(() => Unloaded?.Invoke(old));
        Active = name;
        Errors.Guard(() => ActiveChanged?.Invoke(name));
        Errors.Guard(() => Maker(name));
        Errors.Guard(() => Loaded?.Invoke(name));
        Errors.Guard(whenLoaded);
    }

    internal static void Reset()
    {
        foreach (var root in Top)
            root.Forget();
        Top.Clear();
        Active = "";
        (_wanted, _whenLoaded) = (null, null);
        (Unloaded, ActiveChanged, Loaded) = (null, null, null);
    }

    private static SceneObject? FindActive(SceneObject at, string name)
    {
        if (!at.IsOn)
            return null;
        if (at.Name == name)
            return at;
        var path = name.AsSpan();
        var length = at.Name.Length;
        if (path.StartsWith(at.Name) && path.Length > length && path[length] == '/' && at.Child(path[(length + 1)..]) is { IsActive: true } named)
            return named;
        foreach (var child in at.ChildSpan)
            if (FindActive(child, name) is { } found)
                return found;
        return null;
    }
}
