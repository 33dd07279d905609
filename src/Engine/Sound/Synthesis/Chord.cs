/*
 * Turns a chord's text into pitches counted in semitones, on the same scale as the key's tonic.
 * Parse splits the text by the pattern, finds the root in the key and lays the intervals of the
 * chord's kind on it. From then moves those notes to where they are to sound. A ii7 with its root
 * at 2 has the notes 2, 5, 9 and 12, and its fifth is 9.
 */
using System.Text.RegularExpressions;

namespace Orvel.Engine;

/// <summary>A chord by its numeral, such as ii7 or V/7: the notes above its root, and the note in the bass.</summary>
internal sealed partial record Chord(int Root, int Fifth, int Bass, int[] Notes)
{
    private static readonly string[] Numerals = ["I", "II", "III", "IV", "V", "VI", "VII"];

    public static Chord Parse(string text, MusicKey key)
    {
        var match = Form().Match(text);
        if (!match.Success)
            throw new FormatException($"'{text}' is not a chord such as ii7 or V/7.");
        var (numeral, kind, bass) = (match.Groups[2].Value, match.Groups[3].Value, match.Groups[4].Value);
        var root = key.Tonic + key.Steps[Array.IndexOf(Numerals, numeral.ToUpperInvariant())] + Pitch.Alteration(match.Groups[1].Value);
        var notes = NotesOf(kind, third: char.IsUpper(numeral[0]) ? 4 : 3);
        // The diminished fifth is 6 and the augmented one 8. Otherwise it is 7, also for kinds
        // such as '9' that leave the fifth out of their notes.
        var fifth = notes.Contains(6) ? 6 : notes.Contains(8) ? 8 : 7;
        return new Chord(root, root + fifth, bass == "" ? root : key.Tonic + key.Step(bass), [.. notes.Select(note => root + note)]);
    }

    /// <summary>The chord's notes in close position from a limit upwards, so that neighbouring chords move little.</summary>
    public int[] From(int limit) => [.. Notes.Select(note => Pitch.AtOrAbove(limit, note)).Order()];

    private static int[] NotesOf(string kind, int third) => kind switch
    {
        "" => [0, third, 7],
        "7" => [0, third, 7, 10],
        "maj7" => [0, third, 7, 11],
        "6" => [0, third, 7, 9],
        "9" => [0, third, 10, 14],
        "add9" => [0, third, 7, 14],
        "maj9" => [0, third, 11, 14],
        "5" => [0, 7],
        "sus4" => [0, 5, 7],
        "sus2" => [0, 2, 7],
        "7sus4" => [0, 5, 7, 10],
        "+" => [0, 4, 8],
        "o" => [0, 3, 6],
        "o7" => [0, 3, 6, 9],
        "h7" => [0, 3, 6, 10],
        _ => throw new FormatException($"'{kind}' is not a kind of chord."),
    };

    /// <summary>
    /// Longer numerals stand before shorter ones, because a kind may hold small letters too: with
    /// 'v' tried first, 'vii' would be read as v of the kind 'ii'.
    /// </summary>
    [GeneratedRegex(@"^([#b]*)(VII|VI|V|IV|III|II|I|vii|vi|v|iv|iii|ii|i)([a-z0-9+]*?)(?:/([#b]*[1-7]))?$")]
    private static partial Regex Form();
}
