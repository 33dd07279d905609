/*
 * Makes things from archive texts on first demand and keeps them by path until Release or Clear.
 * The archive is asked for anew at each search, so a replaced one serves whatever is not yet made.
 */
namespace Orvel.Engine;

/// <summary>Things that are made from the texts of an archive, each once, until they are released.</summary>
internal sealed class TextStore<T>(Func<TextArchive> texts, string extension, Func<string, string, string, T> make) where T : class
{
    private readonly Dictionary<string, T> _made = [];

    /// <summary>All paths, without the extension.</summary>
    public IEnumerable<string> Names => texts().Keys.Where(x => x.EndsWith(extension, StringComparison.Ordinal)).Select(x => x[..^extension.Length]);

    public T? Find(string path)
    {
        if (_made.TryGetValue(path, out var known))
            return known;
        // The first spelling with a text wins. The thing is kept under that name and the asked
        // path, so both give one instance; a miss is not remembered.
        foreach (var name in Resources.Spellings(path))
            if (texts().Find(name + extension) is { } source)
                return _made[path] = _made.TryGetValue(name, out var made) ? made : _made[name] = make(name, source.File, source.Text);
        return null;
    }

    public void Release(string path)
    {
        // Several paths may lead to one thing, so all its keys must go, or Find would still answer
        // it.
        if (_made.TryGetValue(path, out var released))
            foreach (var name in _made.Where(x => x.Value == released).Select(static x => x.Key).ToList())
                _made.Remove(name);
    }

    public void Clear() => _made.Clear();
}
