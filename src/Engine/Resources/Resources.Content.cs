namespace Orvel.Engine;

/// <summary>Where the content lies that the store answers from, and how its files call what code asks for.</summary>
public static partial class Resources
{
    private static TextArchive? _texts, _skeletonTexts, _storyTexts;
    private static SpriteStore? _sprites;
    private static string[] _roots = [];
    private static string _variant = "";
    private static IReadOnlyList<string> _overlays = [];

    /// <summary>
    /// Folders with other content than the shipped one, the first ones first: a file that lies there takes the place of the
    /// shipped one. What is shown already stays.
    /// </summary>
    public static IReadOnlyList<string> Overlays
    {
        get => _overlays;
        set
        {
            _overlays = value;
            (_texts, _skeletonTexts, _storyTexts, _sprites) = (null, null, null, null);
            ReleaseUnused();
        }
    }

    /// <summary>Brings a file of the content that this machine lacks into one of the <see cref="Overlays"/>. Called beside the frame loop.</summary>
    public static Func<string, Task>? Bring { get; set; }

    /// <summary>
    /// An ending of names: whatever is shipped with it takes the place of what is called the same without it. What is shown already
    /// stays.
    /// </summary>
    public static string Variant
    {
        get => _variant;
        set
        {
            if (_variant == value)
                return;
            _variant = value;
            ReleaseUnused();
        }
    }

    /// <summary>The texts of prefabs, clips and data: those of the shipped content, unless others are put here.</summary>
    public static TextArchive Texts
    {
        get => _texts ??= TextArchive.Open(PathOf($"texts/{TextArchive.FileName}"));
        set
        {
            _texts = value;
            ReleaseUnused();
        }
    }

    /// <summary>The texts of skeletons and their motions: those of the shipped content, unless others are put here.</summary>
    public static TextArchive SkeletonTexts
    {
        get => _skeletonTexts ??= TextArchive.Open(PathOf($"skeletons/{TextArchive.FileName}"));
        set
        {
            _skeletonTexts = value;
            Skeletons.Clear();
            Motions.Clear();
        }
    }

    /// <summary>The chapters of the shipped stories, unless others are put here.</summary>
    public static TextArchive StoryTexts
    {
        get => _storyTexts ??= TextArchive.Open(PathOf($"stories/{TextArchive.FileName}"));
        set
        {
            _storyTexts = value;
            Chapters.Clear();
        }
    }

    /// <summary>The sprites of the shipped content, unless others are put here.</summary>
    public static SpriteStore Sprites
    {
        get => _sprites ??= SpriteStore.Open("art", PathOf, Find);
        set => _sprites = value;
    }

    /// <summary>Where a file of the content lies, named by its path below the content's folder.</summary>
    public static string PathOf(string file) =>
        _overlays.Select(overlay => Path.Combine(overlay, file)).FirstOrDefault(File.Exists) ?? Path.Combine(Folders.Content, file);

    /// <summary>Beginnings of paths that the game's code writes and the files leave out; the longest ones first.</summary>
    public static void LeaveOut(params string[] roots) => _roots = roots;

    /// <summary>The ways in which the files may call what code asks for by this path.</summary>
    internal static IEnumerable<string> Spellings(string path)
    {
        var dot = path.LastIndexOf('.');
        if (dot > path.LastIndexOf('/'))
            path = path[..dot];
        if (_variant != "")
            yield return path + _variant;
        yield return path;
        foreach (var root in _roots)
        {
            if (!path.StartsWith(root, StringComparison.Ordinal))
                continue;
            path = path[root.Length..];
            yield return path;
        }
    }

    private static async Task<string> Find(string file)
    {
        var path = PathOf(file);
        if (Bring == null || File.Exists(path))
            return path;
        await Bring(file);
        return PathOf(file);
    }
}
