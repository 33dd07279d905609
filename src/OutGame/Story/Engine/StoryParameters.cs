using System.Globalization;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The named values of a story. Commands read and change them.</summary>
public sealed class StoryParameters(IEnumerable<StoryParameter> settings)
{
    private readonly Dictionary<string, StoryParameter> _values = settings.ToDictionary(static x => x.Label);

    /// <summary>"Int", "Float", "Bool" or "String"; none for a parameter that there isn't.</summary>
    public string? TypeOf(string label) => _values.GetValueOrDefault(label)?.Type;

    /// <summary>Empty where there is no such text.</summary>
    public string Text(string label) => _values.GetValueOrDefault(label) is { Type: "String" } found ? found.Value : "";

    /// <summary>0 where there is no such number.</summary>
    public int Number(string label) =>
        _values.GetValueOrDefault(label) is { Type: "Int" } found && int.TryParse(found.Value, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>The value as it is written, whatever its type.</summary>
    public string Value(string label) => _values.GetValueOrDefault(label)?.Value ?? "";

    /// <summary>False where there is no such parameter.</summary>
    public bool Set(string label, string value)
    {
        if (!_values.TryGetValue(label, out var found))
            return false;
        _values[label] = found with { Value = value };
        return true;
    }

    /// <summary>Whether a condition like "gender=2" is met; none always is.</summary>
    public bool Meet(string? condition) => condition?.Split('=') is not [var label, var value] || Value(label) == value;

    /// <summary>Puts the values of texts into a text: "&lt;param=player_name&gt;".</summary>
    public string Fill(string text)
    {
        const string Mark = "<param=";
        for (var start = text.IndexOf(Mark, StringComparison.Ordinal); start >= 0; start = text.IndexOf(Mark, StringComparison.Ordinal))
        {
            var end = text.IndexOf('>', start);
            if (end < 0)
                return text;
            text = text[..start] + Value(text[(start + Mark.Length)..end]) + text[(end + 1)..];
        }
        return text;
    }
}
