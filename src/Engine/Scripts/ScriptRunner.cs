using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Plays the game from a text file, a step a line, with or without a window: it touches, types, waits and takes pictures.
/// Places are pixels of the picture, from its upper left corner down. A name may be a path of names, or a text that is shown.
/// </summary>
public sealed class ScriptRunner
{
    private const float PatienceSeconds = 10, LongestRepeating = 300;

    private static readonly Dictionary<string, Func<ScriptRunner, ScriptStep, Task>> Verbs = new()
    {
        ["wait"] = static (x, step) => x.Wait(step),
        ["gone"] = static (x, step) => x.WaitUntilGone(step),
        ["tap"] = static (x, step) => x.Tap(step),
        ["drag"] = static (_, step) => ScriptHand.Drag(step.PointAt(1), step.PointAt(3), step.NumberAt(5, otherwise: 0.3f)),
        ["type"] = static (_, step) => ScriptHand.Type(step),
        ["key"] = static (_, step) => ScriptHand.Press(step),
        ["sleep"] = static (_, step) => Delay.RealSeconds(step.NumberAt(1)),
        ["speed"] = static (_, step) => SetSpeed(step),
        ["shot"] = static (_, step) => TakePicture(step),
        ["text"] = static (x, step) => x.PrintText(step),
        ["wild"] = static (x, step) => x.PlayWildly(step),
        ["stats"] = static (x, _) => x.PrintStatistics(),
        ["without"] = static (_, step) => LeaveOut(step),
        ["until"] = static (x, step) => x.BeginRepeating(step),
        ["again"] = static (x, step) => x.Repeat(step),
    };

    private static readonly HashSet<string> LeftOut = [];

    private readonly List<ScriptStep> _steps = [];
    private int _next, _repeated = -1;
    private double _repeatingSince;

    private ScriptRunner() { }

    /// <summary>Whether something hides the screen that is to be seen soon: pictures wait until it has gone.</summary>
    public static Func<bool> IsCurtained { get; set; } = static () => false;

    /// <summary>Where the steps 'text' and 'stats' print.</summary>
    public TextWriter Output { get; init; } = Console.Out;

    /// <summary>Whether a script plays without a part of the game, such as the tutorial.</summary>
    public static bool LeavesOut(string part) => LeftOut.Contains(part);

