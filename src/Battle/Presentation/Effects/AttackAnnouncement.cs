using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What the party's attack builds on: the height it has reached, its trick points.</summary>
public sealed class AttackAnnouncement : Component
{
    private readonly Label _text = null!;

    public void Open(string text)
    {
        _text.Text = text;
        Object.IsOn = true;
    }

    public void Close() => Object.IsOn = false;
}
