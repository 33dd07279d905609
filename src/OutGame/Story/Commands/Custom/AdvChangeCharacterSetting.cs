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
            Tween.Move(offset.Object, offset.Object.Position + way, MovingSeconds).With(Ease.OutQuad);
        return null;
    }
}
