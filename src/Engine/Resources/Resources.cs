namespace Orvel.Engine;

/// <summary>
/// The one store of everything that is shipped: prefabs, clips, sprites, atlases, data, by path and type. Asked for a
/// type of component, it answers the first one of the prefab's original. An answer never comes inside the call nor in its
/// frame, even from memory.
/// </summary>
public static partial class Resources
{
    private static readonly TextStore<Prefab> Prefabs = new(static () => Texts, ".prefab", static (path, file, text) => new Prefab(path, file, text));
    private static readonly TextStore<Clip> Clips = new(static () => Texts, ".clip", ClipReader.Read);
    private static readonly TextStore<object> Data = new(static () => Texts, ".data", DataReader.Read);
    private static readonly TextStore<Skeleton> Skeletons = new(static () => SkeletonTexts, ".skeleton", SkeletonReader.Read);
    private static readonly TextStore<Clip> Motions = new(static () => SkeletonTexts, ".motion", ClipReader.ReadMotion);
    private static readonly TextStore<StoryChapter> Chapters =
        new(static () => StoryTexts, StoryChapter.Extension, static (path, _, text) => StoryChapter.Read(path, text));
    private static readonly Dictionary<Type, ResourceKind> Kinds = [];

    static Resources()
    {
        Add(Prefabs.Find, () => Prefabs.Names, static x => x.LoadPages());
        Add(FindClip, static () => Clips.Names);
        Add(Chapters.Find, static () => Chapters.Names);
        Add(Skeletons.Find, static () => Skeletons.Names, static x => x.LoadPages());
        Add(static path => Sprites.Find(path) ?? Sprites.FindPicture(path), static () => Sprites.Sprites.Select(static x => x.Name), static x => x.Page.Load());
        Add(static path => Sprites.FindAtlas(path), static () => Sprites.Atlases.Select(static x => x.Name), static x => x.Load());
    }

    /// <summary>Lets the store answer things of a further type.</summary>
    public static void Add<T>(Func<string, T?> find, Func<IEnumerable<string>> names, Func<T, Task>? prepare = null) where T : class =>
        Kinds[typeof(T)] = new ResourceKind(find, names, prepare == null ? null : x => prepare((T)x));

    /// <summary>Calls exactly one of the two, in the first phase of a later frame.</summary>
    public static void Load<T>(string path, Action<T> loaded, Action<ResourceException> failed) where T : class =>
        MainThread.Post(() => Answer(path, loaded, failed).Forget(path));

    /// <summary>The same as a task; it fails with a <see cref="ResourceException"/>.</summary>
    public static Task<T> Load<T>(string path) where T : class
    {
        var source = new TaskCompletionSource<T>();
        Load<T>(path, source.SetResult, source.SetException);
        return source.Task;
    }

    /// <summary>Forgets a resource; what is still shown stays.</summary>
    public static void Release(string path)
    {
        Prefabs.Release(path);
        Clips.Release(path);
        Data.Release(path);
        Skeletons.Release(path);
    }

    /// <summary>Forgets all that nothing shows any more.</summary>
    public static void ReleaseUnused()
    {
        Prefabs.Clear();
        Data.Clear();
        Clips.Clear();
        Skeletons.Clear();
        Motions.Clear();
        Chapters.Clear();
        ColorNames.Forget();
        ClipSchedules.Forget();
    }

    /// <summary>
    /// Lets go of pictures of which nothing lives any more, where they take much memory. To be called while the screen is
    /// covered; what has been loaded since that frame stays.
    /// </summary>
    public static void ReleaseUnseen(long since) => LoadedPages.MakeRoom(since);

    /// <summary>Lets go of a large picture in the middle of a scene, though a living prefab names it. Whoever shows it again loads it first.</summary>
    public static void Release(Sprite sprite)
    {
        for (var page = sprite.Page; page != null; page = page.KnownHalf)
            LoadedPages.Release(page);
    }

    /// <summary>Reads every prefab, clip, data record, skeleton and motion; answers what is wrong, each with its file and line.</summary>
    public static IReadOnlyList<string> FindFaults() => [.. FindFaults(Texts), .. FindFaults(SkeletonTexts)];

