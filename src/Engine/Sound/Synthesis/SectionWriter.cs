/*
 * Turns the text of one section into timed notes in the score. Write reads the line of chords
 * first, because tracks look up the chord that sounds at their beat, and then runs each track
 * through Spread, Divide and AddNotes. Spread lays the bars over the section, Divide splits a bar
 * among its symbols, and AddNotes makes notes of a symbol. The end of the score is where the
 * section starts, so it moves on only after the last track.
 */
using System.Text.RegularExpressions;

namespace Orvel.Engine;

/// <summary>Writes the notes of one section at the end of a score.</summary>
internal sealed partial class SectionWriter(Score score, ScoreSection section, string file)
{
    private const float Loud = 1.3f, Soft = 0.6f;

    private readonly MusicKey _key = MusicKey.Parse(section.Key);
    private readonly List<(double Start, Chord Chord)> _chords = [];

    /// <summary>What the running track has played last; a dash holds it on.</summary>
    private readonly List<ScoredNote> _latest = [];

    public void Write(IEnumerable<Track> tracks)
    {
        var bars = section.BarsOf(ScoreSection.Chords).Count;
        if (bars == 0)
            throw new FormatException("A section needs a line of chords.");
        Spread(ScoreSection.Chords, bars, (start, _, symbol) => _chords.Add((start, Chord.Parse(symbol, _key))));
        foreach (var track in tracks)
        {
            // Without this, a dash at the start of a track would lengthen the notes of the track
            // before.
            _latest.Clear();
            Spread(track.Name, bars, (start, length, symbol) => AddNotes(track, start, length, symbol));
        }
        score.End += bars * score.BeatsPerBar;
    }

    /// <summary>Repeats the bars of a track until the section is full and divides each bar evenly among its symbols.</summary>
    private void Spread(string track, int barsToFill, Action<double, double, string> add)
    {
        var bars = section.BarsOf(track);
        for (var i = 0; i < barsToFill && bars.Count > 0; i++)
        {
            var (bar, start) = (bars[i % bars.Count], score.End + i * score.BeatsPerBar);
            SoundRow.Guard(file, bar.Line, () =>
            {
                // Checked inside the guard so that the error names the line: 3 bars do not fill 8,
                // while 2 are played four times.
                if (barsToFill % bars.Count != 0)
                    throw new FormatException($"{bars.Count} bars do not fill {barsToFill}.");
                var position = 0;
                Divide(SymbolsOf(bar.Text), ref position, start, score.BeatsPerBar, add);
            });
        }
    }

    private static string[] SymbolsOf(string bar)
    {
        var symbols = Symbols().Matches(bar).Select(static match => match.Value).ToArray();
        // The pattern passes over signs it does not know, so the joined symbols are compared with
        // the bar to find what was lost.
        return string.Concat(symbols) == bar.Replace(" ", "", StringComparison.Ordinal) ? symbols : throw new FormatException($"The bar '{bar}' cannot be read.");
    }

    /// <summary>Brackets share the time of one symbol among those between them.</summary>
    private static void Divide(string[] symbols, ref int position, double start, double length, Action<double, double, string> add)
    {
        // In a bar of 4 beats, "x [o q]" has two parts: x gets 2 beats, o and q get 1 each, at
        // beats 2 and 3.
        var count = CountParts(symbols, position);
        for (var part = 0; part < count; part++)
        {
            var symbol = symbols[position++];
            var at = start + length * part / count;
            if (symbol != "[")
            {
                add(at, length / count, symbol);
                continue;
            }
            Divide(symbols, ref position, at, length / count, add);
            // Steps over the closing bracket, at which the inner call stopped.
            position++;
        }
    }

    private static int CountParts(string[] symbols, int position)
    {
        var (count, depth) = (0, 0);
        for (; position < symbols.Length && depth >= 0; position++)
        {
            if (depth == 0 && symbols[position] != "]")
                count++;
            depth += symbols[position] switch { "[" => 1, "]" => -1, _ => 0 };
        }
        return depth <= 0 ? count : throw new FormatException("A bracket is not closed.");
    }

    private void AddNotes(Track track, double start, double length, string symbol)
    {
        if (symbol == "-")
        {
            // The same note objects stand in the score, so they grow there too. After a rest the
            // list is empty and a dash does nothing.
            foreach (var note in _latest)
                note.Length += length;
            return;
        }
        _latest.Clear();
        if (symbol == ".")
            return;
        var octaves = symbol.Count(static sign => sign == '\'') - symbol.Count(static sign => sign == ',');
        var strength = Accent(start) * (symbol[^1] switch { '!' => Loud, '?' => Soft, _ => 1 });
        // Strum is in seconds and becomes beats: 0.03 at tempo 120 delays each further note by
        // 0.06.
        foreach (var (index, pitch) in PitchesOf(track, start, symbol).Index())
            _latest.Add(new ScoredNote(track, start + index * track.Strum * score.Tempo / 60, pitch + Pitch.Octave * octaves, strength) { Length = length });
        score.Notes.AddRange(_latest);
    }

    private int[] PitchesOf(Track track, double start, string symbol)
    {
        // Chords were added in order of time; the small margin catches a start that rounding put
        // just before its chord.
        var chord = _chords.Last(entry => entry.Start <= start + 0.001).Chord;
        return symbol[0] switch
        {
            'x' => chord.From(track.From),
            'o' => [Pitch.AtOrAbove(track.From, chord.Bass)],
            'q' => [Pitch.AtOrAbove(track.From, chord.Fifth)],
            '^' => [NoteOf(chord.From(track.From), symbol[1] - '1')],
            _ => [Pitch.AtOrAbove(track.From, _key.Tonic) + _key.Step(symbol)],
        };
    }

    /// <summary>
    /// On a chord of three notes, ^4 gives index 3: the first note, an octave up.
    /// </summary>
    private static int NoteOf(int[] chord, int index) => chord[index % chord.Length] + Pitch.Octave * (index / chord.Length);

    /// <summary>The first beat of a bar weighs most, what falls between beats least.</summary>
    private float Accent(double beat) => beat % score.BeatsPerBar < 0.01 ? 1 : beat % 1 < 0.01 ? 0.9f : 0.8f;

    /// <summary>
    /// Octave marks must stand before ! or ?, so AddNotes finds the loudness in the last sign.
    /// </summary>
    [GeneratedRegex(@"\[|\]|-|\.|[xoq][',]*[!?]?|\^[1-9][',]*[!?]?|[#b]*[1-7][',]*[!?]?|[#b]*[IViv]+[a-z0-9+]*(?:/[#b]*[1-7])?")]
    private static partial Regex Symbols();
}
