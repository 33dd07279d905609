using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using Library = nkast.Aether.Physics2D;

namespace Orvel.Engine;

/// <summary>
/// Bodies that meet each other. Only code steps a world, by the length it wants; the same steps give the same bits.
/// Moving an object moves its body: bounds, point tests and rays are right at once.
/// </summary>
public sealed class PhysicsWorld
{
    private World _world = new();
    private readonly List<Body> _bodies = [];
    private readonly List<Collider> _colliders = [];
    private readonly ContactTable _contacts = new();

    static PhysicsWorld()
    {
        Library.Settings.AllowSleep = false;
        Library.Settings.MaxPolygonVertices = 12;
    }

    /// <summary>Where bodies live that have no <see cref="OwnWorld"/> above them.</summary>
    public static PhysicsWorld Main { get; private set; } = new();

    /// <summary>World units per second squared; may change between steps.</summary>
    public Vector2 Gravity
    {
        get => _world.Gravity.ToNumerics();
        set => _world.Gravity = value.ToLibrary();
    }

    public void Step(float seconds)
    {
        Settle();
        foreach (var body in _bodies)
            body.BeforeStep();
        _world.Step(seconds);
        Motion.IsSmooth = true;
        try
        {
            foreach (var body in _bodies)
                body.AfterStep();
        }
        finally { Motion.IsSmooth = false; }
        _contacts.Update(_world);
    }

    /// <summary>
    /// Draws what moves so far on the way of its last step. Where a frame takes now two steps and now three, it glides evenly
    /// when the share tells how much of the next step has already passed.
    /// </summary>
    public void Show(float share)
    {
        foreach (var body in _bodies)
            body.Show(share);
    }

    /// <summary>The colliders at a point, in the order in which they were made.</summary>
    public List<Collider> At(Vector2 point)
    {
        Settle();
        var found = new List<Collider>();
        foreach (var collider in _colliders)
            if (collider.ContainsSettled(point))
                found.Add(collider);
        return found;
    }

    /// <summary>All colliders that a ray crosses, the nearest first.</summary>
    public List<RayHit> Ray(Vector2 from, Vector2 to, LayerMask layers)
    {
        Settle();
        var hits = new List<RayHit>();
        foreach (var collider in _colliders)
            if (layers.Has(collider.Object.Layer) && collider.Hit(from, to) is { } hit)
                hits.Add(hit);
        hits.Sort(static (a, b) => a.Share.CompareTo(b.Share));
        return hits;
    }

    /// <summary>The world in which an object meets others.</summary>
    public static PhysicsWorld Of(SceneObject x) => x.Above<OwnWorld>()?.World ?? Main;

    internal void Add(Body body) => _bodies.Add(body);

    internal void Remove(Body body)
    {
        _bodies.Remove(body);
        RenewIfEmpty();
    }

    internal void Add(Collider collider) => _colliders.Add(collider);

    /// <summary>A collider that is switched off leaves its contacts without a word.</summary>
    internal void Remove(Collider collider)
    {
        _colliders.Remove(collider);
        _contacts.Forget(collider);
        RenewIfEmpty();
    }

    /// <summary>The library holds on to what has left its world, and with it to whole battles.</summary>
    private void RenewIfEmpty()
    {
        if (_bodies.Count + _colliders.Count == 0)
            _world = new World { Gravity = _world.Gravity };
    }

    /// <summary>Brings bodies and shapes to where their objects are.</summary>
    internal void Settle()
    {
        foreach (var body in _bodies)
            body.Settle(_world);
        foreach (var collider in _colliders)
            collider.Settle(_world);
        foreach (var body in _bodies)
            body.SpreadMass();
    }

    internal static void Reset() => Main = new PhysicsWorld();
}