    internal static IReadOnlyCollection<string> FindFaults(TextArchive texts)
    {
        var faults = new HashSet<string>();
        foreach (var key in texts.Keys)
        {
            try
            {
                object? read = Path.GetExtension(key) switch
                {
                    ".prefab" => Prefabs.Find(key)!.Original,
                    ".data" when key != ColorNames.File => Data.Find(key),
                    ".clip" => Clips.Find(key)!.Events,
                    ".skeleton" => Skeletons.Find(key),
                    ".motion" => Motions.Find(key)!.Events,
                    _ when key == ClipSchedules.File => ClipSchedules.AllEvents,
                    _ => null,
                };
                if (read is IEnumerable<ClipEvent> events)
                    faults.UnionWith(events.Select(EventCaller.FaultOf).OfType<string>().Select(fault => $"{texts.Find(key)!.Value.File} : error : {fault}"));
            }
            catch (NotationException fault) { faults.Add(fault.Message); }
        }
        return faults;
    }

    /// <summary>The folders and names of all motions.</summary>
    internal static IEnumerable<string> MotionNames => Motions.Names;

    internal static Skeleton? FindSkeleton(string path) => Skeletons.Find(path);

    internal static Clip? FindMotion(string path) => Motions.Find(path);

    public static Prefab? FindPrefab(string path) => Prefabs.Find(path);

    /// <summary>A clip by name; one that has only a schedule plays that and shows nothing.</summary>
    internal static Clip? FindClip(string name) =>
        Clips.Find(name) ?? (ClipSchedules.Find(name) is { } schedule ? new Clip { Name = name, Length = schedule.Length } : null);

    internal static bool CanFind(Type type) => Kinds.ContainsKey(type) || type.IsClass && Records.IsRecord(type);

    internal static object? Find(Type type, string path)
    {
        if (type != typeof(Prefab) && IsPartOfPrefab(type))
            return Prefabs.Find(path) is { } prefab ? References.PartBelow(prefab.Original, type) : null;
        var found = Kinds.TryGetValue(type, out var kind) ? kind.Find(path) : Data.Find(path);
        return type.IsInstanceOfType(found) ? found : null;
    }

    internal static IEnumerable<string> Names(Type type) => Kinds.TryGetValue(type, out var kind)
        ? kind.Names()
        : Data.Names.Where(name => name + ".data" != ColorNames.File && Find(type, name) != null);

    private static bool IsPartOfPrefab(Type type) => type == typeof(Prefab) || type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component));

    private static async Task Answer<T>(string path, Action<T> loaded, Action<ResourceException> failed) where T : class
    {
        T found;
        Task preparing;
        var asked = Clock.Frame;
        try
        {
            if (IsPartOfPrefab(typeof(T)) && Prefabs.Find(path) is { } prefab)
                await prefab.ReadAhead();
            if (Clock.Frame > asked)
            {
                Load(path, loaded, failed);
                return;
            }
            found = Get<T>(path);
            preparing = Preparation(path, found);
        }
        catch (Exception error)
        {
            failed(error as ResourceException ?? Broken(path, error));
            return;
        }
        if (preparing.IsCompletedSuccessfully)
        {
            loaded(found);
            return;
        }
        using (OutsideWork.Begin())
            await preparing.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        if (preparing.Exception is { } cause)
            MainThread.Post(() => failed(Broken(path, cause.InnerException!)));
        else
            MainThread.Post(() => loaded(found));
    }

    private static ResourceException Broken(string path, Exception cause)
    {
        Errors.Report(path, cause);
        return new ResourceException(path, ResourceFault.Broken, $"'{path}' cannot be read: {cause.Message}", cause);
    }

    private static T Get<T>(string path) where T : class =>
        Find(typeof(T), path) as T ?? throw (Prefabs.Find(path) != null
            ? new ResourceException(path, ResourceFault.WrongType, $"'{path}' has no {typeof(T).Name}.")
            : new ResourceException(path, ResourceFault.Missing, $"There is no {typeof(T).Name} '{path}'."));

    private static Task Preparation(string path, object found) =>
        found is SceneObject or Component ? Prefabs.Find(path)!.LoadPages()
        : Kinds.TryGetValue(found.GetType(), out var kind) && kind.Prepare != null ? kind.Prepare(found) : Task.CompletedTask;
}
