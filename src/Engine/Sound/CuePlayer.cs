namespace Orvel.Engine;

/// <summary>Starts cues. With a fader it plays one at a time.</summary>
public sealed class CuePlayer
{
    private readonly List<CuePlayback> _faded = [];

    public Fader? Fader { get; set; }

    /// <param name="pitch">In cents.</param>
    public CuePlayback Play(Cue cue, float volume = 1, float pitch = 0)
    {
        if (Fader == null)
            return new CuePlayback(cue, volume, pitch);
        Stop();
        var playback = new CuePlayback(cue, volume, pitch, Fader.InOffset, Fader.InTime);
        _faded.Add(playback);
        return playback;
    }

    /// <summary>Fades out what a player with a fader plays.</summary>
    public void Stop()
    {
        foreach (var playback in _faded)
            playback.Stop(Fader?.OutTime ?? 0);
        _faded.Clear();
    }
}
