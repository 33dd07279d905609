using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lines of a character that a screen plays one at a time. They are loaded while the screen needs them.</summary>
public sealed partial class CharacterVoiceManager(int characterId, IEnumerable<CharacterVoiceManager_ListParam> voiceIds) : IDisposable
{
    private readonly List<SoundResource> voiceResources = [];
    private readonly CharacterVoiceManager_ListParam[] m_requestList = [.. voiceIds];
    private IReadOnlyList<CharacterVoiceManager_ListParam>? m_containVoiceList;
    private SoundPlayback? m_playingVoice;
    private int m_currentPlayingIndex;
    private Action? m_voicePlayedCall;
    private bool m_isDisposed;

    public CharacterVoiceManager(int characterId, IEnumerable<int> voiceIds)
        : this(characterId, voiceIds.Select(static (id, index) => new CharacterVoiceManager_ListParam(id, $"ボイス{index + 1}", true, "")))
    {
    }

    public CharacterVoiceManager(int characterId, int voiceID) : this(characterId, [voiceID])
    {
    }

    /// <summary>0 until the lines are loaded.</summary>
    public int ContainVoiceCount => CurrentContainVoiceList?.Count ?? 0;

    /// <summary>None until the lines are loaded.</summary>
    public IReadOnlyList<CharacterVoiceManager_ListParam>? CurrentContainVoiceList
    {
        get
        {
            RefuseWhenDisposed();
            return m_containVoiceList;
        }
    }

    public static bool IsNullOrDisposed(CharacterVoiceManager? target) => target is null or { m_isDisposed: true };

    /// <summary>False where there is nothing to dispose.</summary>
    public static bool TryDisposed(CharacterVoiceManager? target)
    {
        if (IsNullOrDisposed(target))
            return false;
        target!.Dispose();
        return true;
    }

    /// <summary>The same, but a line that is being said may be finished. Who waited for its end is not told.</summary>
    public static bool TryDisposedBeforePlayingVoice(CharacterVoiceManager? target)
    {
        if (target?.IsPlayingVoice() != true)
            return TryDisposed(target);
        target.SetSoundEndCall(target.Dispose);
        return true;
    }

    /// <summary>Says a single line that nobody has loaded, and ends with it. While somebody else speaks, it is left out.</summary>
    public static async Task Say(int characterId, int voiceId)
    {
        using var sheet = SoundResource.Request(GetCueSheetName(characterId, voiceId));
        await Delay.Until(() => sheet.IsDone);
        if (!SoundPlayer.Voice.IsPlaying && AudioManager.InstanceOrNone?.PlayVoice(characterId, voiceId) is { } line)
            await Delay.Until(() => !line.IsValid);
    }

    /// <summary>Loads the lines and makes the list of them.</summary>
    /// <param name="isRemove_CanNotPreRoad">Leaves out lines that there are not; otherwise they stand there and cannot be played.</param>
    /// <returns>Whether there are all that were asked for.</returns>
    public async Task<bool> VoicePreLoadRun(bool isRemove_CanNotPreRoad = true)
    {
        RefuseWhenDisposed();
        foreach (var sheet in m_requestList.Select(voice => GetCueSheetName(characterId, voice.VoiceID)).Distinct())
            voiceResources.Add(SoundResource.Request(sheet));
        await Delay.Until(() => voiceResources.TrueForAll(static resource => resource.IsDone));
        if (m_isDisposed)
            return false;
        var missing = m_requestList.Where(voice => !ContainCue(GetCueName(characterId, voice.VoiceID))).ToList();
        m_containVoiceList = isRemove_CanNotPreRoad
            ? [.. m_requestList.Where(voice => !missing.Contains(voice))]
            : [.. m_requestList.Select(voice => missing.Contains(voice) ? Unplayable(voice) : voice)];
        return missing.Count == 0;
    }

    public bool ContainCue(string cueName) => voiceResources.Exists(resource => resource.Contains(cueName));

