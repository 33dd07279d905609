namespace Orvel.Engine;

/// <summary>
/// Reads keys as clips and curves write them: the time with a colon, one or more values, and how they are reached; without
/// a word for that, softly out of the old value and into the new one.
/// </summary>
internal static class KeyReader
{
    /// <summary>Reads keys to the end of the line or to a closing bracket: a curve for each of the values.</summary>
    public static Curve[] Read(Cursor words, int mostValues = 4, float unit = 1)
    {
        var keys = new List<(float Time, float[] Values, Ease Ease)>();
        while (words.Is(TokenKind.Label))
        {
            var at = words.Next();
            if (at.Number == 0 && at.Text.Trim('0', '.') != "")
                throw words.Line.Fail(at, $"Before the colon should stand a time, not {at}.");
            if (keys.Count > 0 && at.Number * unit < keys[^1].Time)
                throw words.Line.Fail(at, "The keys should stand in the order of their times.");
            keys.Add((at.Number * unit, ReadValues(words, mostValues), ReadEase(words)));
        }
        if (keys.Count == 0)
            throw words.Fail($"Here should stand keys such as '0: 1  5: 0 out-quad', not {words.Peek}.");
        var count = keys.Max(static x => x.Values.Length);
        return [.. Enumerable.Range(0, count).Select(i =>
            new Curve([.. keys.Select(x => new Curve.Key(x.Time, x.Values[Math.Min(i, x.Values.Length - 1)], x.Ease))]))];
    }

    private static float[] ReadValues(Cursor words, int most)
    {
        if (words.Is(TokenKind.Color))
        {
            var color = Color.Parse(words.Next().Text);
            return [color.R, color.G, color.B, color.A];
        }
        if (words.IsWord("yes") || words.IsWord("no"))
            return [words.Next().Text == "yes" ? 1 : 0];
        var values = new List<float> { words.Number("the value at this time") };
        while (words.Is(TokenKind.Number) && values.Count < most)
            values.Add(words.Next().Number);
        return [.. values];
    }

    private static Ease ReadEase(Cursor words)
    {
        if (!words.Is(TokenKind.Word))
            return Ease.InOutSine;
        var name = words.Next();
        return Ease.Named(name.Text) ?? throw words.Line.Fail(name, $"There is no way '{name.Text}' to reach a value.{Nearest.Advice(name.Text, Ease.Names)}");
    }
}
