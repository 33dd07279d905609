/*
 * Turns text into a Score in two passes. Read first sends the rows through ReadRow, which gathers
 * the head, tracks and sections; WriteOut then follows the kept play row and lets a SectionWriter
 * work on the score for each name in it. So the play row may stand above the sections it names,
 * while a patch, track or model section must be known before a row uses it.
 */
namespace Orvel.Engine;

/// <summary>Reads the text of a score: its head, its tracks, then its sections, which are written out in the order of play.</summary>
internal sealed class ScoreReader
{
    private readonly PatchBook _patches;
    private readonly Score _score = new();
    private readonly Dictionary<string, ScoreSection> _sections = [];
    private readonly List<Track> _tracks = [];
    private string _key = "C major";
    private SoundRow? _order;
    private ScoreSection? _section;

    private ScoreReader(PatchBook patches) => _patches = patches;

    /// <exception cref="NotationException">The text cannot be understood.</exception>
    public static Score Read(string file, string text, PatchBook patches)
    {
        var reader = new ScoreReader(patches);
        SoundRow.ReadAll(file, text, reader.ReadRow);
        reader.WriteOut(file);
        return reader._score;
    }

    private void ReadRow(SoundRow row)
    {
        switch (row[0])
        {
            // Below a section row, a key changes that section alone; above the first one, it is
            // what sections without a model start with.
            case "key" when _section != null: _section.Key = row.Rest; break;
            case "key": _key = row.Rest; break;
            case "tempo": _score.Tempo = SoundRow.ToNumber(row[1]); break;
            case "beats": _score.BeatsPerBar = (int)SoundRow.ToNumber(row[1]); break;
            case "swing": _score.Swing = SoundRow.ToNumber(row[1]) / 100; break;
            case "gain": _score.Gain = Sound.FromDecibels(SoundRow.ToNumber(row[1])); break;
            case "echo": _score.EchoBeats = SoundRow.ToNumber(row[1]); break;
            // A later play row replaces an earlier one.
            case "play": _order = row; break;
            case "track": _tracks.Add(row.From(3).Aggregate(new Track(row[1], _patches[row[2]]), static (track, setting) => track.With(setting))); break;
            case "section": BeginSection(row); break;
            default: AddBars(row); break;
        }
    }

    private void BeginSection(SoundRow row)
    {
        _section = row.Count > 2 && row[2] == "like" ? new ScoreSection(SoundRow.Find(_sections, row[3], "section")) : new ScoreSection(_key);
        if (!_sections.TryAdd(row[1], _section))
            throw new FormatException($"There is another section called '{row[1]}'.");
    }

    private void AddBars(SoundRow row)
    {
        // Chords need no track; any other name must have its track row further up.
        if (_section == null || row[0] != ScoreSection.Chords && _tracks.All(track => track.Name != row[0]))
            throw new FormatException($"'{row[0]}' is neither a setting nor a track.");
        _section.Add(row[0], ScoreBar.Split(row.Rest, row.Number));
    }

    private void WriteOut(string file)
    {
        if (_order == null)
            throw new NotationException(file, 1, 1, "A line such as 'play A B' should tell the order of the sections.");
        foreach (var name in _order.From(1))
        {
            // The loop starts at the End reached so far, before the next section is written. A ')'
            // is passed over, as the player jumps back at the End of the whole score.
            if (name == "(")
                (_score.LoopStart, _score.Loops) = (_score.End, true);
            else if (name != ")")
                SoundRow.Guard(file, _order.Number, () => new SectionWriter(_score, SoundRow.Find(_sections, name, "section"), file).Write(_tracks));
        }
        // List.Sort is not stable, so notes with the same start may change places.
        _score.Notes.Sort(static (one, other) => one.Start.CompareTo(other.Start));
    }
}
