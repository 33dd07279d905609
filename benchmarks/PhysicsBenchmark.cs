/*
 * Piles up sixty hexagonal bodies over a floor in the main physics world, lets them run for 300
 * steps and then times 1000 more in one go.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Benchmarks;

/// <summary>A stack in the moment in which a stone has hit it: sixty live bodies that lean on each other.</summary>
internal sealed class PhysicsBenchmark : IBenchmark
{
    private const int Stones = 60, WarmUp = 300, Steps = 1000;
    private const float Cell = 0.448f;

    public string Name => "physics";

    public IEnumerable<Measurement> Run()
    {
        EngineState.Reset();
        PhysicsWorld.Main.Gravity = new(0, -14.715f);
        var ground = new SceneObject("ground") { Position = new(0, -0.5f) };
        ground.Add<BoxCollider>().Size = new(8, 1);
        // Eight stones go in a row, so sixty make seven full rows and one of four.
        for (var i = 0; i < Stones; i++)
            Stone(new Vector2((i % 8 - 3.5f) * Cell * 1.02f, 0.26f + i / 8 * Cell * 1.03f));
        Step(WarmUp);
        // Only the value of this measurement is used, hence the empty name and the limit of 0.
        var all = Measurement.Time("", 0, static () => Step(Steps));
        yield return new Measurement($"a step with {Stones} live blocks", all.Value / Steps, "ms", 0.5);
    }

    private static void Step(int count)
    {
        for (var i = 0; i < count; i++)
            PhysicsWorld.Main.Step(0.02f);
    }

    private static void Stone(Vector2 at)
    {
        var stone = new SceneObject("stone") { Position = at };
        var body = stone.Add<Body>();
        (body.IsLive, body.Mass, body.LinearDamping, body.AngularDamping) = (true, 1.5f, 2, 15);
        // A hexagon whose flat sides lie Cell apart has its corners at Cell / √3 from the middle,
        // here about 0.259.
        var radius = Cell / MathF.Sqrt(3);
        var corners = Enumerable.Range(0, 6).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 3), MathF.Sin(i * MathF.PI / 3)) * radius);
        stone.Attach(new PolygonCollider { Points = [.. corners], Surface = new(1) });
    }
}
