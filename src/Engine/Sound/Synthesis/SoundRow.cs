using System.Globalization;

namespace Orvel.Engine;

/// <summary>
/// A line of the texts that sound is written in: words with spaces between them, numbers with a point, settings such as
/// vol=-3. Two slashes begin a remark.
/// </summary>
internal sealed class SoundRow
{
    private readonly string[] _words;

    private SoundRow(string text, int number)
    {
        Text = text;
        Number = number;
        _words = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
    }

    /// <summary>The line without its remark.</summary>
    public string Text { get; }

    public int Number { get; }

    public int Count => _words.Length;

    public bool IsIndented => char.IsWhiteSpace(Text[0]);

    /// <summary>All behind the first word.</summary>
    public string Rest => Text.TrimStart()[_words[0].Length..].Trim();

    public string this[int index] => index < _words.Length ? _words[index] : throw new FormatException($"The line should have {index + 1} words or more.");

    public IEnumerable<string> From(int index) => _words.Skip(index);

    public float[] Numbers(int from) => ToNumbers(From(from));

    /// <summary>Hands on every line that holds anything. What is wrong with it is told with its place.</summary>
    /// <exception cref="NotationException">The text cannot be understood.</exception>
    public static void ReadAll(string file, string text, Action<SoundRow> read)
    {
        foreach (var (index, line) in text.Split('\n').Index())
        {
            var row = new SoundRow(line.Split("//")[0].TrimEnd(), index + 1);
            if (row.Count > 0)
                Guard(file, row.Number, () => read(row));
        }
    }

    public static void Guard(string file, int line, Action read)
    {
        try { read(); }
        catch (FormatException fault) { throw new NotationException(file, line, 1, fault.Message); }
    }

    public static (string Name, string Value) ToSetting(string word) =>
        word.Split('=') is [var name, var value] ? (name, value) : throw new FormatException($"'{word}' is not a setting such as vol=-3.");

    public static float ToNumber(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"'{text}' is not a number.");

    public static float[] ToNumbers(IEnumerable<string> texts) => [.. texts.Select(ToNumber)];

    /// <exception cref="FormatException">There is nothing of this name.</exception>
    public static T Find<T>(IReadOnlyDictionary<string, T> known, string name, string kind) =>
        known.TryGetValue(name, out var found) ? found : throw new FormatException($"No {kind} is called '{name}'.{Nearest.Advice(name, known.Keys)}");
}
