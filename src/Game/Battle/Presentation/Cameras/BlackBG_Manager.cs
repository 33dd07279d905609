using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Darkens the background behind enemies and attackers; red for the strike of the whole party.</summary>
public sealed class BlackBG_Manager : Component
{
    private readonly Image _red = null!;
    private readonly ClipPlayer _redClips = null!;
    private bool _isRedGoing;

    public ClipPlayer BaseAnimation { get; set; } = null!;

    public void SetActive_Red_BGImage(bool on)
    {
        _isRedGoing = false;
        _redClips.Stop();
        _red.Alpha = 1;
        _red.Object.IsOn = on;
    }

    /// <summary>The red fades and goes.</summary>
    public void StartAnimation_Red_BGImage_AllAttackEnd()
    {
        _isRedGoing = _red.Object.IsOn;
        if (_isRedGoing)
            _redClips.Play();
    }

    protected override void OnFrame()
    {
        if (_isRedGoing && !_redClips.IsPlaying)
            SetActive_Red_BGImage(false);
    }

    internal void Play(string clip)
    {
        BaseAnimation.Object.IsOn = true;
        BaseAnimation.Play(clip);
    }
}
