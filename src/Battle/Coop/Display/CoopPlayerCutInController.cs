using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>All players show up together: when the boss comes, and when a fever begins.</summary>
public sealed class CoopPlayerCutInController : Component
{
    private readonly ClipPlayer cutInAnimation = null!;
    private readonly List<CoopPlayerFrame> playerFrames = [];

    private bool _isAnnounced;

    public void SetUp(IReadOnlyList<CoopPlayerData> players)
    {
        foreach (var (frame, player) in playerFrames.Zip(players))
            frame.SetData(player);
    }

    /// <summary>Ends when what the players announce begins, while they are still leaving.</summary>
    public async Task Play(string clip)
    {
        _isAnnounced = false;
        Object.IsOn = true;
        cutInAnimation.Play(clip);
        Leave().Forget(this);
        await Delay.Until(() => _isAnnounced || !Object.IsOn, EndToken);
    }

    /// <summary>Told by the clip: the boss comes.</summary>
    public void BossAdvent_MotionStart() => _isAnnounced = true;

    /// <summary>Told by the clip: the sky of the fever comes.</summary>
    public void FeverBGEffectStart() => _isAnnounced = true;

    private async Task Leave()
    {
        await cutInAnimation.WaitForEnd();
        Object.IsOn = false;
    }
}
