/*
 * Holds one shared player for each kind of sound and hands category volumes on to SoundManager,
 * whose own Update calls the one here in frames that take time. Ended sounds are dropped from all
 * players before the first Tick runs.
 */
using SOUND_CATEGORY = Orvel.Game.DefineAudio.SOUND_CATEGORY;

namespace Orvel.Game;

/// <summary>The players of all kinds of sound, and the volumes of the categories.</summary>
public static class SoundPlayer
{
    public static BgmPlayer Bgm { get; } = new();

    public static JinglePlayer Jingle { get; } = new();

    public static SePlayer Se { get; } = new();

    public static VoicePlayer Voice { get; } = new();

    /// <summary>
    /// Has to stand below the four properties: static initialisers run in the order of the text, so
    /// further up it would gather nulls.
    /// </summary>
    private static readonly PlayerBase[] _playerList = [Bgm, Jingle, Se, Voice];

    public static void Update(float deltaTime)
    {
        foreach (var player in _playerList)
            player.UpdatePlayback();
        foreach (var player in _playerList)
            player.Tick(deltaTime);
    }

    public static void SetCategoryVolume(SOUND_CATEGORY category, float volume, float fadeTime) =>
        SoundManager.SetCategoryVolume(category, volume, fadeTime);

    /// <summary>
    /// Returns to the volume that CategoryControl read when it was made, which need not be 1.
    /// </summary>
    public static void ResetCategoryVolume(SOUND_CATEGORY category, float fadeTime) =>
        SetCategoryVolume(category, GetCategoryDefaultVolume(category), fadeTime);

    public static float GetCategoryVolume(SOUND_CATEGORY category) => SoundManager.GetCategoryVolume(category);

    public static float GetCategoryDefaultVolume(SOUND_CATEGORY category) => SoundManager.GetCategoryDefaultVolume(category);
}
