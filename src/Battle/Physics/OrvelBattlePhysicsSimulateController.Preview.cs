using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Shows where the held block would land, while a skill grants it: a copy falls in a trial over the frozen structure. The
/// trial is made again only when the block has moved.
/// </summary>
public partial class OrvelBattlePhysicsSimulateController
{
    private const int TrialSteps = 150;
    private const float PreviewDepth = -8;

    public static readonly Color PreviewColor = new(0.5f, 0.5f, 0.5f, 0.5f);

    private (OrvelObject? Block, Vector2 Position, float Angle, int Structure) _shown;

    public void ShadowUpdate()
    {
        if (Blocks.ForShadowOrvelObject is not { } body || Blocks.ForShadowOrvelObjectView is not { } view)
            return;
        var isGranted = battleMain.fieldStatusManagerObj.CheckFieldStatus(FieldStatusManager.FieldStatus.FIELDSTATUS_SHADOWGUIDE);
        if (!isGranted || Blocks.MovableOrvelObject is not { } held || Blocks.isFall)
        {
            view.Picture.Alpha = 0;
            _shown = default;
            return;
        }
        var now = (held, held.Object.WorldPosition, held.Object.WorldAngle, DescribeStructure());
        if (_shown == now)
            return;
        _shown = now;
        LetFall(body, held);
        Show(view, body);
    }

    /// <summary>Where a block of this kind would come to rest if it fell from a place.</summary>
    internal Vector2 FindLanding(OrvelObject original, OrvelObject from)
    {
        var body = Blocks.BlockPool.Get(original, from.Object.WorldPosition);
        body.SetShadow();
        LetFall(body, from);
        var landing = body.Object.WorldPosition;
        Blocks.BlockPool.Return(body);
        return landing;
    }

    /// <summary>Everything but the trial's body stands still, and nothing hears of its contacts.</summary>
    private void LetFall(OrvelObject body, OrvelObject held)
    {
        body.Object.WorldPosition = held.Object.WorldPosition;
        body.Object.WorldAngle = held.Object.WorldAngle;
        held.Collider.IsOn = false;
        body.Object.IsOn = true;
        body.Stop();
        body.Body.IsLive = body.Body.FreezesX = body.Body.FreezesAngle = true;
        World.Gravity = new Vector2(0, -GravityOfEarth);
        for (var i = 0; i < TrialSteps && !HasLanded(body, i); i++)
            World.Step(RIGIDSIMULATEACCURACYTIME);
        ResetGravity();
        body.Body.IsLive = false;
        body.Object.IsOn = false;
        held.Collider.IsOn = true;
    }

    /// <summary>Changes whenever something in the structure does.</summary>
    private int DescribeStructure()
    {
        var description = new HashCode();
        foreach (var placed in Blocks.SpawnorvelObjects)
            if (placed != Blocks.MovableOrvelObject)
                description.Add((placed.id, placed.Object.WorldPosition, placed.Object.WorldAngle));
        return description.ToHashCode();
    }

    private static bool HasLanded(OrvelObject body, int step) => step > 5 && body.Body.Velocity.Y > -0.01f;

    private static void Show(OrvelObject view, OrvelObject body)
    {
        view.Object.WorldPosition = body.Object.WorldPosition;
        view.Object.WorldAngle = body.Object.WorldAngle;
        view.Object.Depth = PreviewDepth;
        view.Object.IsOn = true;
        view.Picture.Color = PreviewColor;
    }
}
