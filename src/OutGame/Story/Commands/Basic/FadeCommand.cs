/*
 * Fades the curtain's alpha between 0 and 1, in black or else in white.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets the stage vanish in a colour, or come out of it.</summary>
internal sealed class FadeCommand(StoryRow row) : StoryFadeCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Stage.Curtain is not { } curtain)
            return null;
        // Only "out" covers the stage; any other word uncovers it, from 1 to 0.
        var (from, to) = Row.Arg(1) == "out" ? (0, 1) : (1, 0);
        var color = Row.Arg(2) == "black" ? Color.Black : Color.White;
        curtain.Object.IsOn = true;
        curtain.Color = color.WithAlpha(from);
        // After "out" the curtain stays on and keeps the stage hidden; otherwise it is switched
        // off.
        return WaitFor(Tween.Number(curtain.Object, from, to, Number(3, 0.3f), alpha => curtain.Color = color.WithAlpha(alpha))
            .Then(() => curtain.Object.IsOn = to > 0));
    }
}
