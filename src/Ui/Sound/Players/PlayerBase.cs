namespace Orvel.Game;

/// <summary>Plays sounds of one kind and remembers those that still sound.</summary>
public abstract class PlayerBase(SoundType soundType)
{
    private readonly List<SoundPlayback> _playbackList = [];

    public bool IsPlaying => _playbackList.Exists(static playback => playback.IsValid);

    public void UpdatePlayback() => _playbackList.RemoveAll(static playback => !playback.IsValid);

    public virtual void Tick(float deltaTime)
    {
    }

    protected SoundPlayback PlayCore(string cueName, float volume = 1, float pitch = 0)
    {
        var playback = new SoundPlayback(cueName, SoundManager.Play(soundType, cueName, volume, pitch));
        if (playback.IsValid)
            _playbackList.Add(playback);
        return playback;
    }

    /// <summary>The latest of a cue that still sounds.</summary>
    protected SoundPlayback? FindLast(string cueName) => _playbackList.FindLast(playback => playback.IsValid && playback.Name == cueName);

    protected void StopCore(bool isForce = false)
    {
        foreach (var playback in _playbackList)
            playback.Stop(isForce);
        Forget();
    }

    /// <summary>What still sounds no longer counts.</summary>
    protected void Forget() => _playbackList.Clear();
}
