namespace Orvel.Engine;

/// <summary>A track while it is played: the tones that sound.</summary>
internal sealed class Seat(Track track)
{
    private readonly List<Tone> _tones = [];
    private readonly float[] _left = new float[Sound.Block], _right = new float[Sound.Block];

    public void Begin(ScoredNote note, float seconds, int seed)
    {
        var layers = track.Patch.Layers;
        for (var i = 0; i < layers.Length; i++)
            _tones.Add(new Tone(layers[i], note.Pitch, seconds, note.Strength * track.Gain, seed * 8 + i, track.Pan));
    }

    /// <summary>Adds the next block to both channels, and its shares to the room and the echo.</summary>
    public void AddTo(float[] left, float[] right, float[] toRoom, float[] toEcho)
    {
        if (_tones.Count == 0)
            return;
        Array.Clear(_left);
        Array.Clear(_right);
        for (var i = _tones.Count - 1; i >= 0; i--)
            if (!_tones[i].AddTo(_left, _right))
                _tones.RemoveAt(i);
        Sound.Add(left, _left, 1);
        Sound.Add(right, _right, 1);
        Send(toRoom, track.Room);
        Send(toEcho, track.Echo);
    }

    private void Send(float[] target, float share)
    {
        if (share == 0)
            return;
        Sound.Add(target, _left, share);
        Sound.Add(target, _right, share);
    }
}