    /// <summary>Reads a script from its lines. An empty line, or one that begins with '#', is no step.</summary>
    public static ScriptRunner Read(IEnumerable<string> lines, TextWriter? output = null)
    {
        var script = new ScriptRunner { Output = output ?? Console.Out };
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            if (line.AsSpan().Trim() is [] or ['#', ..])
                continue;
            var step = new ScriptStep(number, line);
            if (step.Verb != "quit" && !Verbs.ContainsKey(step.Verb))
                throw step.Fail($"there is no step '{step.Verb}'; there are {string.Join(", ", Verbs.Keys)} and quit");
            script._steps.Add(step);
        }
        return script;
    }

    /// <summary>
    /// Runs the steps between the logic frames. True when the script has asked to quit; otherwise the player may go on.
    /// A step that fails ends it with a <see cref="ScriptException"/>.
    /// </summary>
    public async Task<bool> Run()
    {
        MainThread.Enter();
        await Delay.NextFrame();
        FrameStatistics.Restart();
        while (_next < _steps.Count)
        {
            var step = _steps[_next++];
            if (step.Verb == "quit")
                return true;
            await Verbs[step.Verb](this, step);
        }
        return false;
    }

    internal static void Reset() => LeftOut.Clear();

    private static Task LeaveOut(ScriptStep step)
    {
        LeftOut.Add(step.Text);
        return Task.CompletedTask;
    }

    private Task BeginRepeating(ScriptStep _)
    {
        (_repeated, _repeatingSince) = (_next - 1, Clock.RealTime);
        return Task.CompletedTask;
    }

    /// <summary>Goes back behind the last 'until', as long as its name is not shown. Steps that wait for nothing must not stop the frames.</summary>
    private async Task Repeat(ScriptStep step)
    {
        if (_repeated < 0)
            throw step.Fail("before it should stand 'until NAME'");
        var until = _steps[_repeated];
        var (name, seconds) = until.NameAndSeconds(LongestRepeating);
        if (ScreenReader.PlaceToTouch(name) != null)
            return;
        if (Clock.RealTime - _repeatingSince > seconds)
            throw until.Fail($"not within {seconds} s. {ScreenReader.Explain(name)}");
        _next = _repeated + 1;
        await Delay.NextFrame();
    }

    private async Task Wait(ScriptStep step)
    {
        var (name, seconds) = step.NameAndSeconds(PatienceSeconds);
        await Find(step, name, seconds);
    }

    private async Task WaitUntilGone(ScriptStep step)
    {
        var (name, seconds) = step.NameAndSeconds(PatienceSeconds);
        if (!await Becomes(() => !ScreenReader.Find(name).Any(ScreenReader.IsShown), seconds))
            throw step.Fail($"it is still there after {seconds} s. {ScreenReader.Describe()}");
    }

    private async Task Tap(ScriptStep step)
    {
        var place = step.HasPointOnly ? step.PointAt(1) : await FindLasting(step);
        await ScriptHand.Tap(place);
    }

    /// <summary>What has just come up is often covered for a moment from its second frame on.</summary>
    private static async Task<Vector2> FindLasting(ScriptStep step)
    {
        while (true)
        {
            await Find(step, step.Text, PatienceSeconds);
            await Delay.NextFrame();
            if (ScreenReader.PlaceToTouch(step.Text) is { } place && Input.HearsTapsSince(TapSeries.Since(place)))
                return place;
        }
    }

    private async Task PrintText(ScriptStep step)
    {
        await Becomes(() => ScreenReader.Find(step.Text).Any(), PatienceSeconds);
        var found = ScreenReader.Find(step.Text).FirstOrDefault() ?? throw step.Fail(ScreenReader.Explain(step.Text));
        Output.WriteLine(ScreenReader.TextOf(found));
    }

    private async Task PlayWildly(ScriptStep step)
    {
        try { await new WildHand((int)step.NumberAt(1), step.WordsFrom(3), Output).Play((int)step.NumberAt(2)); }
        catch (TimeoutException error) { throw step.Fail(error.Message); }
    }

    private Task PrintStatistics()
    {
        Output.WriteLine(FrameStatistics.Summary());
        FrameStatistics.Restart();
        return Task.CompletedTask;
    }

    /// <summary>The wall clock runs as fast as the frames, or the game would notice.</summary>
    private static Task SetSpeed(ScriptStep step)
    {
        if (Clock.Wall is not FrameWallClock)
            Clock.Wall = new FrameWallClock(Clock.Wall.GetUtcNow());
        Pace.Speed = step.NumberAt(1) is var factor and > 0 ? factor : throw step.Fail("the factor must be more than 0");
        return Task.CompletedTask;
    }

    /// <summary>In the next frame, so that the picture shows what the step before has caused.</summary>
    private static async Task TakePicture(ScriptStep step)
    {
        await Delay.NextFrame();
        await Becomes(static () => !IsCurtained(), PatienceSeconds);
        try { Picture.Take(step.Text); }
        catch (IOException error) { throw step.Fail(error.Message); }
    }

    /// <summary>Waits for something that can be touched, and answers where.</summary>
    private static async Task<Vector2> Find(ScriptStep step, string name, float seconds)
    {
        Vector2? place = null;
        var found = await Becomes(() => (place = ScreenReader.PlaceToTouch(name)) != null, seconds);
        return found ? place!.Value : throw step.Fail($"not within {seconds} s. {ScreenReader.Explain(name)}");
    }

    private static async Task<bool> Becomes(Func<bool> condition, float seconds)
    {
        var end = Clock.RealTime + seconds;
        var isTrue = false;
        await Delay.Until(() => (isTrue = condition()) || Clock.RealTime >= end);
        return isTrue;
    }
}
