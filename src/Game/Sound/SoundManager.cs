namespace Orvel.Game;

/// <summary>Plays the cues of all loaded sheets and keeps the volumes.</summary>
public static class SoundManager
{
    private static readonly float[] _masterVolumes = [1, 1, 1];

    public static float GetMasterVolume(SoundType soundType) => _masterVolumes[(int)soundType];

    public static void SetMasterVolume(SoundType soundType, float volume) => _masterVolumes[(int)soundType] = volume;
}
