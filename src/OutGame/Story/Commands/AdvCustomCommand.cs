using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The commands of scenes, beside those that every story knows.</summary>
public static class AdvCustomCommand
{
    private static readonly Dictionary<string, Func<StoryRow, StoryCommand>> Known = new()
    {
        ["SetCharacterInFrame"] = static row => new AdvSetCharacterInFrame(row),
        ["SetCharacterFace"] = static row => new AdvSetCharacterFace(row),
        ["ChangeCharacterSetting"] = static row => new AdvChangeCharacterSetting(row),
        ["FrameSetting"] = static row => new AdvFrameSetting(row),
        ["SetImageDisplay"] = static row => new AdvSetImageDisplay(row),
        ["CharacterGrayOut"] = static row => new AdvCharacterGrayOut(row),
        ["ChangeSpeechBubble"] = static row => new AdvChangeSpeechBubbleImage(row),
        ["SetSpeechBubble"] = static row => new AdvSetSpeechBubbleImage(row),
        ["ShowName"] = static row => new AdvShowName(row),
        ["CustomText"] = static row => new AdvCustomText(row),
        ["MonologueText"] = static row => new AdvMonologueText(row),
        ["FadeMessageWindow"] = static row => new AdvFadeMessageWindow(row),
        ["PlaySkeletonMotion"] = static row => new AdvPlaySkeletonMotion(row),
        ["SetAnimationPrefab"] = static row => new AdvSetAnimationPrefab(row),
        ["SetBGColor"] = static row => new AdvSetBGColor(row),
        ["ManualShake"] = static row => new AdvManualShake(row),
        ["SetParamFromParam"] = static row => new AdvSetParamFromParam(row),
    };

    public static StoryCommand? CreateCustomCommand(StoryRow row) => Known.TryGetValue(row.Command, out var make) ? make(row) : null;
}
