/*
 * Finds the effect named in the first argument, adds it to the camera's object and raises its
 * strength from 0 to 1. It stays there after the command has ended, until ImageEffectOffCommand
 * fades it out and destroys it.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets an image effect come over the stage. One of each kind can be there.</summary>
internal sealed class ImageEffectCommand(StoryRow row) : StoryFadeCommand(row)
{
    private const float UsualSeconds = 0.4f;

    /// <summary>
    /// Names as the rows write them, matched with case; a new effect needs an entry here to be
    /// reachable.
    /// </summary>
    private static readonly Dictionary<string, Func<SceneObject, StoryImageEffect>> Known = new()
    {
        ["colorfade"] = static x => x.Add<ColorFadeForPipeline>(),
        ["rulefade"] = static x => x.Add<RuleFadeForPipeline>(),
        ["gray"] = static x => x.Add<GrayscaleForPipeline>(),
        ["sepia"] = static x => x.Add<SepiaToneForPipeline>(),
        ["negative"] = static x => x.Add<NegaPosiForPipeline>(),
        ["mosaic"] = static x => x.Add<MosaicForPipeline>(),
        ["fisheye"] = static x => x.Add<FishEyeForPipeline>(),
        ["vortex"] = static x => x.Add<VortexForPipeline>(),
        ["twirl"] = static x => x.Add<TwirlForPipeline>(),
        ["trace"] = static x => x.Add<MotionBlurForPipeline>(),
        ["tint"] = static x => x.Add<ScreenOverlayForPipeline>(),
        ["bloom"] = static x => x.Add<BloomForPipeline>(),
        ["blur"] = static x => x.Add<BlurForPipeline>(),
    };

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Camera is not { } camera)
            return null;
        // A wrong name is logged and costs only the effect, not the story.
        if (!Known.TryGetValue(Row.Arg(1), out var make))
        {
            Log.Error($"There is no image effect '{Row.Arg(1)}'.");
            return null;
        }
        var effect = make(camera.Object);
        // Set before the tween starts, so that the effect does not flash up at whatever strength
        // it is created with.
        effect.Strength = 0;
        return WaitFor(Tween.Number(camera.Object, 0, 1, Number(2, UsualSeconds), strength => effect.Strength = strength));
    }
}
