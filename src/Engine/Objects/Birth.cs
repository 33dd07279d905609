namespace Orvel.Engine;

/// <summary>
/// Brings components to life and to rest. Objects made between <see cref="Open"/> and <see cref="Close"/> get their fields
/// first; then all their created callbacks run from the top down, after them the enabled ones.
/// </summary>
internal static class Birth
{
    private static readonly Stack<List<Component>> Spare = new();
    private static int _open;

    public static bool IsOpen => _open > 0;

    public static void Open() => _open++;

    public static void Close(SceneObject root)
    {
        _open--;
        if (_open > 0)
            return;
        EnterWorld(root);
        Refresh(root);
        root.Parent?.TellChildrenChanged();
    }

    /// <summary>After a failure while fields were being set: nothing of the object comes to life.</summary>
    public static void Abandon(SceneObject? root)
    {
        _open--;
        root?.Destroy();
    }

    /// <summary>Runs whatever callbacks the present switches of an object and all below it call for.</summary>
    public static void Refresh(SceneObject root)
    {
        var components = Spare.Count > 0 ? Spare.Pop() : [];
        Collect(root, components);
        Refresh(components);
        components.Clear();
        Spare.Push(components);
    }

    public static void Refresh(Component component)
    {
        var components = Spare.Count > 0 ? Spare.Pop() : [];
        components.Add(component);
        Refresh(components);
        components.Clear();
        Spare.Push(components);
    }

    private static void Refresh(List<Component> components)
    {
        Create(components);
        foreach (var component in components)
        {
            var lives = component is { IsCreated: true, IsActive: true };
            if (lives == component.IsAwake)
                continue;
            component.IsAwake = lives;
            if (!lives)
            {
                component.TellDisabled();
                continue;
            }
            component.TellEnabled();
            if (!component.HasStarted)
                Callbacks.AwaitFirstFrame(component);
        }
    }

    /// <summary>A created callback may switch its object off; the others still run.</summary>
    private static void Create(List<Component> components)
    {
        var created = Spare.Count > 0 ? Spare.Pop() : [];
        foreach (var component in components)
            if (!component.IsCreated && !component.IsEnding && component.Object.IsActive)
                created.Add(component);
        foreach (var component in created)
        {
            if (component.IsCreated)
                continue;
            component.IsCreated = true;
            component.TellCreated();
        }
        created.Clear();
        Spare.Push(created);
    }

    private static void EnterWorld(SceneObject root)
    {
        root.IsInWorld = true;
        foreach (var child in root.ChildSpan)
            EnterWorld(child);
    }

    private static void Collect(SceneObject root, List<Component> into)
    {
        foreach (var component in root.ComponentSpan)
            into.Add(component);
        foreach (var child in root.ChildSpan)
            Collect(child, into);
    }
}
