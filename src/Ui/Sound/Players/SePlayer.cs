using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Plays effects, which may be kept from sounding twice in one moment.</summary>
public sealed class SePlayer() : PlayerBase(SoundType.Se)
{
    private const float OneMoment = 0.05f;

    private readonly List<SoundPlayback> _exclusionList = [];

    /// <summary>A cue that several ask for in one moment sounds once: more of it would only be louder.</summary>
    public SoundPlayback Play(string cueName, float volume = 1, float pitch = 0) =>
        FindLast(cueName) is { } twin && twin.GetPlayTime() < OneMoment && twin.GetPitch() == pitch ? twin : PlayCore(cueName, volume, pitch);

    /// <summary>Plays nothing while the same cue, played in this way, has sounded for no longer than a time.</summary>
    public SoundPlayback PlayWithExclusion(string cueName, float volume = 1, float exclusionTime = 0)
    {
        var earlier = _exclusionList.Find(playback => playback.IsValid && playback.Name == cueName && playback.GetPlayTime() <= exclusionTime);
        if (earlier != null)
        {
            Log.Warning($"[{cueName}] is rejected.[{exclusionTime:F2}({earlier.GetPlayTime():F2})sec]");
            return new SoundPlayback(cueName);
        }
        var playback = PlayCore(cueName, volume);
        if (playback.IsValid)
            _exclusionList.Add(playback);
        return playback;
    }

    public void Stop() => StopCore();

    public override void Tick(float deltaTime) => _exclusionList.RemoveAll(static playback => !playback.IsValid);
}
