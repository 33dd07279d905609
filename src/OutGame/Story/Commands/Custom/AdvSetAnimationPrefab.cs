/*
 * Makes an animation from a prefab under a stage layer, puts it at the layer's top plus the offset
 * from the third argument, and lets the row wait until it has played. Prepare loads the prefab
 * beforehand under the same path that Run uses, and Skip stops the player that Run has kept.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Plays something prepared in a frame of the stage, such as falling leaves; over the head of who stands there.</summary>
internal sealed class AdvSetAnimationPrefab(StoryRow row) : StoryCommand(row)
{
    private string Path => DefinePaths.GetAnimationPrefabPath(Row.Arg(1));

    private ClipPlayer? _animation;

    public override Task Prepare(StoryEngine engine) => Row.Arg(1) == "" ? Task.CompletedTask : Resources.Load<Prefab>(Path);

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (Row.Arg(1) == "" || engine.Stage.Find(Row.Arg(2)) is not { } layer)
            return null;
        var place = Vector2.Zero;
        // The option z is accepted but has no effect, as the place has only two dimensions.
        new StoryOptions().Number("x", x => place.X = x).Number("y", y => place.Y = y).Number("z", static _ => { }).Read(Row.Arg(3));
        layer.Appear();
        _animation = layer.Animation = Prefab.Load(Path).Make<ClipPlayer>(layer.Object);
        _animation.Object.Position = layer.Top + place;
        _animation.Play();
        return WaitForEnd(_animation);
    }

    public override void Skip(StoryEngine engine) => _animation?.Stop();

    private static IEnumerator WaitForEnd(ClipPlayer animation)
    {
        while (animation.IsPlaying)
            yield return null;
    }
}
