/*
 * Supplies the story scenes with sizes, times, parameter names and the names of the commands that
 * the game adds. Each added command is declared once as a constant and entered again in the list
 * called commands, so that code can refer to a single one by its constant or go through them all.
 * The two have to be kept in step by hand.
 */
namespace Orvel.Game;

/// <summary>Settings of the story scenes and the commands that the game adds to them.</summary>
public static class DefineStoryScene
{
    public const int FONTSIZE_DEFAULT = 34;
    public const int FONTSIZE_SMALL = 28;
    public const int FONT_LENGTH = 11;
    /// <summary>
    /// This and MIN_HEIGHT are above zero, so a size held to them can be divided by.
    /// </summary>
    public const float MIN_WIDTH = 1f;
    public const float MIN_HEIGHT = 1f;
    public const float DISCUSS_FADE_TIME = 0.5f;
    public const float DISCUSS_WAIT_TIME_AFTER_FADE_IN = 1.5f;
    public const string CAMERA_UI = "UICamera";
    /// <summary>
    /// The bare name of the parameter, without the "param=" of the next constant.
    /// </summary>
    public const string PARAM_PLAYER_NAME = "player_name";
    /// <summary>
    /// The equals sign is part of the text. Code that puts a value behind it adds none, and code
    /// that cuts it off by its length is left with the value alone.
    /// </summary>
    public const string PARAM_KEY = "param=";
    public const string ANIMATION_NOT_FOUNT_ERROR = "Animation not found";
    /// <summary>
    /// The three names for playing sound are not among the commands below, so a search of that list
    /// does not find them.
    /// </summary>
    public const string PLAY_SE = "PlaySe";
    public const string PLAY_BGM = "PlayBgm";
    public const string PLAY_VOICE = "PlayVoice";
    /// <summary>
    /// Written in small letters, unlike the command names; an ordinary string comparison tells
    /// "idle" from "Idle".
    /// </summary>
    public const string MOTION_TYPE_IDLE = "idle";

    /// <summary>
    /// From here on, the text is the command's name and the constant only a handle for it. Renaming
    /// the constant is harmless to the value, but a changed text is a different command.
    /// </summary>
    public const string COMMAND_MONOLOGUE_TEXT = "MonologueText";
    public const string COMMAND_CHANGE_SPEECH_BUBBLE = "ChangeSpeechBubble";
    public const string COMMAND_FADE_MESSAGE_WINDOW = "FadeMessageWindow";
    public const string COMMAND_CHARACTER_GRAY_OUT = "CharacterGrayOut";
    public const string COMMAND_SHOW_NAME = "ShowName";
    public const string COMMAND_SET_SPEECH_BUBBLE = "SetSpeechBubble";
    public const string COMMAND_SET_CHARACTER_IN_FRAME = "SetCharacterInFrame";
    public const string COMMAND_CHANGE_CHARACTER_SETTING = "ChangeCharacterSetting";
    public const string COMMAND_MANUAL_SHAKE = "ManualShake";
    public const string COMMAND_FRAME_SETTING = "FrameSetting";
    public const string COMMAND_SET_IMAGE_DISPLAY = "SetImageDisplay";
    public const string COMMAND_SET_CHARACTER_FACE = "SetCharacterFace";
    public const string COMMAND_SET_PARAM_FROM_PARAM = "SetParamFromParam";
    public const string COMMAND_CUSTOM_TEXT = "CustomText";
    public const string COMMAND_SET_BG_COLOR = "SetBGColor";
    public const string COMMAND_SET_ANIMATION_PREFAB = "SetAnimationPrefab";
    public const string COMMAND_PLAY_SKELETON_MOTION = "PlaySkeletonMotion";

    /// <summary>
    /// Holds the 17 COMMAND_ constants in the order of their declaration. A new constant does not
    /// get in by itself: the program still compiles without the entry, and code that goes through
    /// this list does not see the command.
    /// </summary>
    public static readonly IReadOnlyList<string> commands =
    [
        COMMAND_MONOLOGUE_TEXT,
        COMMAND_CHANGE_SPEECH_BUBBLE,
        COMMAND_FADE_MESSAGE_WINDOW,
        COMMAND_CHARACTER_GRAY_OUT,
        COMMAND_SHOW_NAME,
        COMMAND_SET_SPEECH_BUBBLE,
        COMMAND_SET_CHARACTER_IN_FRAME,
        COMMAND_CHANGE_CHARACTER_SETTING,
        COMMAND_MANUAL_SHAKE,
        COMMAND_FRAME_SETTING,
        COMMAND_SET_IMAGE_DISPLAY,
        COMMAND_SET_CHARACTER_FACE,
        COMMAND_SET_PARAM_FROM_PARAM,
        COMMAND_CUSTOM_TEXT,
        COMMAND_SET_BG_COLOR,
        COMMAND_SET_ANIMATION_PREFAB,
        COMMAND_PLAY_SKELETON_MOTION,
    ];
}
