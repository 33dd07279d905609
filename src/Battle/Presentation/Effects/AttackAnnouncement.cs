using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What the party's attack builds on: the height it has reached, its trick points.</summary>
public sealed class AttackAnnouncement : Component
{
    private readonly Label _text = null!;
    private float _timeLeft;

    /// <param name="seconds">For how long it is to be read, from when nothing hides it.</param>
    public void Open(string text, float seconds = float.PositiveInfinity)
    {
        _text.Text = text;
        _timeLeft = seconds;
        Object.IsOn = true;
    }

    public void Close() => Object.IsOn = false;

    /// <summary>Hidden again, it has been read.</summary>
    protected override void OnDisabled() => Close();

    protected override void OnFrame()
    {
        _timeLeft -= Clock.FrameTime;
        if (_timeLeft <= 0)
            Close();
    }
}
