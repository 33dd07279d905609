/*
 * Finds the command for a row by the name in it. StoryEngine calls Make for each row when a
 * chapter is prepared, then lets its CustomCommand hooks replace the answer; a row that gets no
 * command from either is logged and left out.
 */
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The commands that every story knows.</summary>
internal static class StoryCommands
{
    /// <summary>
    /// Names must match exactly, case included. Each call makes a new command, as a command keeps
    /// the row it was made of.
    /// </summary>
    private static readonly Dictionary<string, Func<StoryRow, StoryCommand>> Known = new()
    {
        ["Label"] = static row => new LabelCommand(row),
        ["Jump"] = static row => new JumpCommand(row),
        ["Choice"] = static row => new ChoiceCommand(row),
        ["Text"] = static row => new TextCommand(row),
        ["MessageSpeed"] = static row => new MessageSpeedCommand(row),
        ["Background"] = static row => new BackgroundCommand(row),
        ["Layer"] = static row => new LayerCommand(row),
        ["LayerOff"] = static row => new LayerOffCommand(row),
        ["Wait"] = static row => new WaitCommand(row),
        ["Fade"] = static row => new FadeCommand(row),
        ["ImageEffect"] = static row => new ImageEffectCommand(row),
        ["ImageEffectOff"] = static row => new ImageEffectOffCommand(row),
        ["Music"] = static row => new MusicCommand(row),
        ["Sound"] = static row => new SoundCommand(row),
    };

    /// <summary>None for a command of another name.</summary>
    public static StoryCommand? Make(StoryRow row) => Known.TryGetValue(row.Command, out var make) ? make(row) : null;
}
