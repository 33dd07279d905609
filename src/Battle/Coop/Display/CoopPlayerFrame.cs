using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A player in the cut-in of all, with the first of his party.</summary>
public sealed class CoopPlayerFrame : Component
{
    private readonly Label playerNameLabel = null!;
    private readonly Figure charaPanel = null!;

    public void SetData(CoopPlayerData player)
    {
        playerNameLabel.Text = player.name.AsPlain();
        if (player.Leader is { } leader)
            Resources.Load<Skeleton>(DefinePaths.INGAME_SPCUTINCHARA_SKELETONPATH(leader.graId), x => charaPanel.SetModelAndInitSkin(x, isSkinEffectOn: true), static error => Log.Warning(error.Message));
    }
}
