/*
 * Takes the game's requests for sounds. The Play and PlayVoice methods answer with a SoundPlayback
 * that carries the cue name, while the calls for music, stopping and volume return without effect.
 * The class keeps no state, so its getters give the same answer whatever was called before.
 */
namespace Orvel.Game;

/// <summary>The one way to make a sound. A sound that is not there is silent.</summary>
public sealed class AudioManager : PersistentSingleton<AudioManager>
{
    public const float DEFAULT_FADE_IN_TIME = 0;
    public const float DEFAULT_FADE_OUT_TIME = 0.5f;

    /// <summary>
    /// Only the name goes into the result; volume and pitch do not.
    /// </summary>
    public SoundPlayback Play(string cueName, float volume = 1, float pitch = 0) => new(cueName);

    public void StopSE()
    {
    }

    public void PlayBGM(DefineAudio.BGM_ID bgmId)
    {
    }

    public void PlayBGM(string bgmName, float fadeInTime = DEFAULT_FADE_IN_TIME, float fadeOutTime = DEFAULT_FADE_OUT_TIME)
    {
    }

    public void StopBGM(float fadeOutTime = DEFAULT_FADE_OUT_TIME)
    {
    }

    public string GetBGMName() => "";

    /// <summary>
    /// Character 12 with voice 34 becomes the cue "vch_000000012_0034".
    /// </summary>
    public SoundPlayback PlayVoice(int chara_id, int voice_id, float volume = 1) =>
        PlayVoice(CharacterVoiceManager.GetCueName(chara_id, voice_id), volume);

    public SoundPlayback PlayVoice(string cueName, float volume) => new(cueName);

    public void StopVoice()
    {
    }

    public void SetVolume(DefineAudio.SOUND_CATEGORY category, float volume, float fadeTime)
    {
    }

    public void ResetVolume(DefineAudio.SOUND_CATEGORY category, float fadeTime)
    {
    }

    public void ResetAllVolume()
    {
    }

    public float GetVolume(DefineAudio.SOUND_CATEGORY category) => 1;
}
