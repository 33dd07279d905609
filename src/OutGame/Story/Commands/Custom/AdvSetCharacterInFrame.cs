/*
 * Dresses the figure of a stage frame as a character, with place, scale, flips and type from the
 * third argument. Prepare reads the type so that it can load the right graphic; Run reads the
 * options anew, shows the layer and returns Enter, which finishes the dressing before the stage is
 * put in order. Both passes write to the same fields.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using SkeletonType = Orvel.OutGame.AdvTalkCharacterOffset.SkeletonType;

namespace Orvel.OutGame;

/// <summary>Somebody comes into a frame: the player's own character, or one that a parameter names.</summary>
internal sealed class AdvSetCharacterInFrame(StoryRow row) : StoryCommand(row)
{
    private const string Player = "Player";

    private Vector2 _place, _scale;
    private bool _isFlippedX, _isFlippedY;
    private SkeletonType _type;

    public override Task Prepare(StoryEngine engine)
    {
        ReadOptions(engine, Row.Arg(3));
        return FindGraphic(engine) is > 0 and var id ? AdvCustomCommandUtils.Load(_type, id) : Task.CompletedTask;
    }

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Stage.Find(Row.Arg(1)) is not { Figure: { } figure, Offset: { } offset } layer || FindGraphic(engine) is not (> 0 and var id))
            return null;
        (_place, _scale, _isFlippedX, _isFlippedY, _type) = (default, default, false, false, SkeletonType.Chara);
        // Parameters may have changed since Prepare, so the cell is read a second time. The fields
        // are reset first, or an option found only in the earlier pass would linger.
        ReadOptions(engine, Row.Arg(3));
        layer.Character = Row.Arg(2);
        layer.Appear();
        return Enter(AdvCustomCommandUtils.SetSkeletonAsset(figure, offset, _type, id, _place, _scale, _isFlippedX, _isFlippedY), engine.Stage);
    }

    private static IEnumerator Enter(IEnumerator dressing, StoryStage stage)
    {
        yield return dressing;
        stage.PutBroadBehind();
    }

    private int FindGraphic(StoryEngine engine) =>
        Row.Arg(2) == Player ? AdvCustomCommandUtils.PlayerGraphic(engine) : AdvCustomCommandUtils.FindGraphic(engine, Row.Arg(2));

    /// <summary>
    /// The option param names a parameter whose text is read like a further cell into the same
    /// fields. For the player, skeletontype is overruled and stays Chara.
    /// </summary>
    private void ReadOptions(StoryEngine engine, string cell) => new StoryOptions()
        .Number("x", x => _place.X = x)
        .Number("y", y => _place.Y = y)
        .Number("sx", x => _scale.X = x)
        .Number("sy", y => _scale.Y = y)
        .Truth("fx", isFlipped => _isFlippedX = isFlipped)
        .Truth("fy", isFlipped => _isFlippedY = isFlipped)
        .Word<SkeletonType>("skeletontype", type => _type = Row.Arg(2) == Player ? SkeletonType.Chara : type)
        .Text("param", label => ReadOptions(engine, engine.Parameters.Text(label)))
        .Read(cell);
}
