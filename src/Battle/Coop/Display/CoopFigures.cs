using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

internal static class CoopFigures
{
    /// <summary>Shows the first of a player's party; the prefab's figure stays until it has come.</summary>
    public static void ShowMiniature(this Figure figure, CoopPlayerData player)
    {
        if (player.Leader is { } leader)
            figure.ShowMiniature(leader.graId);
    }
}
