using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using LibraryVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Orvel.Engine;

/// <summary>
/// Who touches whom. The library reports a separation for every body that is made still, so the pairs are kept here:
/// a pair ends only when both colliders are on and lie apart after a step.
/// </summary>
internal sealed class ContactTable
{
    /// <summary>Solid shapes rest at about this distance from each other.</summary>
    private const float TouchingGap = 0.025f;

    private readonly Dictionary<(long, long), Pair> _pairs = [];
    private readonly List<Pair> _order = [];
    private readonly List<Pair> _ended = [], _begun = [], _inside = [];
    private long _step;

    public void Forget(Collider collider)
    {
        foreach (var pair in _order)
            if (pair.A == collider || pair.B == collider)
                _pairs.Remove(pair.Key);
        _order.RemoveAll(x => x.A == collider || x.B == collider);
    }

    /// <summary>Compares the contacts after a step with those before, and tells both sides of each change.</summary>
    public void Update(World world)
    {
        _step++;
        for (var contact = world.ContactList.Next; contact != world.ContactList; contact = contact.Next)
            if (contact.IsTouching)
                See(contact);
        FindEnded();
        foreach (var pair in _ended)
            Tell(pair, pair.IsArea ? Kind.Left : Kind.Ended);
        foreach (var pair in _begun)
            Tell(pair, pair.IsArea ? Kind.Entered : Kind.Began);
        foreach (var pair in _inside)
            Tell(pair, Kind.Inside);
        _ended.Clear();
        _begun.Clear();
        _inside.Clear();
    }

    private void See(Contact contact)
    {
        var a = (Collider)contact.FixtureA.Tag;
        var b = (Collider)contact.FixtureB.Tag;
        if (a.Serial > b.Serial)
            (a, b) = (b, a);
        var key = (a.Serial, b.Serial);
        if (!_pairs.TryGetValue(key, out var pair))
        {
            pair = new Pair(key, a, b, a.IsArea || b.IsArea, PointOf(contact));
            _pairs.Add(key, pair);
            _order.Add(pair);
            _begun.Add(pair);
        }
        else if (pair is { IsArea: true } && pair.SeenStep != _step)
            _inside.Add(pair);
        pair.SeenStep = _step;
    }

    private void FindEnded()
    {
        for (var i = _order.Count - 1; i >= 0; i--)
        {
            var pair = _order[i];
            if (pair.SeenStep == _step || !pair.HasMoved() || pair.A.Gap(pair.B) <= (pair.IsArea ? 0 : TouchingGap))
                continue;
            _order.RemoveAt(i);
            _pairs.Remove(pair.Key);
            _ended.Add(pair);
        }
        _ended.Reverse();
    }

    private static Vector2 PointOf(Contact contact)
    {
        if (contact.FixtureA.IsSensor || contact.FixtureB.IsSensor)
            return contact.FixtureB.Body.WorldCenter.ToNumerics();
        contact.GetWorldManifold(out _, out FixedArray2<LibraryVector> points);
        return points[0].ToNumerics();
    }

    /// <summary>Nobody is told when one side is off or gone by now; otherwise both are, whatever the first one does.</summary>
    private static void Tell(Pair pair, Kind kind)
    {
        if (!pair.A.IsActive || !pair.B.IsActive)
            return;
        Tell(new Touch(pair.A, pair.B, pair.Point), kind);
        Tell(new Touch(pair.B, pair.A, pair.Point), kind);
    }

    private static void Tell(Touch touch, Kind kind)
    {
        Tell(touch.Own.Object, touch, kind);
        if (touch.Own.Body is { } body && body.Object != touch.Own.Object)
            Tell(body.Object, touch, kind);
    }

    private static void Tell(SceneObject listener, Touch touch, Kind kind)
    {
        for (var i = 0; i < listener.Components.Count; i++)
        {
            if (listener.Components[i] is not IContactListener heard)
                continue;
            try
            {
                switch (kind)
                {
                    case Kind.Began: heard.OnTouchBegan(touch); break;
                    case Kind.Ended: heard.OnTouchEnded(touch); break;
                    case Kind.Entered: heard.OnAreaEntered(touch); break;
                    case Kind.Left: heard.OnAreaLeft(touch); break;
                    default: heard.OnInsideArea(touch); break;
                }
            }
            catch (Exception error) { Errors.Report(listener.Path, error); }
        }
    }

    private enum Kind
    {
        Began,
        Ended,
        Entered,
        Left,
        Inside,
    }

    private sealed class Pair((long, long) key, Collider a, Collider b, bool isArea, Vector2 point)
    {
        public readonly (long, long) Key = key;
        public readonly Collider A = a, B = b;
        public readonly bool IsArea = isArea;
        public readonly Vector2 Point = point;
        public long SeenStep;
        private (Stance A, Stance B) _measured;

        /// <summary>Whether one side has moved since this was last asked: where none has, the gap is what it was.</summary>
        public bool HasMoved()
        {
            var now = (A.Stance, B.Stance);
            var hasMoved = now != _measured;
            _measured = now;
            return hasMoved;
        }
    }
}
