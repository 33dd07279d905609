namespace Orvel.Game;

/// <summary>The one way to make a sound. A sound that is not there is silent.</summary>
public sealed class AudioManager : PersistentSingleton<AudioManager>
{
    public void Play(string cueName, float volume = 1, float pitch = 0)
    {
    }

    public void PlayVoice(int chara_id, int voice_id, float volume = 1)
    {
    }

    public void PlayBGM(DefineAudio.BGM_ID bgmId)
    {
    }

    public void PlayBGM(string bgmName, float fadeInTime, float fadeOutTime)
    {
    }

    public void StopBGM(float fadeOutTime)
    {
    }
}
