namespace Orvel.Engine;

/// <summary>Pitches are counted in semitones; 60 is the C in the middle, written C4.</summary>
internal static class Pitch
{
    public const int Middle = 60, Octave = 12;

    private const string NamesInOrder = "C D EF G A B";

    public static int Parse(string name)
    {
        var letters = name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        return letters.Length > 0 && letters.Length < name.Length
            ? ClassOf(letters) + Octave * (int.Parse(name[letters.Length..]) + 1)
            : throw new FormatException($"'{name}' is not a pitch such as F#4.");
    }

    /// <summary>Semitones above a C.</summary>
    public static int ClassOf(string letters)
    {
        var step = letters == "" || letters[0] == ' ' ? -1 : NamesInOrder.IndexOf(letters[0]);
        return step >= 0 ? step + Alteration(letters) : throw new FormatException($"'{letters}' is not the name of a note.");
    }

    /// <summary>How far the sharps (#) and flats (b) in a text move a note.</summary>
    public static int Alteration(string text) => text.Count(static sign => sign == '#') - text.Count(static sign => sign == 'b');

    /// <summary>The first pitch at or above a limit that sounds like the given one in some octave.</summary>
    public static int AtOrAbove(int limit, int pitch) => limit + ((pitch - limit) % Octave + Octave) % Octave;

    /// <summary>In Hz; 69 is the A of 440.</summary>
    public static float Frequency(float pitch) => 440 * float.Exp2((pitch - 69) / Octave);
}
