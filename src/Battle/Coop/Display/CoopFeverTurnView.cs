using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>How long the fever still lasts.</summary>
public sealed class CoopFeverTurnView : Component
{
    private readonly Label leftTurnLabel = null!;

    public void UpdateLeftTurn(int leftTurn) => leftTurnLabel.Text = $"{leftTurn}";
}
