/*
 * Slides its object in or out by a clip, and keeps the last wish in _isIn, so that asking twice
 * for the same does nothing.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A display that comes from the right edge, and leaves there.</summary>
public sealed class CoopSlidingDisplay : Component
{
    private bool? _isIn;

    public void Show(bool on)
    {
        // Before the first call the object's own state counts.
        if (on == (_isIn ?? Object.IsOn))
            return;
        _isIn = on;
        if (on)
            Object.IsOn = true;
        var clips = this.Get<ClipPlayer>()!;
        clips.Play(on ? "hud_in_right" : "hud_out_right");
        if (!on)
            Leave(clips).Forget(this);
    }

    private async Task Leave(ClipPlayer clips)
    {
        await clips.WaitForEnd();
        // Show(true) may have come while the display was leaving; then it has to stay on.
        Object.IsOn = _isIn == true;
    }
}
