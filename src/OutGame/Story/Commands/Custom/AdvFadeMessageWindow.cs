using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets the bubble come or go, or only what is written in it.</summary>
internal sealed class AdvFadeMessageWindow(StoryRow row) : StoryFadeCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        if (Row.Arg(2) is not ("FadeIn" or "FadeOut"))
            Log.Error("Arg2にて(FadeIn,FadeOut)のいずれかを指定してください");
        var (goal, speech, words) = (Row.Arg(2) == "FadeOut" ? 0 : 1, engine.Window.Speech, engine.Window.Words);
        if (speech.Alpha == 0 && !Truth(4))
            words.Alpha = 1; // The bubble comes with what is written in it.
        var group = Truth(4) || (goal == 1 && speech.Alpha == 1) ? words : speech;
        if (group.Alpha == goal)
            return null;
        return WaitFor(Tween.Number(group.Object, group.Alpha, goal, Number(3, 1), alpha => group.Alpha = alpha));
    }
}
