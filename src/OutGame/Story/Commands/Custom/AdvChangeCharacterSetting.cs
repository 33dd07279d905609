using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Moves somebody on the stage, or changes how large he is.</summary>
internal sealed class AdvChangeCharacterSetting(StoryRow row) : StoryCommand(row)
{
    private const float MovingSeconds = 0.25f;

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Stage.Find(Row.Arg(1)) is not { Offset: { } offset })
            return null;
        var (way, scale) = (Vector2.Zero, Vector2.Zero);
        new StoryOptions()
            .Number("x", x => way.X = x)
            .Number("y", y => way.Y = y)
            .Number("sx", x => scale.X = x)
            .Number("sy", y => scale.Y = y)
            .Read(Row.Arg(2));
        if (scale != Vector2.Zero)
            AdvCustomCommandUtils.SetScale(offset, scale);
        if (way != Vector2.Zero)
            Move(offset.Object, way);
        return null;
    }

    /// <summary>Ways add up, also where one begins before the last has been gone.</summary>
    private static void Move(SceneObject who, Vector2 way)
    {
        var gone = 0f;
        Tween.Run(who, MovingSeconds, share =>
        {
            who.Position += way * (share - gone);
            gone = share;
        }).With(Ease.OutQuad);
    }
}
