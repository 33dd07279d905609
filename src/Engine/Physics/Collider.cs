using System.Numerics;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using LibraryBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Orvel.Engine;

/// <summary>
/// A shape that meets others. It belongs to the nearest body on its object or above; without one it stands still by itself.
/// </summary>
public abstract class Collider : Component
{
    private readonly List<Fixture> _fixtures = [];
    private readonly LibraryBody _ground = new() { BodyType = BodyType.Kinematic, SleepingAllowed = false };
    private PhysicsWorld? _world;
    private Surface _surface = new();
    private Matrix3x2 _shapePlace;
    private int _shapings;
    private bool _isArea;
    private bool _isStale = true;
    private bool _isMoved = true;

    /// <summary>An area tells who is inside and stops nobody.</summary>
    public bool IsArea
    {
        get => _isArea;
        set
        {
            _isArea = value;
            foreach (var fixture in _fixtures)
                fixture.IsSensor = value;
        }
    }

    public Surface Surface
    {
        get => _surface;
        set
        {
            _surface = value;
            foreach (var fixture in _fixtures)
                (fixture.Friction, fixture.Restitution) = (value.Friction, value.Bounce);
        }
    }

    /// <summary>The body it belongs to; none for a collider that stands by itself.</summary>
    public Body? Body { get; private set; }

    /// <summary>The upright rectangle around the shape in the world, as the object lies now.</summary>
    public Area Bounds
    {
        get
        {
            if (_world == null)
                return new Area(Object.WorldPosition, Vector2.Zero);
            _world.Settle();
            var place = Simulated.GetTransform();
            Area? bounds = null;
            foreach (var fixture in _fixtures)
                for (var child = 0; child < fixture.Shape.ChildCount; child++)
                {
                    fixture.Shape.ComputeAABB(out AABB box, ref place, child);
                    var area = Area.Between(box.LowerBound.ToNumerics(), box.UpperBound.ToNumerics());
                    bounds = bounds?.Joined(area) ?? area;
                }
            return bounds ?? new Area(Object.WorldPosition, Vector2.Zero);
        }
    }

    /// <summary>Whether a point of the world lies in the shape.</summary>
    public bool Contains(Vector2 point)
    {
        _world?.Settle();
        return ContainsSettled(point);
    }

    /// <summary>The convex shapes, with their points brought to the body's own space.</summary>
    private protected abstract IEnumerable<Shape> MakeShapes(Matrix3x2 toBody);

    /// <summary>The form itself has changed.</summary>
    private protected void Reshape() => _isStale = true;

    protected override void OnEnabled()
    {
        _world = PhysicsWorld.Of(Object);
        _world.Add(this);
        Body = Object.Above<Body>();
        Object.Moved += MarkMoved;
        _isStale = true;
    }

    protected override void OnDisabled()
    {
        Object.Moved -= MarkMoved;
        _world!.Remove(this);
        _world = null;
        TakeShapesAway();
        if (_ground.World != null)
            _ground.World.Remove(_ground);
    }

    internal Stance Stance => new(Simulated.Position.ToNumerics(), Simulated.Rotation, _shapings);

    internal LibraryBody Simulated => Body?.Simulated ?? _ground;

    internal bool ContainsSettled(Vector2 point)
    {
        var at = point.ToLibrary();
        foreach (var fixture in _fixtures)
            if (fixture.TestPoint(ref at))
                return true;
        return false;
    }

    internal RayHit? Hit(Vector2 from, Vector2 to)
    {
        RayHit? nearest = null;
        var ray = new RayCastInput { Point1 = from.ToLibrary(), Point2 = to.ToLibrary(), MaxFraction = 1 };
        foreach (var fixture in _fixtures)
            if (fixture.RayCast(out var hit, ref ray, 0) && hit.Fraction < (nearest?.Share ?? 2))
                nearest = new RayHit(this, Vector2.Lerp(from, to, hit.Fraction), hit.Normal.ToNumerics(), hit.Fraction);
        return nearest;
    }

    /// <summary>How far two shapes lie apart; 0 where they overlap.</summary>
    internal float Gap(Collider other)
    {
        var gap = float.MaxValue;
        foreach (var own in _fixtures)
            foreach (var met in other._fixtures)
                gap = MathF.Min(gap, Gap(own, met));
        return gap;
    }

    private static float Gap(Fixture a, Fixture b)
    {
        var input = new DistanceInput
        {
            ProxyA = new DistanceProxy(a.Shape, 0),
            ProxyB = new DistanceProxy(b.Shape, 0),
            TransformA = a.Body.GetTransform(),
            TransformB = b.Body.GetTransform(),
            UseRadii = a.Shape is CircleShape || b.Shape is CircleShape,
        };
        Distance.ComputeDistance(out var output, out _, input);
        return output.Distance;
    }

    internal void Settle(World world)
    {
        if (_isStale || _isMoved)
            Place(world);
    }

    private void Place(World world)
    {
        _isMoved = false;
        if (Body == null)
        {
            if (_ground.World == null)
                world.Add(_ground);
            _ground.SetTransform(Object.WorldPosition.ToLibrary(), Object.WorldAngle * (MathF.PI / 180));
        }
        var place = PlaceInBody();
        if (!_isStale && IsNear(place, _shapePlace))
            return;
        _isStale = false;
        _shapePlace = place;
        _shapings++;
        TakeShapesAway();
        foreach (var shape in MakeShapes(place))
        {
            var fixture = new Fixture(shape) { Tag = this, IsSensor = _isArea, Friction = _surface.Friction, Restitution = _surface.Bounce };
            Simulated.Add(fixture);
            _fixtures.Add(fixture);
        }
        Body?.ShapesChanged();
    }

    /// <summary>From this object's space to that of the simulated body, which has a place and an angle but no scale.</summary>
    private Matrix3x2 PlaceInBody()
    {
        var body = Body?.Object ?? Object;
        var unscaled = new Placement(body.WorldPosition, body.WorldAngle, Vector2.One).Matrix;
        Matrix3x2.Invert(unscaled, out var back);
        return Object.World * back;
    }

    /// <summary>The body leaves the world; the shapes are made anew if it comes back.</summary>
    internal void LoseShapes()
    {
        TakeShapesAway();
        _isStale = true;
    }

    private void TakeShapesAway()
    {
        foreach (var fixture in _fixtures)
            fixture.Body?.Remove(fixture);
        _fixtures.Clear();
    }

    private void MarkMoved() => _isMoved = true;

    private static bool IsNear(Matrix3x2 a, Matrix3x2 b) =>
        MathF.Abs(a.M11 - b.M11) + MathF.Abs(a.M12 - b.M12) + MathF.Abs(a.M21 - b.M21) + MathF.Abs(a.M22 - b.M22) < 1e-3f
        && Vector2.DistanceSquared(a.Translation, b.Translation) < 1e-6f;
}
