/*
 * Hands voice cues to PlayerBase; a new line does not stop those still sounding.
 */
namespace Orvel.Game;

/// <summary>Plays what characters say.</summary>
public sealed class VoicePlayer() : PlayerBase(SoundType.Voice)
{
    public SoundPlayback Play(string cueName, float volume = 1) => PlayCore(cueName, volume);

    public void Stop(bool isForse = false) => StopCore(isForse);
}
