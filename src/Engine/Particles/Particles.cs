using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>
/// Throws out small pictures: sparks, leaves, dust. It plays from each activation on, together with all systems below it.
/// Lengths are pixels of the drawings; of two numbers, each particle gets a value between them.
/// </summary>
public class Particles : Drawable, IAnimated
{
    private const int Most = 1000;
    private const float ToRadians = MathF.PI / 180;

    private static readonly Curve FadeAtTheEnd = new(new Curve.Key(0.6f, 1, Ease.Linear), new Curve.Key(1, 0, Ease.Linear));
    private static readonly Curve Constant = new(new Curve.Key(0, 1, Ease.Linear));

    private readonly List<Particle> _living = [];
    private float _time, _due;
    private bool _hasBurst, _isRunning;

    /// <summary>Each particle shows one of them.</summary>
    public List<Sprite> Sprites { get; set; } = [];

    /// <summary>Each particle is tinted with one of them; white without any.</summary>
    public List<Color> Colors { get; set; } = [];

    /// <summary>Starts with each activation.</summary>
    public bool IsAutomatic { get; set; } = true;

    /// <summary>Begins anew after its duration.</summary>
    public bool IsLooping { get; set; }

    /// <summary>Seconds before the first particle.</summary>
    public float Delay { get; set; }

    /// <summary>Seconds in which particles come.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }

    /// <summary>Particles that come at once at the beginning of each round.</summary>
    public int Burst { get; set; }

    /// <summary>Seconds that a particle lives.</summary>
    public Vector2 Life { get; set; } = new(0.5f, 1);

    /// <summary>Size of the area that particles come from, round the object's place.</summary>
    public Vector2 From { get; set; }

    /// <summary>Pixels a second at the start.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>Where particles fly: degrees clockwise from the top.</summary>
    public float Direction { get; set; }

    /// <summary>Degrees around the direction within which they spread.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>How fast the fall quickens, in pixels a second; negative values lift.</summary>
    public float Gravity { get; set; }

    /// <summary>Share of the speed that is lost in a second.</summary>
    public float Drag { get; set; }

    /// <summary>How large the sprite is shown.</summary>
    public Vector2 Zoom { get; set; } = Vector2.One;

    /// <summary>Factor of the zoom over a life from 0 to 1.</summary>
    public Curve ZoomInLife { get; set; } = Constant;

    public Curve AlphaInLife { get; set; } = FadeAtTheEnd;

    /// <summary>Degrees clockwise at the start.</summary>
    public Vector2 Tilt { get; set; }

    /// <summary>Degrees a second clockwise.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>Particles turn into the direction of their flight.</summary>
    public bool PointsAhead { get; set; }

    /// <summary>Particles stay behind when the object moves on.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Seconds from the start to the end of the last particle, without loop.</summary>
    public float Length => Delay + Duration + Life.Y;

    /// <summary>Once, when the last particle here and below has died.</summary>
    public Signal Ended { get; } = new();

    /// <summary>Whether particles here or below live or are still to come.</summary>
    public bool IsPlaying => Runs(Object);

    /// <summary>Starts anew, with all systems below; living particles end.</summary>
    public void Play()
    {
        foreach (var system in this.AllBelow<Particles>())
            system.Begin();
    }

    /// <summary>No further particles come, here and below; the living ones finish.</summary>
    public void Stop()
    {
        foreach (var system in this.AllBelow<Particles>())
            system._time = float.PositiveInfinity;
    }

    /// <summary>Switches the loop here and below; without it the present round is the last.</summary>
    public void SetLooping(bool isLooping)
    {
        foreach (var system in this.AllBelow<Particles>(withInactive: true))
            system.IsLooping = isLooping;
    }

    bool IAnimated.Advance(float scaledTime, float realTime)
    {
        if (!_isRunning)
            return false;
        Age(scaledTime);
        Emit(scaledTime);
        if (_living.Count > 0 || _time < Delay + Duration || IsLooping && float.IsFinite(_time))
            return true;
        _isRunning = false;
        TellEnd();
        return false;
    }

    protected override void OnEnabled()
    {
        if (IsAutomatic)
            Begin();
    }

    protected override void OnDisabled()
    {
        _isRunning = false;
        _living.Clear();
        Animations.Remove(this);
    }

