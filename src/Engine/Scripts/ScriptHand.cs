using System.Numerics;

namespace Orvel.Engine;

/// <summary>The finger and the keyboard of a script. Each move ends when the game has seen all of it.</summary>
internal static class ScriptHand
{
    private const long Finger = -2;

    public static async Task Tap(Vector2 place)
    {
        TouchSource.Begin(Finger, place);
        TouchSource.End(Finger, place);
        await Delay.Frames(3);
    }

    public static async Task Drag(Vector2 from, Vector2 to, float seconds)
    {
        TouchSource.Begin(Finger, from);
        var frames = Math.Max(1, (int)MathF.Round(seconds * Clock.FramesPerSecond));
        for (var frame = 1; frame <= frames; frame++)
        {
            await Delay.NextFrame();
            TouchSource.Move(Finger, Vector2.Lerp(from, to, (float)frame / frames));
        }
        TouchSource.End(Finger, to);
        await Delay.Frames(3);
    }

    /// <summary>Hands a text to the field that is being edited, past the window system.</summary>
    public static async Task Type(ScriptStep step)
    {
        if (TextField.Edited == null)
            throw step.Fail($"no text field is being edited; tap one first. {ScreenReader.Describe()}");
        KeySource.Type(step.Text);
        await Delay.Frames(2);
    }

    public static async Task Press(ScriptStep step)
    {
        if (!Enum.TryParse<Key>(step.Text, ignoreCase: true, out var key) || key == Key.None)
            throw step.Fail($"there is no key '{step.Text}'; there are {string.Join(", ", Enum.GetNames<Key>().Skip(1))}");
        KeySource.Press(key);
        await Delay.Frames(2);
    }
}
