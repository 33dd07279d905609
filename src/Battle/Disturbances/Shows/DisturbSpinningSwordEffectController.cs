using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A wheel of fans unfolds beside the structure.</summary>
public sealed class DisturbSpinningSwordEffectController : DisturbEffectControllerBase
{
    private const float INCOMINGDURATION_WAIT = 1.5f;

    private bool _isUnfolding;

    /// <summary>It turns at full speed.</summary>
    public bool IsThere { get; private set; }

    /// <summary>The clip only shows how it comes.</summary>
    public override void EnemyDisturb_BlackBGEnd()
    {
        if (!_isUnfolding)
            base.EnemyDisturb_BlackBGEnd();
    }

    public void Init(Vector2 place, float size)
    {
        (Object.Position, Size, _isUnfolding) = (place, size, true);
        Start(Unfold());
    }

    private IEnumerator Unfold()
    {
        yield return Wait.Seconds(INCOMINGDURATION_WAIT);
        IsThere = true;
        TellOver();
    }
}
