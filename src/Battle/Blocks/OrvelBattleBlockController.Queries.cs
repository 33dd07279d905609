using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What stands where: heights, tops and the nearest blocks.</summary>
public partial class OrvelBattleBlockController
{
    /// <summary>Top of a stage without blocks, and what is added to every top.</summary>
    private const float Margin = 0.05f;

    private const float NearMeters = 25, FarthestSquared = 999;

    /// <summary>Top of the structure.</summary>
    public float GetOrvelMaxY() => GetBlockMaxY(GetOrvelMaxYBlockObject(isBackGroundIncluded: true, isDisturbBlockIncluded: false));

    /// <summary>The highest point of one object; the stage's own where it doesn't count.</summary>
    public static float GetBlockMaxY(OrvelObjectBase? placed) =>
        placed is null or OrvelObject { isSetted: false } ? Margin : placed.Object.WorldPosition.Y + MathF.Max(0, HighestPoint(placed).Y) + Margin;

    /// <summary>The highest point of the structure; none without blocks.</summary>
    public Vector2? GetOrvelMaxPos(bool isBackGroundIncluded, bool isDisturbBlockIncluded)
    {
        if (GetOrvelMaxYBlockObject(isBackGroundIncluded, isDisturbBlockIncluded) is { } top)
            return top.Object.WorldPosition + HighestPoint(top);
        return isBackGroundIncluded ? battleMain.baseGroundManager.getUseBackGround()?.Object.WorldPosition : null;
    }

    public static Vector2 GetBlockMaxYPos(OrvelObjectBase placed) =>
        HighestPoint(placed) is { Y: > 0 } point ? placed.Object.WorldPosition + point : placed.Object.WorldPosition;

    /// <summary>Loose blocks near the top, the highest first.</summary>
    public List<OrvelObject> GetOrvelMaxYBlockObjectByRange(int range) =>
        [.. Blocks.Where(static x => x is { isSetted: true, isDisturbBlock: false, isIgnoreOrvelBlock: false, isRock: false, isAerialRock: false, IsAdhesive: false })
            .OrderByDescending(MiddleHeight).Take(range)];

    /// <summary>The settled block nearest a point, among those that lie up to 25 meters below it.</summary>
    public OrvelObject? GetSearchNearestOrvelBlockObject(float searchx, float searchy)
    {
        var near = NearMeters * LineManager.OneMeter;
        var middle = new Vector2(searchx, searchy - near / 2);
        return Blocks.Where(x => x is { isSetted: true, isIgnoreOrvelBlock: false } && x.Object.WorldPosition.Y <= searchy && x.Object.WorldPosition.Y >= searchy - near)
            .Where(x => Vector2.DistanceSquared(x.Object.WorldPosition, middle) < FarthestSquared)
            .MinBy(x => Vector2.DistanceSquared(x.Object.WorldPosition, middle));
    }

    public int GetBlockNum_Attribute(int chkattribute) => Blocks.Count(x => !x.isIgnoreOrvelBlock && x.attribute == chkattribute);

    public Vector2 GetLastSpawnOrvelObjectPosition() => LastSpawnOrvelObject?.Object.WorldPosition ?? Vector2.Zero;

    /// <summary>The dropped block has touched something and lies beside the ground.</summary>
    public bool CheckWarningFallBlock(Area safeAreaRect) =>
        isFall && LastSpawnOrvelObject is { isHitGround: true } last
        && (last.Object.WorldPosition.X < safeAreaRect.Min.X || last.Object.WorldPosition.X > safeAreaRect.Max.X);

    public Vector2 GetWarningEffectPos() => GetLastSpawnOrvelObjectPosition();

    /// <summary>The settled object whose middle lies highest; of equal ones the older. With the ground included, none where that lies higher.</summary>
    public OrvelObjectBase? GetOrvelMaxYBlockObject(bool isBackGroundIncluded, bool isDisturbBlockIncluded)
    {
        var top = SpawnorvelObjects.Where(x => x is OrvelObject block ? block.isSetted : isDisturbBlockIncluded).MaxBy(MiddleHeight);
        return top == null || (isBackGroundIncluded && MiddleHeight(top) <= battleMain.baseGroundManager.Top) ? null : top;
    }

    private static float MiddleHeight(OrvelObjectBase placed) => placed.Object.WorldPosition.Y + placed.Collider.Bounds.Size.Y / 2;

    /// <summary>From the object's own place, as it lies now.</summary>
    private static Vector2 HighestPoint(OrvelObjectBase placed)
    {
        var highest = new Vector2(0, float.MinValue);
        foreach (var point in placed.Outline)
            if (placed.Object.ToWorld(point) - placed.Object.WorldPosition is var turned && turned.Y > highest.Y + 1e-6f)
                highest = turned;
        return highest.Y == float.MinValue ? Vector2.Zero : highest;
    }
}
