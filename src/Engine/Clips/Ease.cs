namespace Orvel.Engine;

/// <summary>How a value goes from one to the next. Files call them linear, in-quad, out-back and so on.</summary>
public sealed class Ease
{
    private const float BackOvershoot = 1.70158f;

    private static readonly Dictionary<string, Ease> Known = [];

    public static readonly Ease Linear = new("linear", static x => x);

    /// <summary>Stays at the old value and jumps at the end.</summary>
    public static readonly Ease Hold = new("hold", static x => x < 1 ? 0 : 1);

    public static readonly Ease InSine = new("in-sine", static x => 1 - MathF.Cos(x * MathF.PI / 2));
    public static readonly Ease OutSine = Reversed("out-sine", InSine);
    public static readonly Ease InOutSine = Doubled("in-out-sine", InSine);

    public static readonly Ease InQuad = new("in-quad", static x => x * x);
    public static readonly Ease OutQuad = Reversed("out-quad", InQuad);
    public static readonly Ease InOutQuad = Doubled("in-out-quad", InQuad);

    public static readonly Ease InCubic = new("in-cubic", static x => x * x * x);
    public static readonly Ease OutCubic = Reversed("out-cubic", InCubic);
    public static readonly Ease InOutCubic = Doubled("in-out-cubic", InCubic);

    public static readonly Ease InCircle = new("in-circle", static x => 1 - MathF.Sqrt(MathF.Max(0, 1 - x * x)));
    public static readonly Ease OutCircle = Reversed("out-circle", InCircle);
    public static readonly Ease InOutCircle = Doubled("in-out-circle", InCircle);

    public static readonly Ease InExponential = new("in-exponential", static x => x <= 0 ? 0 : MathF.Pow(2, 10 * (x - 1)));
    public static readonly Ease OutExponential = Reversed("out-exponential", InExponential);
    public static readonly Ease InOutExponential = Doubled("in-out-exponential", InExponential);

    /// <summary>Begins by going back a little.</summary>
    public static readonly Ease InBack = new("in-back", static x => x * x * ((BackOvershoot + 1) * x - BackOvershoot));

    /// <summary>Goes a little too far and settles.</summary>
    public static readonly Ease OutBack = Reversed("out-back", InBack);

    private readonly Func<float, float> _course;

    private Ease(string name, Func<float, float> course)
    {
        Name = name;
        _course = course;
        Known[name] = this;
    }

    public string Name { get; }

    public static IEnumerable<string> Names => Known.Keys;

    public static Ease? Named(string name) => Known.GetValueOrDefault(name);

    /// <summary>The share of the way for a share of the time, both from 0 to 1.</summary>
    public float At(float time) => time <= 0 ? 0 : time >= 1 ? 1 : _course(time);

    public override string ToString() => Name;

    private static Ease Reversed(string name, Ease ease) => new(name, x => 1 - ease._course(1 - x));

    private static Ease Doubled(string name, Ease ease) =>
        new(name, x => x < 0.5f ? ease._course(x * 2) / 2 : 1 - ease._course(2 - x * 2) / 2);
}
