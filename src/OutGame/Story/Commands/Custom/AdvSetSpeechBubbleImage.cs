/*
 * Switches between the two bubble objects and moves the speech by arguments 2 and 3.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Chooses between the round bubble and that of a shout, and moves it.</summary>
internal sealed class AdvSetSpeechBubbleImage(StoryRow row) : StoryCommand(row)
{
    private const string Jagged = "とげとげ";

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (Row.Arg(1) == "")
            Log.Error("Arg1にて「とげとげ吹き出し or 吹き出し」を入力してください");
        var window = engine.Window;
        // It is enough that the argument contains the word; anything else, an empty argument
        // included, turns the round bubble on.
        var isJagged = Row.Arg(1).Contains(Jagged, StringComparison.Ordinal);
        window.Bubble.Object.IsOn = !isJagged;
        window.BalloonJagged?.Object.IsOn = isJagged;
        window.MoveSpeech(new Vector2(Number(2, 0), Number(3, 0)));
        return null;
    }
}
