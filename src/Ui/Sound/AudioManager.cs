using System.Collections;
using Orvel.Engine;
using SOUND_CATEGORY = Orvel.Game.DefineAudio.SOUND_CATEGORY;

namespace Orvel.Game;

/// <summary>The one way to make a sound. A sound that is not loaded is silent.</summary>
public sealed partial class AudioManager : PersistentSingleton<AudioManager>
{
    public const float DEFAULT_FADE_IN_TIME = 0;
    public const float DEFAULT_FADE_OUT_TIME = 0.5f;

    private readonly List<SoundResource> commonResources = [];

    /// <param name="pitch">In cents.</param>
    public SoundPlayback Play(string cueName, float volume = 1, float pitch = 0) => SoundPlayer.Se.Play(cueName, volume, pitch);

    public void StopSE() => SoundPlayer.Se.Stop();

    public void PlayBGM(DefineAudio.BGM_ID bgmId) => PlayBGM(DefineAudio.BGM_NAME[(int)bgmId]);

    /// <summary>Changes to another piece of music; the one that is played already goes on.</summary>
    public void PlayBGM(string bgmName, float fadeInTime = DEFAULT_FADE_IN_TIME, float fadeOutTime = DEFAULT_FADE_OUT_TIME) =>
        BgmManager.Play(bgmName, fadeInTime, fadeOutTime);

    public void StopBGM(float fadeOutTime = DEFAULT_FADE_OUT_TIME) => BgmManager.Stop(fadeOutTime);

    /// <summary>Empty while there is no music.</summary>
    public string GetBGMName() => BgmManager.GetCurrentBgm();

    /// <summary>The cue sheet of the line must be loaded.</summary>
    public SoundPlayback PlayVoice(int _chara_id, int _voice_id, float _volume = 1) =>
        PlayVoice(CharacterVoiceManager.GetCueName(_chara_id, _voice_id), _volume);

    public SoundPlayback PlayVoice(string cueName, float volume) => SoundPlayer.Voice.Play(cueName, volume);

    public void StopVoice() => SoundPlayer.Voice.Stop();

    public void SetVolume(SOUND_CATEGORY category, float volume, float fadeTime) => SoundPlayer.SetCategoryVolume(category, volume, fadeTime);

    public void ResetVolume(SOUND_CATEGORY category, float fadeTime) => SoundPlayer.ResetCategoryVolume(category, fadeTime);

    public void ResetAllVolume()
    {
        foreach (var category in Enum.GetValues<SOUND_CATEGORY>())
            ResetVolume(category, 0);
    }

    public float GetVolume(SOUND_CATEGORY category) => SoundPlayer.GetCategoryVolume(category);

    /// <summary>Loads the cue sheets that every screen needs, once.</summary>
    public IEnumerator SetupAssets()
    {
        if (commonResources.Count > 0)
            yield break;
        commonResources.AddRange(DefineAudio.FIRST_PRELOAD_SOUND.Select(static name => SoundResource.Request(name)));
        foreach (var resource in commonResources.ToArray())
            yield return resource.CheckDone();
    }

    public void CleanupAssets()
    {
        commonResources.ForEach(static resource => resource.Dispose());
        commonResources.Clear();
    }

    public void Reset()
    {
        BgmManager.Clear();
        ResetAllVolume();
        CleanupAssets();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance == this)
            Initalize();
    }

    protected override void OnDestroyed()
    {
        ClipPlayer.AnyCue.Remove(PlayCue);
        base.OnDestroyed();
    }

    protected override void OnFrame()
    {
        SoundManager.Update();
        BgmManager.Update();
    }

    private void Initalize()
    {
        SoundManager.Initialize();
        BgmManager.Initialize();
        ClipPlayer.AnyCue.Add(PlayCue);
        Start(ApplyOptions());
    }

    /// <summary>The player's volumes are heard at once in all that sounds.</summary>
    public static void ApplyVolumes(OptionSettingManager.SaveData options)
    {
        SoundManager.SetMasterVolume(SoundType.Bgm, options.isBgmUnmute ? options.bgmVolume : 0);
        SoundManager.SetMasterVolume(SoundType.Se, options.isSeUnmute ? options.seVolume : 0);
        SoundManager.SetMasterVolume(SoundType.Voice, options.isVoiceUnmute ? options.voiceVolume : 0);
    }

    /// <summary>What a clip asks for: a piece of music or an effect.</summary>
    private void PlayCue(string name)
    {
        if (name.StartsWith("bgm_", StringComparison.Ordinal))
            PlayBGM(name);
        else
            Play(name);
    }

    /// <summary>The player's volumes count from when his options have been read.</summary>
    private static IEnumerator ApplyOptions()
    {
        yield return Wait.Until(static () => OptionSettingManager.InstanceOrNone?.isFinish != false);
        ApplyVolumes(OptionSettingManager.InstanceOrNone?.saveData ?? new OptionSettingManager.SaveData());
    }
}
