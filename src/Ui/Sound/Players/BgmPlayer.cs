using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Plays one piece of music at a time.</summary>
public sealed class BgmPlayer : PlayerBase
{
    public const float DEFAULT_FADE_OUT_TIME = 0.5f;
    public const float DEFAULT_FADE_IN_TIME = 0;
    public const float DEFAULT_FADE_IN_START_OFFSET = 0.5f;

    private readonly CuePlayer _player = SoundManager.GetPlayer(SoundType.Bgm);
    private readonly Fader _fader = new();
    private SoundPlayback? _currentPlayback;

    public BgmPlayer() : base(SoundType.Bgm) => _player.Fader = _fader;

    /// <summary>Lets a piece take the place of the present one. The same piece goes on as it is.</summary>
    /// <param name="fadeInStartOffset">How long the piece waits while another one fades out.</param>
    public SoundPlayback Play(
        string cueName, float fadeOutTime = DEFAULT_FADE_OUT_TIME, float fadeInStartOffset = DEFAULT_FADE_IN_START_OFFSET, float fadeInTime = DEFAULT_FADE_IN_TIME)
    {
        if (_currentPlayback?.Name == cueName)
            return _currentPlayback;
        (_fader.OutTime, _fader.InTime, _fader.InOffset) = (fadeOutTime, fadeInTime, IsPlaying ? fadeInStartOffset : 0);
        var playback = PlayCore(cueName);
        if (!playback.IsValid)
            Stop(fadeOutTime);
        return _currentPlayback = playback;
    }

    public void Stop(float fadeOutTime = DEFAULT_FADE_OUT_TIME)
    {
        _currentPlayback = null;
        _fader.OutTime = fadeOutTime;
        _player.Stop();
        Forget();
    }
}
