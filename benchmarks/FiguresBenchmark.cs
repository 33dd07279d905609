/*
 * Measures what the fight pose of six figures costs: reading and making them, then the time and
 * the allocated bytes of a frame. Six other members are made and thrown away first, and the
 * measured party is warmed up before its frames count. Make fills the static list that Advance
 * reads, so the list must be emptied between the two parties.
 */
using Orvel.Engine;

namespace Orvel.Benchmarks;

/// <summary>A party that fights: how long six figures take to find their pose and the places of their parts.</summary>
internal sealed class FiguresBenchmark : IBenchmark
{
    private const int WarmUp = 200, Frames = 3000;

    private static readonly List<Figure> Figures = [];

    private static readonly string[] Party = ["10100100", "10200100", "10300100", "10400300", "10500100", "10600300"];
    private static readonly string[] Others = ["10100200", "10200200", "10300200", "10400100", "10500200", "10600100"];

    public string Name => "figures";

    public IEnumerable<Measurement> Run()
    {
        EngineState.Reset();
        _ = Resources.Sprites;
        // Runs the loading code once on members that the timed party does not contain.
        Make(Others);
        EngineState.Reset();
        Figures.Clear();
        yield return Measurement.Time("read and make six figures", 10, static () => Make(Party));
        Advance(WarmUp);
        var before = GC.GetAllocatedBytesForCurrentThread();
        var all = Measurement.Time("", 0, static () => Advance(Frames));
        // Milliseconds for all frames become microseconds for one: 600 ms over 3000 frames gives
        // 200.
        yield return new Measurement("a frame of six figures", all.Value / Frames * 1000, "µs", 300);
        // This is a whole-number division, so fewer than 3000 bytes in all count as 0.
        yield return new Measurement("allocated a frame", (GC.GetAllocatedBytesForCurrentThread() - before) / Frames, "B", 0);
    }

    private static void Make(string[] members)
    {
        foreach (var member in members)
        {
            var figure = new SceneObject(member).Add<Figure>();
            figure.Skeleton = Skeleton.Load(member);
            figure.Play("fight");
            Figures.Add(figure);
        }
    }

    private static void Advance(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            FrameLoop.Advance();
            foreach (var figure in Figures)
                _ = figure.Bounds;
        }
    }
}
