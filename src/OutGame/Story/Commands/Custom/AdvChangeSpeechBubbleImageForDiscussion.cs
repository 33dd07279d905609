using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The same in small talks, whose bubble has a tail of its own.</summary>
internal sealed class AdvChangeSpeechBubbleImageForDiscussion(StoryRow row) : AdvChangeSpeechBubbleImage(row)
{
    private const string Base = "ベース";

    protected override string[] Patterns { get; } = [Base, "左", "右"];

    protected override void Show(StoryEngine engine)
    {
        SetPicture(engine, engine.Window.Bubble, Base);
        SetPicture(engine, engine.Window.Header, Pattern);
    }
}
