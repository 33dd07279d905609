/*
 * Moves a mine from side to side around basePos: reading FirstPlace creates the Swing, so that
 * must happen before OnFrame first moves the mine, which it does only between appearing and ending
 * or being hit.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A firework that swings beside the structure.</summary>
public sealed class MobileMine : FloatMine
{
    private Swing? _swing;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_MOBILEMINE;

    protected override bool IsMobile => true;

    protected override Vector2 FirstPlace => basePos + new Vector2((_swing ??= new Swing(battlemainobj)).X, 0);

    protected override void OnFrame()
    {
        if (isAppeared && !isEnd && !isHit)
            MoveTo(basePos + new Vector2(_swing!.Go(Clock.FrameTime), 0));
        base.OnFrame();
    }
}
