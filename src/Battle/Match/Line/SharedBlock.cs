using System.Numerics;
using MessagePack;
using Orvel.Engine;
using static Orvel.InGame.OrvelObjectLogManager;

namespace Orvel.InGame;

/// <summary>A part of a tower as the other side draws it.</summary>
/// <param name="ObjectType">A block, or what a disturbance has dropped.</param>
/// <param name="X">Measured from the middle of its ground.</param>
[MessagePackObject]
public readonly record struct SharedBlock(
    [property: Key(0)] int Id, [property: Key(1)] int ObjectType, [property: Key(2)] int SpawnKindNum, [property: Key(3)] int SpawnType, [property: Key(4)] int SpawnTypeNum,
    [property: Key(5)] float X, [property: Key(6)] float Y, [property: Key(7)] float Angle, [property: Key(8)] BlockLook Looks)
{
    [IgnoreMember]
    public Vector2 Place => new(X, Y);

    public static SharedBlock Of(OrvelObjectBase placed, SceneObject ground)
    {
        var (place, angle) = (placed.Object.WorldPosition - new Vector2(ground.WorldPosition.X, 0), placed.Object.WorldAngle);
        if (placed is not OrvelObject block)
            return new SharedBlock(placed.id, ORVELOBJ_LOGDATA_OBJTYPE_DISTURBOBJ, ((DisturbOrvelObject)placed).StatusType, 0, 0, place.X, place.Y, angle, BlockLook.Plain);
        var looks = block.Looks & ~BlockLook.Gleam; // too soft to be seen from there
        return new SharedBlock(block.id, ORVELOBJ_LOGDATA_OBJTYPE_ORVELBLOCKOBJ, block.spawnKindNum, block.spawnType, block.spawnTypeNum, place.X, place.Y, angle, looks);
    }

    public OrvelObjectLogData ToLog() => new()
    {
        id = Id,
        objecttype = ObjectType,
        spawnKindNum = SpawnKindNum,
        spawnType = SpawnType,
        spawnTypeNum = SpawnTypeNum,
    };
}
