using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A badge that counts what waits for the player. Nothing waits, nothing is shown.</summary>
public sealed class CountBadge : Component
{
    private Label label = null!;

    public void Show(int count)
    {
        Object.IsOn = DefineEtc.TryShowBadge(count, out var shown);
        label.Text = $"{shown}";
    }
}
