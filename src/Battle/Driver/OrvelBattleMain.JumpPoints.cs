/*
 * Finds the points of the party's climb by working down from the topmost block in steps of 25
 * meters, and starts from a cell of the base ground when no lower block is found.
 */
using System.Numerics;

namespace Orvel.InGame;

/// <summary>The way on which the party jumps up the structure.</summary>
public abstract partial class OrvelBattleMain
{
    private const float JumpMeters = 25;
    private const int MostJumps = 2;

    /// <summary>From the lowest point to the top, from side to side; empty without blocks.</summary>
    public List<Vector2> GetOrvelJumpUpPointList()
    {
        if (blockController.GetOrvelMaxYBlockObject(isBackGroundIncluded: false, isDisturbBlockIncluded: false) is not { } top)
            return [];
        List<Vector2> points = [OrvelBattleBlockController.GetBlockMaxYPos(top)];
        var side = points[0].X < 0 ? 1f : -1f;
        var height = points[0].Y - JumpMeters * LineManager.OneMeter;
        // Each block found becomes the new first point, and the next search aims across the middle
        // from it: a top at X -2 searches at X 1, and a block at X 1.5 then makes the next search
        // at X -1. At most two blocks join the top, so the list never exceeds three points.
        while (points.Count <= MostJumps && blockController.GetSearchNearestOrvelBlockObject(side, height) is { } block)
        {
            points.Insert(0, block.Object.WorldPosition);
            side = points[0].X < 0 ? 1 : -1;
            height -= JumpMeters * LineManager.OneMeter;
        }
        if (points.Count == 1)
            points.Insert(0, GetSearchNearestBaseObjectCenterPoint(side, blockController.FixedOrvelMaxY));
        return points;
    }

    public Vector2 GetSearchNearestBaseObjectCenterPoint(float searchx, float searchy) =>
        baseGroundManager.getUseBackGround()?.FindNearestCell(new Vector2(searchx, searchy)) ?? new Vector2(searchx, searchy);
}
