/*
 * Builds a gallery of controls with 200 rows and measures its frames when nothing happens and when
 * the list scrolls. MakeScreen registers the prefabs and fills the screen, and the frames are
 * driven by hand through FrameLoop. After the last measurement a script operates the controls and
 * takes the pictures. As Run is an iterator, that script runs only when the caller reads to the
 * end.
 */
using Orvel.Engine;

namespace Orvel.Benchmarks;

/// <summary>A screen with every control and a list of 200 rows: what its logic costs a frame. Leaves a picture of it behind.</summary>
internal sealed class InterfaceBenchmark : IBenchmark
{
    private const int Frames = 300, Rows = 200;

    /// <summary>
    /// The steps build on each other: the choice has to be tapped open before その他, one of the
    /// options from MakeScreen, can be tapped.
    /// </summary>
    private static readonly string[] Play =
    [
        "tap two",
        "drag 400 264 300 264",
        "drag 500 1300 500 1100 0.1",
        "tap name",
        "type トルニ",
        "key Left",
        "shot artifacts/gallery.png",
        "tap choice",
        "shot artifacts/gallery-list.png",
        "tap その他",
        "text choice",
    ];

    public string Name => "interface";

    public IEnumerable<Measurement> Run()
    {
        EngineState.Reset();
        var screen = MakeScreen();
        var list = screen.Object.Descendant("panel")!.Below<ScrollArea>()!;
        // Lets the new screen settle, so that its first frames do not count as quiet ones.
        RunFrames(60);

        yield return Measurement.Time($"{Frames} quiet frames", 60, () => RunFrames(Frames));
        // Unlike a whole-number division this keeps fractions: 150 bytes over 300 frames show as
        // 0.5.
        yield return new Measurement("allocated in a quiet frame", Allocated(static () => RunFrames(Frames)) / Frames, "B", 0);
        yield return Measurement.Time($"{Frames} frames of a list that moves", 90, () =>
        {
            for (var i = 0; i < Frames; i++)
            {
                // Moves evenly from 1 down: 0.5 at frame 150, and just above 0 at the last.
                list.VerticalPosition = 1 - (float)i / Frames;
                FrameLoop.Advance();
            }
        });
        // The script drags at fixed coordinates and needs the list where it began.
        list.VerticalPosition = 1;
        HeadlessLoop.Run(ScriptRunner.Read(Play).Run);
    }

    private static Canvas MakeScreen()
    {
        // Must come before Prefab.Load. The path is relative, so the benchmark has to run from the
        // root of the repository.
        foreach (var file in Directory.GetFiles(Path.Combine("benchmarks", "Interface"), "*.prefab"))
            Resources.Texts.Add(Path.GetFileName(file), file, File.ReadAllText(file));
        var root = new SceneObject("Screen", withRectangle: true);
        var canvas = root.Add<Canvas>();
        canvas.Mode = CanvasMode.Screen;
        var gallery = Prefab.Load("Gallery").Make(root);
        gallery.Descendant("choice")!.Get<DropDown>()!.Options = ["迷惑行為", "放置", "その他"];
        var volumeText = gallery.Descendant("volumeText")!.Get<Label>()!;
        gallery.Descendant("volume")!.Get<Slider>()!.Changed.Add(value => volumeText.Text = $"{value}");
        for (var i = 1; i <= Rows; i++)
            Prefab.Load("Row").Make(gallery.Descendant("rows")).Descendant("name")!.Get<Label>()!.Text = $"そらのまち {i}";
        return canvas;
    }

    private static void RunFrames(int count)
    {
        for (var i = 0; i < count; i++)
            FrameLoop.Advance();
    }

    /// <summary>
    /// Counts only what this thread allocates.
    /// </summary>
    private static double Allocated(Action action)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