    /// <summary>Plays a line of the list instead of the present one.</summary>
    /// <param name="voicePlayedCall">Called when the line ends or is stopped.</param>
    public void PlayVoiceByIndex(int index, Action? voicePlayedCall = null)
    {
        StopVoice();
        TryVoicePlay_Index(index, voicePlayedCall);
    }

    /// <inheritdoc cref="PlayVoiceByIndex"/>
    public void PlayVoiceById(int id, Action? voicePlayedCall = null)
    {
        StopVoice();
        TryVoicePlay_ID(id, voicePlayedCall);
    }

    /// <summary>Plays a line of the list, and lets the present one go on.</summary>
    public void TryVoicePlay_Index(int index, Action? voicePlayedCall)
    {
        if (index >= 0 && index < LoadedList().Count && LoadedList()[index].CanVoicePlay)
            PlayVoice(index, voicePlayedCall);
        else
            Log.Error($"要求されたIDを再生することはできません\nIndex:{index}");
    }

    /// <inheritdoc cref="TryVoicePlay_Index"/>
    public void TryVoicePlay_ID(int id, Action? voicePlayedCall)
    {
        var entry = LoadedList().Index().FirstOrDefault(voice => voice.Item.VoiceID == id && voice.Item.CanVoicePlay, (-1, default));
        if (entry.Index >= 0)
            PlayVoice(entry.Index, voicePlayedCall);
        else
            Log.Error($"要求されたIDを再生することはできません\nID:{id}");
    }

    public void StopVoice()
    {
        m_playingVoice?.Stop();
        m_playingVoice = null;
        var ended = m_voicePlayedCall;
        m_voicePlayedCall = null;
        ended?.Invoke();
    }

    public bool IsPlayingVoice() => !m_isDisposed && m_playingVoice?.IsValid == true;

    /// <summary>None while nothing is said.</summary>
    public int? GetCurrentPlaying_Index() => IsPlayingVoice() ? m_currentPlayingIndex : null;

    /// <inheritdoc cref="GetCurrentPlaying_Index"/>
    public int? GetCurrentPlaying_ID() => IsPlayingVoice() ? m_containVoiceList![m_currentPlayingIndex].VoiceID : null;

    /// <summary>Tells somebody else of the end of the present line.</summary>
    public void SetSoundEndCall(Action? voicePlayedCall) => m_voicePlayedCall = voicePlayedCall;

    /// <summary>The same, where nobody waits for the end yet.</summary>
    public void SoundEndCallAsync(Action? voicePlayedCall)
    {
        SetSoundEndCall(voicePlayedCall);
        StopAtEnd().Forget(this);
    }

    public void Dispose()
    {
        if (m_isDisposed)
            return;
        m_isDisposed = true;
        m_voicePlayedCall = null;
        StopVoice();
        voiceResources.ForEach(static resource => resource.Dispose());
        voiceResources.Clear();
        m_containVoiceList = null;
    }

    private static CharacterVoiceManager_ListParam Unplayable(CharacterVoiceManager_ListParam voice) =>
        new(voice.VoiceID, $"[Debug]データが無いため再生不可能{voice.VoiceID}", false, voice.PossibleTitle);

    private void PlayVoice(int index, Action? voicePlayedCall)
    {
        m_playingVoice = AudioManager.Instance.PlayVoice(characterId, LoadedList()[index].VoiceID);
        m_currentPlayingIndex = index;
        SoundEndCallAsync(voicePlayedCall);
    }

    private async Task StopAtEnd()
    {
        var voice = m_playingVoice;
        await Delay.Until(() => voice?.IsValid != true);
        if (voice == m_playingVoice)
            StopVoice();
    }

    private IReadOnlyList<CharacterVoiceManager_ListParam> LoadedList() =>
        CurrentContainVoiceList ?? throw new InvalidOperationException("読み込みが終わってからリクエストしてください");

    private void RefuseWhenDisposed()
    {
        if (m_isDisposed)
            throw new InvalidOperationException("インスタンスは破棄されています");
    }
}
