using Orvel.Engine;
using static Orvel.Game.DefineStoryScene;

namespace Orvel.OutGame;

/// <summary>The commands of small talks, which are told over another screen.</summary>
public static class AdvCustomCommandForDiscussion
{
    public static StoryCommand? CreateCustomCommand(StoryRow row) => row.Command switch
    {
        COMMAND_CHANGE_SPEECH_BUBBLE => new AdvChangeSpeechBubbleImageForDiscussion(row),
        COMMAND_SET_CHARACTER_IN_FRAME => new AdvSetCharacterInFrame(row),
        _ => null,
    };
}
