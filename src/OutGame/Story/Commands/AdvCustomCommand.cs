/*
 * Turns a row of a scene into the command that its name stands for. AdvCustomAssetBundleLoad hooks
 * CreateCustomCommand to the engine for stories of the type Adventure, while small talks use
 * AdvCustomCommandForDiscussion; a command meant for both needs an entry in each.
 */
using Orvel.Engine;
using static Orvel.Game.DefineStoryScene;

namespace Orvel.OutGame;

/// <summary>The commands of scenes, beside those that every story knows.</summary>
public static class AdvCustomCommand
{
    /// <summary>
    /// Holds factories rather than commands, so each row gets a command of its own and shares no
    /// state with another. Were a name entered twice, the later entry would silently replace the
    /// earlier one.
    /// </summary>
    private static readonly Dictionary<string, Func<StoryRow, StoryCommand>> Known = new()
    {
        [COMMAND_SET_CHARACTER_IN_FRAME] = static row => new AdvSetCharacterInFrame(row),
        [COMMAND_SET_CHARACTER_FACE] = static row => new AdvSetCharacterFace(row),
        [COMMAND_CHANGE_CHARACTER_SETTING] = static row => new AdvChangeCharacterSetting(row),
        [COMMAND_FRAME_SETTING] = static row => new AdvFrameSetting(row),
        [COMMAND_SET_IMAGE_DISPLAY] = static row => new AdvSetImageDisplay(row),
        [COMMAND_CHARACTER_GRAY_OUT] = static row => new AdvCharacterGrayOut(row),
        [COMMAND_CHANGE_SPEECH_BUBBLE] = static row => new AdvChangeSpeechBubbleImage(row),
        [COMMAND_SET_SPEECH_BUBBLE] = static row => new AdvSetSpeechBubbleImage(row),
        [COMMAND_SHOW_NAME] = static row => new AdvShowName(row),
        [COMMAND_CUSTOM_TEXT] = static row => new AdvCustomText(row),
        [COMMAND_MONOLOGUE_TEXT] = static row => new AdvMonologueText(row),
        [COMMAND_FADE_MESSAGE_WINDOW] = static row => new AdvFadeMessageWindow(row),
        [COMMAND_PLAY_SKELETON_MOTION] = static row => new AdvPlaySkeletonMotion(row),
        [COMMAND_SET_ANIMATION_PREFAB] = static row => new AdvSetAnimationPrefab(row),
        [COMMAND_SET_BG_COLOR] = static row => new AdvSetBGColor(row),
        [COMMAND_MANUAL_SHAKE] = static row => new AdvManualShake(row),
        [COMMAND_SET_PARAM_FROM_PARAM] = static row => new AdvSetParamFromParam(row),
    };

    /// <summary>
    /// The name has to match exactly, case included; an unknown one gives null, not an exception.
    /// </summary>
    public static StoryCommand? CreateCustomCommand(StoryRow row) => Known.TryGetValue(row.Command, out var make) ? make(row) : null;
}
