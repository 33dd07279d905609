using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Orvel.Engine;

/// <summary>One line of a script: a verb and its words. Quotes hold words together, and tell a text from a number.</summary>
internal sealed partial class ScriptStep
{
    private readonly string _line;
    private readonly List<(string Text, bool IsQuoted)> _words = [];

    public ScriptStep(int number, string line)
    {
        Number = number;
        _line = line.Trim();
        foreach (Match word in Words().Matches(_line))
            _words.Add(word.Groups["quoted"] is { Success: true } quoted ? (quoted.Value, true) : (word.Value, false));
    }

    public int Number { get; }

    public string Verb => _words[0].Text;

    public bool HasPointOnly => _words.Count == 3 && TryNumber(1, out _) && TryNumber(2, out _);

    /// <summary>All words behind the verb.</summary>
    public string Text => Joined(_words.Count);

    public IReadOnlyList<string> WordsFrom(int start) => [.. _words.Skip(start).Select(static x => x.Text)];

    /// <summary>A name, which may hold spaces, and the number that may stand behind it.</summary>
    public (string Name, float Seconds) NameAndSeconds(float otherwise) =>
        _words.Count > 2 && TryNumber(_words.Count - 1, out var seconds) ? (Joined(_words.Count - 1), seconds) : (Text, otherwise);

    /// <summary>A point of the picture, measured like its pixels: from the upper left corner down.</summary>
    public Vector2 PointAt(int word) => new(NumberAt(word), Screen.Height - NumberAt(word + 1));

    public float NumberAt(int word, float? otherwise = null) =>
        TryNumber(word, out var number) ? number
        : word >= _words.Count && otherwise is { } usual ? usual
        : throw Fail($"a number is wanted as word {word + 1}");

    public ScriptException Fail(string why) => new($"line {Number}, '{_line}': {why}");

    private string Joined(int end) =>
        end > 1 ? string.Join(' ', _words.Take(end).Skip(1).Select(static x => x.Text)) : throw Fail("something is wanted behind the verb");

    private bool TryNumber(int word, out float number)
    {
        number = 0;
        return word < _words.Count && !_words[word].IsQuoted
            && float.TryParse(_words[word].Text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);
    }

    [GeneratedRegex("\"(?<quoted>[^\"]*)\"|\\S+")]
    private static partial Regex Words();
}
