namespace Orvel.Engine;

/// <summary>What one track plays in one bar, and the line that it is written in.</summary>
internal readonly record struct ScoreBar(string Text, int Line)
{
    public static IEnumerable<ScoreBar> Split(string text, int line) =>
        text.Split('|', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(bar => new ScoreBar(bar, line));
}
