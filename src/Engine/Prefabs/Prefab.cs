namespace Orvel.Engine;

/// <summary>A stored scene object with all below it, written as a text file. It is read when it is first used, and made as often as wanted.</summary>
public sealed class Prefab
{
    private readonly string _file, _text;
    private List<SourceLine>? _lines;
    private SceneObject? _original;
    private HashSet<SpritePage>? _pages;
    private bool _isReadAhead;

    internal Prefab(string path, string file, string text)
    {
        Path = path;
        (_file, _text) = (file, text);
    }

    /// <summary>Its key in the <see cref="Resources"/>: folder and name, without extension.</summary>
    public string Path { get; }

    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>
    /// The object that all made ones are like. It never comes to life; read fields, children and sizes from it,
    /// or give one of its components to <see cref="Copies"/>.
    /// </summary>
    public SceneObject Original
    {
        get
        {
            if (_original == null)
                Read();
            return _original!;
        }
    }

    /// <summary>Its objects don't all exist yet.</summary>
    internal bool IsBeingRead { get; private set; }

    /// <summary>Makes the first screen of a run as quick as the others; the program calls this when it starts and waits for nothing.</summary>
    public static Task WarmUp() => Task.Run(PrefabWarmUp.Run);

    /// <summary>The prefab of this path, read at once where it is not known yet; screens that may wait use <see cref="Resources"/>.</summary>
    public static Prefab Load(string path) =>
        Resources.FindPrefab(path) ?? throw new ResourceException(path, ResourceFault.Missing, $"There is no prefab '{path}'.");

    /// <summary>Makes an object under a parent, or at the top level. It is called like the prefab, with "(Clone)".</summary>
    public SceneObject Make(SceneObject? parent = null)
    {
        var made = Original.Copy(parent);
        made.Prefab = this;
        return made;
    }

    /// <summary>Makes an object and answers its first component of a type.</summary>
    public T Make<T>(SceneObject? parent = null) where T : class =>
        Make(parent).Below<T>(withInactive: true) ?? throw new InvalidOperationException($"The prefab '{Path}' has no {typeof(T).Name}.");

    public override string ToString() => Path;

    /// <summary>Reads it, first what it consists of: only few files in a frame that the player watches.</summary>
    internal async Task ReadAhead()
    {
        if (_original != null || _isReadAhead)
            return;
        _isReadAhead = true;
        foreach (var part in Lines.SelectMany(PartsIn))
            await part.ReadAhead();
        await SpareTime.Ask();
        _ = Original;
    }

    /// <summary>Completes when all its sprites can be drawn.</summary>
    internal Task LoadPages() => Task.WhenAll(Pages.Select(static x => x.Load()));

    /// <summary>Something lives that was made from it.</summary>
    internal void KeepPages()
    {
        foreach (var page in Pages)
            page.Keep();
    }

    private HashSet<SpritePage> Pages => _pages ??= NamedPages.Of(Original);

    private List<SourceLine> Lines => _lines ??= SourceReader.Read(_file, _text);

    /// <summary>The prefabs whose originals a line asks for, and those below it.</summary>
    private static IEnumerable<Prefab> PartsIn(SourceLine line)
    {
        for (var i = 1; i < line.Tokens.Length; i++)
            if (line.Tokens[i - 1] is { Kind: TokenKind.Word, Text: "use" or "prefab" } && Resources.FindPrefab(line.Tokens[i].Text) is { } part)
                yield return part;
        foreach (var part in line.Below.SelectMany(PartsIn))
            yield return part;
    }

    private void Read()
    {
        var lines = Lines;
        _lines = null;
        if (lines.Count == 0)
            throw new NotationException(_file, 1, 1, "The file is empty. A prefab begins with 'prefab', 'world' or 'use'.");
        if (lines.Count > 1)
            throw lines[1].Fail(lines[1].First, "A prefab has one object at its top; indent what belongs to it.");
        IsBeingRead = true;
        try
        {
            PrefabBuilder.Build(Name, lines[0], made =>
            {
                _original = made;
                made.Leave();
                IsBeingRead = false;
            });
        }
        catch
        {
            (_original, IsBeingRead) = (null, false);
            throw;
        }
    }
}
