namespace Orvel.Engine;

/// <summary>A tonic and the seven steps above it.</summary>
internal sealed record MusicKey(int Tonic, int[] Steps)
{
    private static readonly Dictionary<string, int[]> Scales = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["phrygian"] = [0, 1, 3, 5, 7, 8, 10],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
    };

    public static MusicKey Parse(string text) => text.Split(' ') is [var tonic, var scale]
        ? new MusicKey(Pitch.ClassOf(tonic), SoundRow.Find(Scales, scale, "scale"))
        : throw new FormatException($"'{text}' is not a key such as 'D major'.");

    /// <summary>Semitones from the tonic to a step such as 3 or b7.</summary>
    public int Step(string text) => Steps[text.First(char.IsDigit) - '1'] + Pitch.Alteration(text);
}
