using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The loser's window breaks.</summary>
public sealed class MatchGlassCrackWinController : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly SceneObject _opponent = null!;

    public async Task Play()
    {
        Object.IsOn = true;
        _clips.Play();
        await _clips.WaitForEnd();
        EnemyHidden();
        Object.IsOn = false;
    }

    /// <summary>Told by the clip: behind the glass nothing is left.</summary>
    public void EnemyHidden() => _opponent.IsOn = false;
}