    protected internal override void Draw(Painter painter)
    {
        var unit = Object.DrawingUnit;
        var space = Matrix3x2.CreateScale(unit);
        if (StaysBehind && Matrix3x2.Invert(Object.DrawnWorld(painter.Share), out var back))
            space *= back;
        painter.Push(space);
        var ago = (1 - painter.Share) * Clock.FrameTime;
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(_living))
            Draw(painter, particle, ago);
        painter.Pop();
    }

    private static bool Runs(SceneObject x)
    {
        foreach (var component in x.ComponentSpan)
            if (component is Particles { _isRunning: true })
                return true;
        foreach (var child in x.ChildSpan)
            if (Runs(child))
                return true;
        return false;
    }

    private static float Between(Vector2 limits) => float.Lerp(limits.X, limits.Y, Random.Shared.NextSingle());

    private void Draw(Painter painter, in Particle particle, float ago)
    {
        var life = Math.Clamp((particle.Age - ago) / particle.Life, 0, 1);
        var scale = particle.Scale * ZoomInLife.At(life);
        var angle = PointsAhead ? MathF.Atan2(-particle.Velocity.X, particle.Velocity.Y) : -(particle.Angle - particle.Spin * ago) * ToRadians;
        painter.Push(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(particle.Position - particle.Velocity * ago));
        var size = new Vector2(particle.Sprite.Size.Width, particle.Sprite.Size.Height);
        painter.Sprite(particle.Sprite, new Area(-size / 2, size), Fill.Whole, particle.Color.WithAlpha(particle.Color.A * AlphaInLife.At(life)));
        painter.Pop();
    }

    private void Begin()
    {
        if (!IsAwake)
            return;
        _living.Clear();
        (_time, _due, _hasBurst) = (0, 0, false);
        if (!_isRunning)
            Animations.Add(this);
        _isRunning = true;
    }

    private void Age(float time)
    {
        var living = CollectionsMarshal.AsSpan(_living);
        var kept = 0;
        for (var i = 0; i < living.Length; i++)
        {
            var particle = living[i];
            particle.Age += time;
            if (particle.Age >= particle.Life)
                continue;
            particle.Velocity = particle.Velocity * MathF.Max(0, 1 - Drag * time) - new Vector2(0, Gravity * time);
            particle.Position += particle.Velocity * time;
            particle.Angle += particle.Spin * time;
            living[kept++] = particle;
        }
        CollectionsMarshal.SetCount(_living, kept);
    }

    private void Emit(float time)
    {
        _time += time;
        if (_time < Delay || !float.IsFinite(_time) || Sprites.Count == 0)
            return;
        if (IsLooping && _time >= Delay + Duration)
            (_time, _hasBurst) = (Delay + (_time - Delay) % MathF.Max(Duration, 0.01f), false);
        if (!_hasBurst)
        {
            _hasBurst = true;
            for (var i = 0; i < Burst; i++)
                Add();
        }
        if (_time >= Delay + Duration)
            return;
        for (_due += Rate * time; _due >= 1; _due--)
            Add();
    }

    private void Add()
    {
        if (_living.Count >= Most)
            return;
        var angle = (Direction + (Random.Shared.NextSingle() - 0.5f) * Spread) * ToRadians;
        var place = new Vector2(Random.Shared.NextSingle() - 0.5f, Random.Shared.NextSingle() - 0.5f) * From;
        var flight = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * Between(Speed);
        if (StaysBehind)
        {
            var world = Object.World;
            var unit = Object.DrawingUnit;
            place = Vector2.Transform(place * unit, world) / unit;
            flight = Vector2.TransformNormal(flight, world);
        }
        _living.Add(new Particle
        {
            Position = place,
            Velocity = flight,
            Life = MathF.Max(0.01f, Between(Life)),
            Angle = Between(Tilt),
            Spin = Between(Spin),
            Scale = Between(Zoom) * (StaysBehind ? Object.WorldScale.Y : 1),
            Sprite = Sprites[Random.Shared.Next(Sprites.Count)],
            Color = Colors.Count == 0 ? Color.White : Colors[Random.Shared.Next(Colors.Count)],
        });
    }

    /// <summary>The topmost system tells the end of all below it.</summary>
    private void TellEnd()
    {
        var top = this;
        for (var x = Object.Parent; x != null; x = x.Parent)
            top = x.Get<Particles>() ?? top;
        if (!top.IsPlaying)
            top.Ended.Raise();
    }
}
