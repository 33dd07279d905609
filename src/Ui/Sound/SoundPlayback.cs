namespace Orvel.Game;

/// <summary>A sound that somebody has asked for, whether it could be played or not.</summary>
public sealed class SoundPlayback
{
    private readonly SoundManager.Playback? _playback;

    internal SoundPlayback(string name, SoundManager.Playback? playback = null) => (Name, _playback) = (name, playback);

    public string Name { get; }

    /// <summary>It still sounds.</summary>
    public bool IsValid => _playback?.IsValid ?? false;

    public bool IsLoop => _playback?.GetLength() < 0;

    /// <summary>Unless it is forced, the sound may die away.</summary>
    public void Stop(bool isForce = false) => _playback?.Stop(isForce);

    public float GetVolume() => _playback?.GetVolume() ?? 0;

    public void SetVolume(float volume) => _playback?.SetVolume(volume);

    /// <summary>In cents.</summary>
    public float GetPitch() => _playback?.GetPitch() ?? 0;

    public void SetPitch(float pitch) => _playback?.SetPitch(pitch);

    /// <summary>Seconds since it began.</summary>
    public float GetPlayTime() => _playback?.GetPlayTime() ?? 0;
}
