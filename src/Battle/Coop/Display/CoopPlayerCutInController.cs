using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>All players show up together: when the boss comes, and when a fever begins.</summary>
public sealed class CoopPlayerCutInController : Component
{
    private readonly ClipPlayer cutInAnimation = null!;
    private readonly List<CoopPlayerFrame> playerFrames = [];

    public void SetUp(IReadOnlyList<CoopPlayerData> players)
    {
        foreach (var (frame, player) in playerFrames.Zip(players))
            frame.SetData(player);
    }

    public async Task Play(string clip)
    {
        Object.IsOn = true;
        cutInAnimation.Play(clip);
        await cutInAnimation.WaitForEnd();
        Object.IsOn = false;
    }
}
