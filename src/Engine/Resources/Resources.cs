namespace Orvel.Engine;

/// <summary>
/// The one store of everything that is shipped: prefabs, clips, sprites, pictures, atlases, by path and type. Asked for a
/// type of component, it answers the first one of the prefab's original. An answer never comes inside the call nor in its
/// frame, even from memory.
/// </summary>
public static class Resources
{
    /// <summary>Calls exactly one of the two, in the first phase of a later frame.</summary>
    public static void Load<T>(string path, Action<T> loaded, Action<ResourceException> failed) where T : class => throw new NotImplementedException();

    /// <summary>The same as a task; it fails with a <see cref="ResourceException"/>.</summary>
    public static Task<T> Load<T>(string path) where T : class
    {
        var source = new TaskCompletionSource<T>();
        Load<T>(path, source.SetResult, source.SetException);
        return source.Task;
    }

    /// <summary>Whether something lies under this path.</summary>
    public static bool Has(string path) => throw new NotImplementedException();

    /// <summary>Forgets a resource; what is still shown stays.</summary>
    public static void Release(string path) => throw new NotImplementedException();

    /// <summary>Forgets all that nothing shows any more.</summary>
    public static void ReleaseUnused() => throw new NotImplementedException();
}
