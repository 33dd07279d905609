/*
 * Swaps the pictures of the speech bubble and its next icon for those of one set, under names such
 * as A_Left for set A and pattern Left. Prepare loads the picture of each pattern and of Next; Run
 * checks the pattern against Patterns and then looks for its picture before Show assigns anything.
 * A subclass gets another set of words and targets by overriding Patterns and Show.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Gives the bubble the picture that points to who speaks.</summary>
internal class AdvChangeSpeechBubbleImage(StoryRow row) : StoryCommand(row)
{
    private const string Next = "Next";

    protected virtual string[] Patterns { get; } = ["Left", "Right", "Center"];

    protected string Set => Row.Arg(1);

    protected string Pattern => Row.Arg(2);

    public override Task Prepare(StoryEngine engine) => Task.WhenAll(Patterns.Append(Next).Select(x => engine.LoadPicture($"{Set}_{x}")));

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (!Patterns.Contains(Pattern))
            Log.Error($"Arg2にて({string.Join(',', Patterns.Select(x => $"{Set}_{x}"))})のいずれかを指定してください");
        else if (engine.FindPicture($"{Set}_{Pattern}") == null)
            Log.Error($"{Pattern}は無効です、{Set}_{Pattern}を登録してください");
        else
            Show(engine);
        return null;
    }

    /// <summary>
    /// Runs only after the chosen pattern's picture has been found; a missing Next picture is
    /// logged by SetPicture and leaves the icon as it was.
    /// </summary>
    protected virtual void Show(StoryEngine engine)
    {
        SetPicture(engine, engine.Window.Bubble, Pattern);
        SetPicture(engine, engine.Window.NextIcon, Next);
    }

    protected void SetPicture(StoryEngine engine, Image? image, string pattern)
    {
        if (engine.FindPicture($"{Set}_{pattern}") is { } picture)
            image?.Sprite = picture;
        else
            Log.Error($"{Set}_{pattern}が存在しません。");
    }
}
