/*
 * Passes the sounds of stories on to AudioManager, by group; a group of another name is ignored.
 * The shared instance remembers the music cue it last started, and StopBgm does nothing unless one
 * was started here since the last stop.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What stories let be heard. Music that was there before them is theirs only when they change it.</summary>
public sealed class CueSoundManagerSystem
{
    public const string BgmGroup = "Bgm", SeGroup = "Se", VoiceGroup = "Voice";

    private string currentBgm = "";

    public static CueSoundManagerSystem Instance { get; } = new();

    /// <summary>
    /// The fade times count only for music, the volume only for effects and voices.
    /// </summary>
    public void Play(string group, string cueName, float fadeInTime = 0, float fadeOutTime = AudioManager.DEFAULT_FADE_OUT_TIME, float volume = 1)
    {
        switch (group)
        {
            case BgmGroup:
                // The cue is noted within the argument list, so without an AudioManager the
                // assignment is skipped too, and currentBgm still tells only of music that was
                // asked of one.
                AudioManager.InstanceOrNone?.PlayBGM(currentBgm = cueName, fadeInTime, fadeOutTime);
                break;
            case SeGroup:
                AudioManager.InstanceOrNone?.Play(cueName, volume);
                break;
            case VoiceGroup:
                AudioManager.InstanceOrNone?.PlayVoice(cueName, volume);
                break;
        }
    }

    public void Stop(string group, float fadeTime = 0)
    {
        switch (group)
        {
            case BgmGroup:
                StopBgm(fadeTime);
                break;
            case SeGroup:
                AudioManager.InstanceOrNone?.StopSE();
                break;
            case VoiceGroup:
                AudioManager.InstanceOrNone?.StopVoice();
                break;
        }
    }

    public void StopBgm(float fadeTime)
    {
        if (currentBgm == "")
            return;
        currentBgm = "";
        AudioManager.InstanceOrNone?.StopBGM(fadeTime);
    }
}
