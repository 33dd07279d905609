namespace Orvel.Engine;

/// <summary>Turns a score into sound, block by block and as long as it is asked to. A looped score never ends.</summary>
internal sealed class ScorePlayer
{
    /// <summary>Nothing rings on for longer than this after its note.</summary>
    private const float TailSeconds = 5;

    private const float RoomSeconds = 1.5f;

    private readonly Score _score;
    private readonly double _blocksPerBeat;
    private readonly (int Block, ScoredNote Note, float Seconds, Seat Seat)[] _notes;
    private readonly Seat[] _seats;
    private readonly int _loopStart, _end;
    private readonly Room _room = new(RoomSeconds);
    private readonly Echo _echo;
    private readonly float[] _left = new float[Sound.Block], _right = new float[Sound.Block];
    private readonly float[] _toRoom = new float[Sound.Block], _toEcho = new float[Sound.Block];
    private int _block, _next;

    public ScorePlayer(Score score)
    {
        _score = score;
        // A bar lasts a whole number of blocks: only then does every round of a loop sound exactly like the first.
        _blocksPerBeat = Math.Round(60 / score.Tempo * score.BeatsPerBar / Sound.BlockSeconds) / score.BeatsPerBar;
        var seats = new Dictionary<Track, Seat>(ReferenceEqualityComparer.Instance);
        foreach (var note in score.Notes)
            if (!seats.ContainsKey(note.Track))
                seats[note.Track] = new Seat(note.Track);
        _seats = [.. seats.Values];
        _notes = [.. score.Notes.Select(note => (BlockAt(note.Start), note, SecondsOf(note), seats[note.Track])).OrderBy(static note => note.Item1)];
        (_loopStart, _end) = (BlockAt(score.LoopStart), BlockAt(score.End));
        _echo = new Echo(Math.Max(1, (int)(score.EchoBeats * _blocksPerBeat * Sound.Block)));
    }

    /// <summary>Everything has been played and has died away.</summary>
    public bool IsOver => !_score.Loops && _block >= _end + TailSeconds / Sound.BlockSeconds;

    /// <summary>Fills one block with left and right samples in turn.</summary>
    public void Next(Span<float> samples)
    {
        if (_block == _end && _score.Loops)
            (_block, _next) = (_loopStart, Array.FindIndex(_notes, note => note.Block >= _loopStart));
        for (; _next < _notes.Length && _notes[_next].Block == _block; _next++)
            _notes[_next].Seat.Begin(_notes[_next].Note, _notes[_next].Seconds, seed: _next);
        _block++;

        Array.Clear(_left);
        Array.Clear(_right);
        Array.Clear(_toRoom);
        Array.Clear(_toEcho);
        foreach (var seat in _seats)
            seat.AddTo(_left, _right, _toRoom, _toEcho);
        _echo.AddTo(_left, _right, _toEcho);
        _room.AddTo(_left, _right, _toRoom);
        for (var frame = 0; frame < Sound.Block; frame++)
        {
            samples[2 * frame] = Sound.Soften(_left[frame] * _score.Gain);
            samples[2 * frame + 1] = Sound.Soften(_right[frame] * _score.Gain);
        }
    }

    private int BlockAt(double beat) => (int)Math.Round(Swung(beat) * _blocksPerBeat);

    private float SecondsOf(ScoredNote note) => (float)(note.Length * _blocksPerBeat) * Sound.BlockSeconds * note.Track.Length;

    /// <summary>Moves the middle of a beat: 0.5 is straight, more lets the second half come late.</summary>
    private double Swung(double beat)
    {
        var (whole, part) = (Math.Floor(beat), beat - Math.Floor(beat));
        return whole + (part < 0.5 ? part * 2 * _score.Swing : _score.Swing + (part - 0.5) * 2 * (1 - _score.Swing));
    }
}
