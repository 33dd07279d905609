/*
 * Runs bodies and colliders through the shared PhysicsWorld.Main and checks rest, smooth drawing,
 * repeatability, contacts, queries and release. The helpers Box, Hexagon and Area make the
 * objects, and Steps advances the world directly by 0.02 a step, without frames of the engine.
 * Listen attaches a Listener that logs touches as "own name, event, other name", so contact tests
 * compare text and order. Gravity is state of the world: the constructor sets it, and tests that
 * need free motion clear it.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Orvel.Engine.Tests;

public class PhysicsTests : EngineTest
{
    /// <summary>
    /// Height of a hexagon from its flat bottom to its flat top, and so the distance between the
    /// middles of two stacked stones.
    /// </summary>
    private const float Cell = 0.448f;

    public PhysicsTests() => PhysicsWorld.Main.Gravity = new(0, -14.715f);

    [Fact]
    public void A_stack_of_cells_comes_to_rest_and_stays()
    {
        Box("ground", new(0, -0.5f), new(4, 1), live: false);
        // The first stone starts 0.24 - 0.224 = 0.016 above the ground and the others with gaps of
        // 3 % of a cell. Every second one is 0.01 aside, so the stack is not perfectly straight.
        var stones = Enumerable.Range(0, 8).Select(i => Hexagon($"stone{i}", new(i % 2 * 0.01f, 0.24f + i * Cell * 1.03f))).ToList();
        Steps(400);
        var heights = stones.ConvertAll(x => x.Object.WorldPosition.Y);
        Assert.True(stones.TrueForAll(x => x.Velocity.Length() < 0.01f), $"the stack still moves: {string.Join(" ", stones.Select(x => x.Velocity))} {string.Join(" ", heights)}");
        // The top stone of an intact stack rests near 7.5 cells, so falling by half a cell already
        // fails.
        Assert.True(heights[^1] > 7 * Cell, $"the stack has fallen: {string.Join(" ", heights)}");
        Steps(100);
        for (var i = 0; i < stones.Count; i++)
            Assert.Equal(heights[i], stones[i].Object.WorldPosition.Y, 0.003f);
    }

    [Fact]
    public void Bodies_glide_evenly_though_frames_take_now_two_steps_and_now_three()
    {
        const float Step = 0.02f, Frame = 0.05f, Speed = 4;
        // Without gravity, and with the damping of Hexagon taken back to 0, the speed stays 4 and
        // the stone should advance 0.05 * 4 = 0.2 a frame.
        PhysicsWorld.Main.Gravity = default;
        var stone = Hexagon("stone", default);
        (stone.LinearDamping, stone.Velocity) = (0, new(Speed, 0));
        var (left, drawn) = (0f, new List<float>());
        for (var i = 0; i < 10; i++)
        {
            // The first frame makes two steps and leaves 0.01, so the stone is shown halfway
            // between 0.08 and 0.16, at 0.12. The next has 0.06 to spend, and whether rounding
            // makes that two or three steps, it is shown at 0.32.
            for (left += Frame; left > Step; left -= Step)
                PhysicsWorld.Main.Step(Step);
            PhysicsWorld.Main.Show(left / Step);
            // A share of 1 takes the newest placement of the frame, so just the blending between
            // physics steps is measured.
            drawn.Add(stone.Object.DrawnPlacement(1).Position.X);
        }
        Assert.All(drawn.Zip(drawn.Skip(1)), x => Assert.Equal(Frame * Speed, x.Second - x.First, 0.001f));
    }

    [Fact]
    public void The_same_steps_give_the_same_bits()
    {
        Assert.Equal(Run(), Run());

        static string Run()
        {
            // Both runs must begin from the same state, or leftovers of the first could change the
            // second. Gravity is therefore set again after it.
            EngineState.Reset();
            PhysicsWorld.Main.Gravity = new(0, -14.715f);
            Box("ground", new(0, -0.5f), new(4, 1), live: false);
            var stones = Enumerable.Range(0, 12).Select(i => Hexagon("stone", new(i % 3 * 0.3f, 0.3f + i * 0.4f))).ToList();
            for (var i = 0; i < 200; i++)
                PhysicsWorld.Main.Step(0.02f);
            // Compares the bits of X and the round-trip form of the angle, since shorter numbers
            // could hide a tiny difference.
            return string.Join(" ", stones.Select(x => $"{BitConverter.SingleToInt32Bits(x.Object.WorldPosition.X):x} {x.Object.Angle:r}"));
        }
    }

    [Fact]
    public void Making_a_body_still_or_switching_it_off_ends_no_contact()
    {
        var ground = Box("ground", new(0, -0.5f), new(4, 1), live: false);
        var stone = Box("stone", new(0, 0.3f), new(0.4f, 0.4f), live: true);
        Listen(stone);
        Steps(50);
        Assert.Equal("stone began ground", Said());
        // The stone stays where it is, so turning live off and on again may give neither an
        // "ended" nor a second "began". The same holds for switching the ground off.
        stone.IsLive = false;
        Steps(3);
        stone.IsLive = true;
        Steps(3);
        ground.Object.IsOn = false;
        Steps(1);
        Assert.Equal("", Said());
        ground.Object.IsOn = true;
        Steps(5);
        // Drops whatever switching the ground on has told, so that the last check sees just the
        // effect of the move.
        Said();
        stone.Object.WorldPosition = new(0, 3);
        Steps(1);
        Assert.Equal("stone ended ground", Said());
    }

    [Fact]
    public void Areas_tell_of_what_enters_is_inside_and_leaves_ends_first()
    {
        foreach (var (name, y) in new[] { ("upper", 2f), ("lower", 1f) })
            Area(name, new(0, y));
        var stone = Box("stone", new(0, 3), new(0.2f, 0.2f), live: true);
        stone.Velocity = new(0, -5);
        // Cleared before the first step, so the stone falls evenly from 3 through the upper area,
        // 1.75 to 2.25, and the lower one, 0.75 to 1.25.
        PhysicsWorld.Main.Gravity = default;
        Listen(stone);
        Steps(50);
        var said = Said();
        Assert.StartsWith("stone entered upper stone inside upper", said);
        // The gap between the areas is wider than the stone, so nothing is said between leaving
        // one and entering the other.
        Assert.Contains("stone left upper stone entered lower", said);
        Assert.EndsWith("stone left lower", said);
    }

    [Fact]
    public void A_moved_object_is_found_at_once_where_it_is_now()
    {
        var stone = Box("stone", new(0, 0), new(1, 1), live: false);
        Steps(1);
        // No step follows, so bounds, point search and ray must take the new place by themselves.
        // The ray meets the left side at 5 - 0.5 = 4.5.
        stone.Object.WorldPosition = new(5, 0);
        var collider = stone.Get<Collider>()!;
        Assert.Equal(5, collider.Bounds.Middle.X, 2);
        Assert.Empty(PhysicsWorld.Main.At(new(0, 0)));
        Assert.Same(collider, Assert.Single(PhysicsWorld.Main.At(new(5.2f, 0))));
        Assert.Equal(4.5f, Assert.Single(PhysicsWorld.Main.Ray(new(0, 0), new(10, 0), LayerMask.All)).Point.X, 2);
    }

    [Fact]
    public void Handlers_may_remove_and_join_bodies_and_both_sides_are_told()
    {
        Box("ground", new(0, -0.5f), new(4, 1), live: false);
        var first = Box("first", new(0, 0.2f), new(0.4f, 0.4f), live: true);
        Steps(20);
        var second = Box("second", new(0, 0.7f), new(0.4f, 0.4f), live: true);
        // Listening starts after first has settled, so its touch with the ground is not logged.
        // Its handler destroys it during the contact, yet second must still be told and may join
        // it; second then falls to the ground.
        Listen(first).Does = _ => first.Object.Destroy();
        Listen(second).Does = _ => second.Join(first);
        Steps(20);
        Assert.Equal("first began second second began first second began ground", Said());
    }

    [Fact]
    public void A_world_that_all_have_left_keeps_none_of_them()
    {
        var gone = PassThrough();
        GC.Collect();
        Assert.All(gone, static x => Assert.False(x.IsAlive));

        // Kept out of line so that no local of it still holds a body on the caller's stack when
        // the collector runs.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference[] PassThrough()
        {
            Body[] bodies = [Box("ground", new(0, -0.5f), new(4, 1), live: false), .. Enumerable.Range(0, 8).Select(i => Hexagon("stone", new(0, 0.3f + i * 0.4f)))];
            Steps(200);
            foreach (var body in bodies)
                body.Object.Destroy();
            // Destroyed objects live on until the end of their frame, so frames must pass before
            // they can be let go.
            Frames(2);
            return [.. bodies.Select(static x => new WeakReference(x))];
        }
    }

    private void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            PhysicsWorld.Main.Step(0.02f);
    }

    private Listener Listen(Body body)
    {
        // Say is given before attaching, while Does can be set later through the returned
        // listener.
        var listener = new Listener { Say = Say };
        body.Object.Attach(listener);
        return listener;
    }

    private static Body Box(string name, Vector2 at, Vector2 size, bool live)
    {
        var x = new SceneObject(name) { Position = at };
        var body = x.Add<Body>();
        body.IsLive = live;
        x.Add<BoxCollider>().Size = size;
        return body;
    }

    /// <summary>
    /// An area is a collider without a Body; it reports what passes through it.
    /// </summary>
    private static void Area(string name, Vector2 at) =>
        new SceneObject(name) { Position = at }.Attach(new BoxCollider { Size = new(1, 0.5f), IsArea = true });

    private static Body Hexagon(string name, Vector2 at)
    {
        var x = new SceneObject(name) { Position = at };
        var body = x.Add<Body>();
        (body.IsLive, body.Mass, body.LinearDamping, body.AngularDamping) = (true, 1.5f, 2, 15);
        // The corners lie at 0, 60, 120 degrees and so on, which puts flat sides at top and
        // bottom. The height is 2 * radius * sin 60° = radius * √3, and so dividing by √3 makes it
        // exactly Cell.
        var radius = Cell / MathF.Sqrt(3);
        var points = Enumerable.Range(0, 6).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 3), MathF.Sin(i * MathF.PI / 3)) * radius).ToArray();
        x.Attach(new PolygonCollider { Points = points, Surface = new(1) });
        return body;
    }

    private sealed class Listener : Component, IContactListener
    {
        public Action<string> Say { get; init; } = static _ => { };

        public Action<Touch> Does { get; set; } = static _ => { };

        public void OnTouchBegan(Touch touch)
        {
            // Told first, because Does may destroy the very object whose name is logged.
            Tell("began", touch);
            Does(touch);
        }

        public void OnTouchEnded(Touch touch) => Tell("ended", touch);

        public void OnAreaEntered(Touch touch) => Tell("entered", touch);

        public void OnAreaLeft(Touch touch) => Tell("left", touch);

        public void OnInsideArea(Touch touch) => Tell("inside", touch);

        private void Tell(string what, Touch touch) => Say($"{Object.Name} {what} {touch.Other.Object.Name}");
    }
}
