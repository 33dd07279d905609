using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A banner that comes over whatever is on the screen, and goes by itself.</summary>
public abstract class MissionNotice_Base : Component
{
    private ClipPlayer noticeAnimation = null!;
    private ExtendsText text = null!;

    /// <summary>It is to be seen.</summary>
    public bool IsPlaying => Object.IsOn;

    protected void Play(string message)
    {
        text.Text = message;
        Object.IsOn = true;
        noticeAnimation.Play();
    }

    protected override void OnCreated()
    {
        noticeAnimation.Ended.Add(() => Object.IsOn = false);
        Object.IsOn = false;
    }
}
