using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A display that comes from the edge, and leaves there.</summary>
public sealed class CoopSlidingDisplay : Component
{
    /// <summary>How it comes and leaves.</summary>
    private readonly string _in = "hud_in_right", _out = "hud_out_right";

    private bool? _isIn;

    public void Show(bool on)
    {
        if (on == (_isIn ?? Object.IsOn))
            return;
        _isIn = on;
        if (on)
            Object.IsOn = true;
        var clips = this.Get<ClipPlayer>()!;
        clips.Play(on ? _in : _out);
        if (!on)
            Leave(clips).Forget(this);
    }

    private async Task Leave(ClipPlayer clips)
    {
        await clips.WaitForEnd();
        Object.IsOn = _isIn == true;
    }
}
