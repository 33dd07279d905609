using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A figure after the growth, and how much it has gained.</summary>
public sealed class ResultRow : Component
{
    private Label _value = null!;
    private Label _gain = null!;

    public void Show(int before, int after) => (_value.Text, _gain.Text) = ($"{after:N0}", $"(+{after - before:N0})");
}
