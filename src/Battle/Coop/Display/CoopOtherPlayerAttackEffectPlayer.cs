using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Another player strikes the boss: the first of his party flies in.</summary>
public sealed class CoopOtherPlayerAttackEffectPlayer : Component
{
    private readonly ClipPlayer effectAnimation = null!;
    private readonly Figure miniCharaRenderer = null!;
    private readonly SceneObject _hit = null!, _number = null!;

    private Vector2 _target;
    private bool _isHit;

    public void SetUp(CoopPlayerData player) => miniCharaRenderer.ShowMiniature(player);

    /// <summary>Ends when the blow lands; false when an earlier one is still to be seen.</summary>
    public async Task<bool> Strike(Placement start, Vector2 target, bool isSkill)
    {
        if (Object.IsOn)
            return false;
        _isHit = _hit.IsOn = false;
        Object.IsOn = true;
        (Object.WorldPosition, Object.Angle, Object.Scale) = start;
        (_number.Angle, _number.Scale) = (-start.Angle * start.Scale.X, start.Scale); // turned and mirrored back, it can be read
        _target = target;
        effectAnimation.Play(isSkill ? "Coop_OtherPlayer_SPAttack" : "Coop_OtherPlayer_NormalAttack");
        Leave().Forget(this);
        await Delay.Until(() => _isHit || !Object.IsOn, EndToken);
        return true;
    }

    /// <summary>Told by the clip.</summary>
    public void HitEffect()
    {
        _hit.WorldPosition = _target;
        _isHit = _hit.IsOn = true;
    }

    private async Task Leave()
    {
        await effectAnimation.WaitForEnd();
        Object.IsOn = false;
    }
}
