using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Moves a value from where it is to another one. It belongs to an object and ends with it; cancelled, it jumps to its end.
/// </summary>
public sealed class Tween : IAnimated
{
    private static readonly List<Tween> Running = [];

    private readonly SceneObject _owner;
    private readonly float _seconds;
    private readonly Action<float> _show;
    private Action? _then;
    private Ease _ease = Ease.Linear;
    private float _time;
    private int _rounds = 1;
    private bool _goesBack, _inRealTime;

    private Tween(SceneObject owner, float seconds, Action<float> show)
    {
        (_owner, _seconds, _show) = (owner, seconds, show);
        Running.Add(this);
        Animations.Add(this);
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>Shows shares from 0 to 1, which an ease or a way back may lead beyond.</summary>
    public static Tween Run(SceneObject owner, float seconds, Action<float> show) => new(owner, seconds, show);

    public static Tween Number(SceneObject owner, float from, float to, float seconds, Action<float> show) =>
        new(owner, seconds, share => show(float.Lerp(from, to, share)));

    /// <summary>To a place in the parent.</summary>
    public static Tween Move(SceneObject x, Vector2 to, float seconds)
    {
        var from = x.Position;
        return new Tween(x, seconds, share => x.Position = Vector2.Lerp(from, to, share));
    }

    public static Tween Scale(SceneObject x, Vector2 to, float seconds)
    {
        var from = x.Scale;
        return new Tween(x, seconds, share => x.Scale = Vector2.Lerp(from, to, share));
    }

    /// <summary>The alpha of an object with all below it.</summary>
    public static Tween Fade(SceneObject x, float to, float seconds)
    {
        var group = x.Get<Group>() ?? x.Add<Group>();
        return Number(x, group.Alpha, to, seconds, alpha => group.Alpha = alpha);
    }

    /// <summary>Shakes an object about its place, ever less.</summary>
    /// <param name="strength">How far it goes at first.</param>
    /// <param name="swings">How often it goes to and fro.</param>
    public static Tween Shake(SceneObject x, Vector2 strength, float seconds, int swings = 10)
    {
        var place = x.Position;
        return new Tween(x, seconds, share =>
        {
            var angle = share * swings * MathF.Tau;
            x.Position = place + strength * (1 - share) * new Vector2(MathF.Sin(angle), MathF.Sin(angle * 1.3f));
        });
    }

    /// <summary>Stops all tweens of an object and leaves it where it is.</summary>
    public static void StopAll(SceneObject x)
    {
        foreach (var tween in Running.ToArray())
            if (tween._owner == x)
                tween.End();
    }

    public Tween With(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>Repeats so often, without a number for ever, each time from the start, or to and fro.</summary>
    public Tween Loop(int rounds = int.MaxValue, bool toAndFro = false)
    {
        (_rounds, _goesBack) = (rounds, toAndFro);
        return this;
    }

    /// <summary>Runs on although the time scale is 0.</summary>
    public Tween InRealTime()
    {
        _inRealTime = true;
        return this;
    }

    /// <summary>Called once at the end, also when the tween is cancelled.</summary>
    public Tween Then(Action action)
    {
        _then = action;
        return this;
    }

    /// <summary>Jumps to the end.</summary>
    public void Cancel()
    {
        if (IsRunning)
            Finish();
    }

    public Task WaitForEnd() => Delay.Until(() => !IsRunning, _owner.EndToken);

    bool IAnimated.Advance(float scaledTime, float realTime)
    {
        if (!IsRunning)
            return false;
        if (!_owner.IsAlive())
        {
            End();
            return false;
        }
        _time += _inRealTime ? realTime : scaledTime;
        if (_seconds <= 0 || (_rounds != int.MaxValue && _time >= _seconds * _rounds - 1e-4f))
            Finish();
        else
            Show((int)(_time / _seconds), _time % _seconds / _seconds);
        return IsRunning;
    }

    internal static void Reset() => Running.Clear();

    private void Finish()
    {
        Show(_rounds == int.MaxValue ? 0 : _rounds - 1, 1);
        End();
        Errors.Guard(_then);
    }

    private void Show(int round, float share)
    {
        if (_goesBack && round % 2 == 1)
            share = 1 - share;
        Motion.IsSmooth = true;
        try { _show(_ease.At(share)); }
        finally { Motion.IsSmooth = false; }
    }

    private void End()
    {
        IsRunning = false;
        Running.Remove(this);
    }
}
