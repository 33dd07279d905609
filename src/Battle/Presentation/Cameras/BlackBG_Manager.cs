using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Darkens the background behind enemies and attackers; red for the strike of the whole party.</summary>
public sealed class BlackBG_Manager : Component
{
    private const string RedFade = "red_fade";

    private readonly ClipPlayer _red = null!;
    private bool _isRedGoing;

    public ClipPlayer BaseAnimation { get; set; } = null!;

    public void SetActive_Red_BGImage(bool on)
    {
        _isRedGoing = false;
        _red.Show(RedFade, 0);
        _red.Object.IsOn = on;
    }

    /// <summary>The red fades and goes.</summary>
    public void StartAnimation_Red_BGImage_AllAttackEnd()
    {
        _isRedGoing = _red.Object.IsOn;
        if (_isRedGoing)
            _red.Play(RedFade);
    }

    protected override void OnFrame()
    {
        if (_isRedGoing && !_red.IsPlaying)
            SetActive_Red_BGImage(false);
    }

    internal void Play(string clip)
    {
        BaseAnimation.Object.IsOn = true;
        BaseAnimation.Play(clip);
    }
}
