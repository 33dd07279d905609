using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Plays without sense, as quickly as it can: taps whatever can be used, often twice, drags, and goes back, also while screens
/// come and go. The same seed makes the same choices.
/// </summary>
/// <param name="spared">Names of controls that it leaves alone.</param>
/// <param name="output">Hears of every move.</param>
internal sealed class WildHand(int seed, IReadOnlyList<string> spared, TextWriter output)
{
    private const float LongestPause = 1.2f, Patience = 20;

    private readonly Random _random = new(seed);
    private double _lastTouch = Clock.RealTime;

    /// <exception cref="TimeoutException">Nothing can be used any more.</exception>
    public async Task Play(int moves)
    {
        for (var move = 0; move < moves; move++)
            await Move();
    }

    private Task Move() => _random.Next(10) switch
    {
        0 => Pause(_random.NextSingle() * LongestPause),
        1 => GoBack(),
        _ => Touch(),
    };

    private Task Pause(float seconds)
    {
        output.WriteLine($"sleep {seconds:F2}");
        return Delay.RealSeconds(seconds);
    }

    private Task GoBack()
    {
        output.WriteLine("key Back");
        KeySource.Press(Key.Back);
        return Delay.Frames(_random.Next(2, 6));
    }

    private async Task Touch()
    {
        var controls = ScreenReader.Controls().Where(x => !spared.Any(name => ScreenReader.IsNamed(x.Control, name))).ToList();
        if (controls.Count == 0)
        {
            if (Clock.RealTime > _lastTouch + Patience)
                throw new TimeoutException($"Nothing can be used for {Patience} s. {ScreenReader.Describe()}");
            await Pause(LongestPause / 10);
            return;
        }
        _lastTouch = Clock.RealTime;
        var (control, place) = controls[_random.Next(controls.Count)];
        var kind = _random.Next(8);
        output.WriteLine($"{(kind == 0 ? "drag" : kind < 4 ? "tap twice" : "tap")} {ScreenReader.ShortPath(control)}");
        if (kind == 0)
        {
            var target = new Vector2(_random.NextSingle() * Screen.Width, _random.NextSingle() * Screen.Height);
            await ScriptHand.Drag(place, target, _random.NextSingle() * 0.4f);
            return;
        }
        await ScriptHand.Tap(place);
        if (kind < 4)
            await ScriptHand.Tap(place);
    }
}
