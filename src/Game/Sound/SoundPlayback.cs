namespace Orvel.Game;

/// <summary>A sound that somebody has asked for, whether it sounds or not.</summary>
public sealed class SoundPlayback(string name)
{
    public string Name { get; } = name;

    public bool IsValid => false;

    public bool IsLoop => false;

    public void Stop(bool isForce = false)
    {
    }

    public float GetVolume() => 0;

    public void SetVolume(float volume)
    {
    }

    public float GetPitch() => 0;

    public void SetPitch(float pitch)
    {
    }

    public float GetPlayTime() => 0;
}
