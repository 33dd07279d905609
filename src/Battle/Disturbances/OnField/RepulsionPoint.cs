using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A puffer fish that comes from its own side of the structure and blows.</summary>
public sealed class RepulsionPoint : ForcePoint
{
    private const float Way = 10, AppearTime = 1;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_REPULSION;

    protected override int Direction => -1;

    protected override void Appear(Action? whenThere)
    {
        Object.Position += new Vector2(basePos.X < 0 ? -Way : Way, 0);
        Object.Jump();
        Tween.Move(Object, basePos, AppearTime).With(Ease.OutCubic).Then(() => isAppeared = true);
        whenThere?.Invoke();
    }

    protected override void Restore() { }
}
