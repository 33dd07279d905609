/*
 * Keeps the values in a dictionary that answers all reads, and in a journal with one line per
 * change. On opening, the journal is replayed, a later line for a key replacing an earlier one;
 * then the file is rewritten with one line per key and opened for appending. Values are held as
 * text with a letter for their type, and parsed when asked for.
 */
using System.Globalization;
using System.Text;

namespace Orvel.Engine;

/// <summary>
/// Small typed values by key. Each write is appended to a journal at once, so that nothing is lost with the process;
/// reading another type than was written gives the default. A file with something in it that nobody can read is put aside as
/// "….damaged"; the rest stays.
/// </summary>
public sealed class Preferences : IDisposable
{
    /// <summary>
    /// These letters stand in files already written, so changing one makes old lines unreadable.
    /// </summary>
    private const char Whole = 'i', Number = 'f', Text = 's', Gone = '-';

    private readonly Dictionary<string, (char Kind, string Value)> _values = [];
    /// <summary>
    /// Applied to values, not to keys or kinds. Reveal must undo obscure, also for the empty text
    /// that a removal writes.
    /// </summary>
    private readonly Func<string, string> _obscure, _reveal;
    private readonly string _damaged;
    private readonly FileStream _journal;

    /// <summary>Opens the store in a file. With a pair of functions its values are not kept in the clear.</summary>
    public Preferences(string path, Func<string, string>? obscure = null, Func<string, string>? reveal = null)
    {
        _obscure = obscure ?? (static x => x);
        _reveal = reveal ?? (static x => x);
        _damaged = path + ".damaged";
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(System.IO.Path.GetFullPath(path))!);
        // Must come before the rewrite, which drops replaced, removed and unreadable lines; Read
        // has copied a damaged file by then.
        Read(path);
        SafeFile.Write(path, Encoding.UTF8.GetBytes(string.Concat(_values.Select(x => Line(x.Key, x.Value.Kind, x.Value.Value)))));
        // Without a buffer, a line is handed to the system at once and doesn't wait in the
        // process.
        _journal = new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
    }

    /// <summary>Something in the file could not be read once. It is kept as it was then.</summary>
    public bool IsDamaged => File.Exists(_damaged);

    /// <summary>
    /// A copy, so a caller may set or remove keys while going through it.
    /// </summary>
    public IReadOnlyCollection<string> Keys => [.. _values.Keys];

    public bool Has(string key) => _values.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) =>
        _values.TryGetValue(key, out var x) && x.Kind == Whole && int.TryParse(x.Value, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public float GetFloat(string key, float otherwise = 0) =>
        _values.TryGetValue(key, out var x) && x.Kind == Number && float.TryParse(x.Value, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public string GetText(string key, string otherwise = "") => _values.TryGetValue(key, out var x) && x.Kind == Text ? x.Value : otherwise;

    public void Set(string key, int value) => Set(key, Whole, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, Number, value.ToString("R", CultureInfo.InvariantCulture));

    public void Set(string key, string value) => Set(key, Text, value);

    public void Remove(string key)
    {
        // The dictionary alone would forget the removal at the next start, when the older line is
        // replayed.
        if (_values.Remove(key))
            Append(Line(key, Gone, ""));
    }

    /// <summary>Gives up what could not be read.</summary>
    public void ForgetDamage() => File.Delete(_damaged);

    public void Clear()
    {
        _values.Clear();
        _journal.SetLength(0);
    }

    public void Dispose() => _journal.Dispose();

    private void Set(string key, char kind, string value)
    {
        // Writing the same value again doesn't lengthen the journal. The same text of another
        // kind, such as 5 as a number and as text, is a change.
        if (_values.TryGetValue(key, out var old) && old == (kind, value))
            return;
        _values[key] = (kind, value);
        Append(Line(key, kind, value));
    }

    private void Append(string line) => _journal.Write(Encoding.UTF8.GetBytes(line));

    /// <summary>
    /// Escaping comes last, because obscured text may itself hold tabs or line breaks, which would
    /// split the line.
    /// </summary>
    private string Line(string key, char kind, string value) => $"{kind}\t{Escape(key)}\t{Escape(_obscure(value))}\n";

    private void Read(string path)
    {
        if (!File.Exists(path))
            return;
        var lines = File.ReadAllText(path).Split('\n');
        // Every finished line ends in a line break, so the last piece is empty unless a write was
        // cut short. Such a rest is not read, but counts as damage.
        var isWhole = lines[^1].Length == 0;
        foreach (var line in lines[..^1])
            isWhole &= Read(line.Split('\t'));
        // An earlier copy is kept; File.Copy would throw on it.
        if (!isWhole && !IsDamaged)
            File.Copy(path, _damaged);
    }

    private bool Read(string[] parts)
    {
        if (parts is not [[var kind], var name, var value])
            return false;
        var key = Unescape(name);
        // The old value goes first: if the newer line cannot be read, the key is missing instead
        // of falling back to an outdated value.
        _values.Remove(key);
        try
        {
            var plain = _reveal(Unescape(value));
            if (kind == Gone && plain == "")
                return true;
            // Also turns away unknown kinds, and a removal that carries a value.
            if (!IsValue(kind, plain))
                throw new FormatException($"'{kind}' does not fit it.");
            _values[key] = (kind, plain);
            return true;
        }
        catch (Exception error)
        {
            Log.Warning($"The preference '{key}' cannot be read: {error.Message}");
            return false;
        }
    }

    private static bool IsValue(char kind, string value) => kind switch
    {
        Whole => int.TryParse(value, CultureInfo.InvariantCulture, out _),
        Number => float.TryParse(value, CultureInfo.InvariantCulture, out _),
        _ => kind == Text,
    };

    /// <summary>
    /// Backslashes go first; otherwise those added for tabs and line breaks would be doubled too.
    /// </summary>
    private static string Escape(string x) => x.Replace("\\", "\\\\").Replace("\t", "\\t").Replace("\n", "\\n").Replace("\r", "\\r");

    private static string Unescape(string x)
    {
        if (!x.Contains('\\'))
            return x;
        var plain = new StringBuilder();
        // One pass from the left, since an escaped backslash followed by t must give these two
        // characters and not a tab. A single backslash at the end stays.
        for (var i = 0; i < x.Length; i++)
            plain.Append(x[i] != '\\' || i + 1 == x.Length ? x[i] : x[++i] switch { 't' => '\t', 'n' => '\n', 'r' => '\r', var c => c });
        return plain.ToString();
    }
}
