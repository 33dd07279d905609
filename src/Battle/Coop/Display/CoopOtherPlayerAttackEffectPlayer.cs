using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Another player strikes the boss: the first of his party flies in.</summary>
public sealed class CoopOtherPlayerAttackEffectPlayer : Component
{
    private readonly ClipPlayer effectAnimation = null!;
    private readonly Figure miniCharaRenderer = null!;
    private readonly SceneObject _hit = null!;

    private bool _isHit;

    public void SetUp(CoopPlayerData player) => miniCharaRenderer.ShowMiniature(player);

    /// <summary>Ends when the blow lands; false when an earlier one is still to be seen.</summary>
    public async Task<bool> Strike(Vector2 place, bool isSkill)
    {
        if (Object.IsOn)
            return false;
        _isHit = _hit.IsOn = false;
        Object.IsOn = true;
        Object.WorldPosition = place;
        Object.Scale = new Vector2(RandomSource.Shared.Next(0, 2) == 0 ? 1 : -1, 1);
        effectAnimation.Play(isSkill ? "Coop_OtherPlayer_SPAttack" : "Coop_OtherPlayer_NormalAttack");
        Leave().Forget(this);
        await Delay.Until(() => _isHit || !Object.IsOn, EndToken);
        return true;
    }

    /// <summary>Told by the clip.</summary>
    public void HitEffect() => _isHit = _hit.IsOn = true;

    private async Task Leave()
    {
        await effectAnimation.WaitForEnd();
        Object.IsOn = false;
    }
}
