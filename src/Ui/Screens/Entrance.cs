using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Something that comes with one clip and leaves with another.</summary>
public sealed class Entrance : Component
{
    private readonly string _in = "", _out = "";

    private bool? _isIn;
    private double _toggledAt = double.NegativeInfinity;

    /// <summary>It is here, or on its way in.</summary>
    public bool IsIn => _isIn ?? Object.IsOn;

    /// <summary>For the button that brings it and takes it away: the second of two quick taps would undo the first.</summary>
    public void Toggle()
    {
        if (Clock.RealTime < _toggledAt + Input.SecondsOfDoubleTap)
            return;
        _toggledAt = Clock.RealTime;
        Show(!IsIn);
    }

    public void Show(bool on)
    {
        if (on == IsIn)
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
        Object.IsOn = IsIn;
    }
}
