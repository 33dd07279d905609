using Orvel.Engine;
using SOUND_CATEGORY = Orvel.Game.DefineAudio.SOUND_CATEGORY;

namespace Orvel.Game;

/// <summary>Plays the cues of all loaded sheets, and keeps the volumes. Nothing is heard before <see cref="Initialize"/>.</summary>
public static partial class SoundManager
{
    private static readonly CuePlayer[] _players = [.. Enum.GetValues<SoundType>().Select(static _ => new CuePlayer())];
    private static readonly float[] _masterVolumes = [.. Enum.GetValues<SoundType>().Select(static _ => 1f)];
    private static readonly CategoryControl[] _controls = [.. Enum.GetValues<SOUND_CATEGORY>().Select(static category => new CategoryControl(category))];
    private static readonly List<Playback> _playbackList = [];
    private static readonly List<SoundResource> _builtins = [];
    private static readonly Dictionary<string, CueSheet> _cueSheets = [];
    private static readonly Dictionary<string, CueInfo> _cueInfoList = [];

    /// <summary>Begins to load what is always there; only the first call does anything.</summary>
    public static void Initialize()
    {
        if (_builtins.Count == 0)
            _builtins.AddRange(SoundSettings.BuiltinAssets.Select(static sheet => SoundResource.Request(sheet)));
    }

    /// <summary>Once a frame. Volumes stand still while the game's time does.</summary>
    public static void Update()
    {
        SoundResource.Update();
        _playbackList.RemoveAll(static playback => !playback.IsValid);
        if (Clock.FrameTime <= 0)
            return;
        foreach (var control in _controls)
            control.Step(Clock.FrameTime);
        SoundPlayer.Update(Clock.FrameTime);
    }

    public static CuePlayer GetPlayer(SoundType type) => _players[(int)type];

    /// <summary>Answers none where the cue is not loaded.</summary>
    /// <param name="pitch">In cents.</param>
    public static Playback? Play(SoundType type, string cueName, float volume, float pitch)
    {
        if (GetCueInfo(cueName) is not { } info || _cueSheets.GetValueOrDefault(info.AcbName)?.Find(cueName) is not { } cue)
            return null;
        var playback = new Playback(type, cue, volume, pitch);
        _playbackList.Add(playback);
        return playback;
    }

    /// <summary>Makes the cues of a sheet known. Of two cues with one name the first one is played.</summary>
    public static void AddCueInfo(CueSheet sheet)
    {
        _cueSheets[sheet.Name] = sheet;
        foreach (var cue in sheet.Cues)
            _cueInfoList.TryAdd(cue.Name, new CueInfo(cue.Name, sheet.Name));
    }

    public static void RemoveCueInfo(string cueSheetName)
    {
        if (!_cueSheets.Remove(cueSheetName, out var sheet))
            return;
        foreach (var cue in sheet.Cues)
            _cueInfoList.Remove(cue.Name);
    }

    public static bool ContainCue(string cueName) => _cueInfoList.ContainsKey(cueName);

    public static CueInfo? GetCueInfo(string cueName) => _cueInfoList.GetValueOrDefault(cueName);

    public static float GetMasterVolume(SoundType soundType) => _masterVolumes[(int)soundType];

    /// <summary>Is heard at once in all that sounds.</summary>
    public static void SetMasterVolume(SoundType soundType, float volume)
    {
        if (_masterVolumes[(int)soundType] == volume)
            return;
        _masterVolumes[(int)soundType] = volume;
        foreach (var playback in _playbackList)
            if (playback.SoundType == soundType)
                playback.UpdateParameters();
    }

    public static float GetCategoryDefaultVolume(SOUND_CATEGORY category) => Control(category).Default;

    public static float GetCategoryVolume(SOUND_CATEGORY category) => Control(category).Current;

    /// <summary>Goes to a volume between 0 and 1 within a time.</summary>
    public static void SetCategoryVolume(SOUND_CATEGORY category, float volume, float fadeTime) =>
        Control(category).Fade(Math.Clamp(volume, 0, 1), fadeTime);

    public static bool IsCategoryPause(SOUND_CATEGORY category) => Control(category).Pause;

    public static void SetCategoryPause(SOUND_CATEGORY category, bool pause) => Control(category).Pause = pause;

    /// <summary>How fast effects are played that begin from now on, as one of the speeds that <see cref="DefineAudio"/> names.</summary>
    public static void SetSePlaySpeed(float speed) =>
        SoundCategory.Named(nameof(SOUND_CATEGORY.SE)).Speed = speed / DefineAudio.PLAY_SPEED_MODE_NORMAL;

    /// <summary>Bytes of finished sound that are kept for the next time.</summary>
    public static uint GetMemoryUsage() => (uint)_cueSheets.Values.SelectMany(static sheet => sheet.Cues).Sum(static cue => cue.Size);

    private static CategoryControl Control(SOUND_CATEGORY category) => _controls[(int)category];
}
