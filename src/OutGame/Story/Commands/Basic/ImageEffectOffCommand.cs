/*
 * Fades out whatever image effects are found below the camera's object, then destroys them.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Takes all image effects away.</summary>
internal sealed class ImageEffectOffCommand(StoryRow row) : StoryFadeCommand(row)
{
    private const float UsualSeconds = 0.4f;

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Camera?.Object.AllBelow<StoryImageEffect>() is not { Count: > 0 } effects)
            return null;
        // All run down from 1 together, whatever their strength was, and are destroyed only when
        // the tween is over.
        return WaitFor(Tween.Number(engine.Camera.Object, 1, 0, Number(1, UsualSeconds), strength => effects.ForEach(x => x.Strength = strength))
            .Then(() => effects.ForEach(static x => x.Destroy())));
    }
}
