using System.Numerics;
using MessagePack;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A block as the other side draws it.</summary>
/// <param name="X">Measured from the middle of its ground.</param>
[MessagePackObject]
public readonly record struct SharedBlock(
    [property: Key(0)] int Id, [property: Key(1)] int SpawnKindNum, [property: Key(2)] int SpawnType, [property: Key(3)] int SpawnTypeNum,
    [property: Key(4)] float X, [property: Key(5)] float Y, [property: Key(6)] float Angle, [property: Key(7)] bool IsRock)
{
    [IgnoreMember]
    public Vector2 Place => new(X, Y);

    public static SharedBlock Of(OrvelObject block, SceneObject ground)
    {
        var place = block.Object.WorldPosition - new Vector2(ground.WorldPosition.X, 0);
        return new SharedBlock(block.id, block.spawnKindNum, block.spawnType, block.spawnTypeNum, place.X, place.Y, block.Object.WorldAngle, block.isRock);
    }

    public OrvelObjectLogManager.OrvelObjectLogData ToLog() => new()
    {
        id = Id,
        spawnKindNum = SpawnKindNum,
        spawnType = SpawnType,
        spawnTypeNum = SpawnTypeNum,
        isRock = IsRock,
    };
}
