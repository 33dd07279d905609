namespace Orvel.Engine;

/// <summary>
/// A mistake in a file that a person has written: where it stands and what would have been right. Build tools turn the
/// message into a link to the line.
/// </summary>
public sealed class NotationException(string file, int line, int column, string advice) : Exception($"{file}({line},{column}): error : {advice}")
{
    public string File { get; } = file;

    public int Line { get; } = line;

    public int Column { get; } = column;

    /// <summary>The message without the place.</summary>
    public string Advice { get; } = advice;
}
