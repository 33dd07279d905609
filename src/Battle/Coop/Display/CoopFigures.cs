using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

internal static class CoopFigures
{
    /// <summary>Shows the first of a player's party; the prefab's figure stays until it has come.</summary>
    public static void ShowMiniature(this Figure figure, CoopPlayerData player)
    {
        if (player.Leader is { } leader)
            Resources.Load<Skeleton>(DefinePaths.INGAME_MINICHARA_SKELETONPATH(leader.graId), x => figure.Skeleton = x, static error => Log.Warning(error.Message));
    }
}
