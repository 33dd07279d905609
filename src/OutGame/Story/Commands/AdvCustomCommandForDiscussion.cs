using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The commands of small talks, which are told over another screen.</summary>
public static class AdvCustomCommandForDiscussion
{
    public static StoryCommand? CreateCustomCommand(StoryRow row) => row.Command switch
    {
        "ChangeSpeechBubble" => new AdvChangeSpeechBubbleImageForDiscussion(row),
        "SetCharacterInFrame" => new AdvSetCharacterInFrame(row),
        _ => null,
    };
}
