using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using LibraryBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Orvel.Engine;

/// <summary>Lets its object take part in the physics: still, or live and moved by it. Velocities of angles are degrees a second.</summary>
public sealed class Body : Component
{
    private const float Degree = MathF.PI / 180;

    private readonly LibraryBody _body = new() { SleepingAllowed = false, BodyType = BodyType.Kinematic };
    private PhysicsWorld? _world;
    private bool _isMoved = true;
    private bool _isWriting;
    private bool _isMassStale = true;
    private float _mass = 1;
    private float _heldX;
    private Vector2 _lastWay;
    private float _lastTurn;

    /// <summary>A live body falls, is pushed and pushes; a still one stays where its object is put.</summary>
    [Kept]
    public bool IsLive
    {
        get => _body.BodyType == BodyType.Dynamic;
        set
        {
            if (value == IsLive)
                return;
            _body.BodyType = value ? BodyType.Dynamic : BodyType.Kinematic;
            _isMassStale = true;
        }
    }

    public float Mass
    {
        get => _mass;
        set
        {
            _mass = value;
            _isMassStale = true;
        }
    }

    [Kept]
    public float LinearDamping
    {
        get => _body.LinearDamping;
        set => _body.LinearDamping = value;
    }

    [Kept]
    public float AngularDamping
    {
        get => _body.AngularDamping;
        set => _body.AngularDamping = value;
    }

    /// <summary>The body cannot move sideways.</summary>
    public bool FreezesX { get; set; }

    /// <summary>The body cannot turn.</summary>
    [Kept]
    public bool FreezesAngle
    {
        get => _body.FixedRotation;
        set
        {
            _body.FixedRotation = value;
            _isMassStale = true;
        }
    }

    public Vector2 Velocity
    {
        get => _body.LinearVelocity.ToNumerics();
        set => _body.LinearVelocity = value.ToLibrary();
    }

    public float AngularVelocity
    {
        get => _body.AngularVelocity / Degree;
        set => _body.AngularVelocity = value * Degree;
    }

    /// <summary>Acts in the next step only; several add up.</summary>
    public void AddForce(Vector2 force) => _body.ApplyForce(force.ToLibrary());

    /// <summary>Changes the velocity at once.</summary>
    public void AddImpulse(Vector2 impulse) => _body.ApplyLinearImpulse(impulse.ToLibrary());

    /// <summary>Joins two bodies as they lie now, unbreakably, until the joint is disposed or one of them leaves the world. None where one has left it.</summary>
    public IDisposable? Join(Body other)
    {
        _world?.Settle();
        if (_world == null || other._world != _world)
            return null;
        var joint = new WeldJoint(_body, other._body, other._body.Position, other._body.Position, useWorldCoordinates: true)
        {
            CollideConnected = false,
        };
        _body.World.Add(joint);
        return new Joined(joint);
    }

    internal LibraryBody Simulated => _body;

    protected override void OnEnabled()
    {
        _world = PhysicsWorld.Of(Object);
        _world.Add(this);
        _isMoved = true;
        Object.Moved += MarkMoved;
    }

    protected override void OnDisabled()
    {
        Object.Moved -= MarkMoved;
        _world!.Remove(this);
        while (_body.FixtureList.Count > 0)
            ((Collider)_body.FixtureList[0].Tag).LoseShapes();
        _body.World?.Remove(_body);
        _world = null;
    }

    internal void Settle(World world)
    {
        if (_body.World == null)
            world.Add(_body);
        if (!_isMoved)
            return;
        _isMoved = false;
        _body.SetTransform(Object.WorldPosition.ToLibrary(), Object.WorldAngle * Degree);
    }

    internal void ShapesChanged() => _isMassStale = true;

    /// <summary>Gives the mass to the shapes by their area, so that long bodies turn slowly.</summary>
    internal void SpreadMass()
    {
        if (!_isMassStale || _body.FixtureList.Count == 0)
            return;
        _isMassStale = false;
        float area = 0;
        foreach (var fixture in _body.FixtureList)
            area += fixture.Shape.MassData.Area;
        if (area <= 0)
            return;
        foreach (var fixture in _body.FixtureList)
            fixture.Shape.Density = _mass / area;
        var (velocity, angular) = (_body.LinearVelocity, _body.AngularVelocity);
        _body.ResetMassData();
        (_body.LinearVelocity, _body.AngularVelocity) = (velocity, angular);
    }

    internal void BeforeStep()
    {
        _heldX = _body.Position.X;
        if (FreezesX && IsLive)
            _body.LinearVelocity = new(0, _body.LinearVelocity.Y);
    }

    internal void AfterStep()
    {
        var isStanding = _body.LinearVelocity == default && _body.AngularVelocity == 0;
        (_lastWay, _lastTurn) = (default, 0);
        if (!IsLive && isStanding)
            return;
        var position = _body.Position.ToNumerics();
        if (FreezesX && position.X != _heldX)
        {
            position.X = _heldX;
            var held = position.ToLibrary();
            _body.SetTransformIgnoreContacts(ref held, _body.Rotation);
        }
        var angle = _body.Rotation / Degree;
        (_lastWay, _lastTurn) = (position - Object.WorldPosition, angle - Object.WorldAngle);
        _isWriting = true;
        Object.WorldPosition = position;
        Object.WorldAngle = angle;
        _isWriting = false;
    }

    /// <summary>One that was stopped is shown where it is.</summary>
    internal void Show(float share)
    {
        var back = IsLive && _body.LinearVelocity != default ? share - 1 : 0;
        Object.DrawBeside(_lastWay * back, _lastTurn * back);
    }

    private void MarkMoved() => _isMoved |= !_isWriting;

    private sealed class Joined(Joint joint) : IDisposable
    {
        public void Dispose()
        {
            if (joint.BodyA?.World is { } world && world.JointList.Contains(joint))
                world.Remove(joint);
        }
    }
}
