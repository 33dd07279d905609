using System.Text;
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.Benchmarks;

/// <summary>
/// Reads and makes a screen of 200 objects, as the player waits for it. The first one of a run also waits for machine code
/// that the warm-up, which the program runs while its window opens, has not compiled. Run this benchmark alone.
/// </summary>
internal sealed class PrefabsBenchmark : IBenchmark
{
    private const int Rows = 25;

    public string Name => "prefabs";

    public IEnumerable<Measurement> Run()
    {
        Resources.Texts = new TextArchive();
        var page = new SpritePage("");
        Resources.Sprites = new SpriteStore(
            new[] { "ui_row_normal", "ui_panel", "icon_star", "ui_button_gold" }
                .Select(name => new Sprite { Name = name, Page = page, Source = default, Size = new SKSize(332, 112) }), []);
        for (var i = 0; i < 12; i++)
            Resources.Texts.Add($"Screen{i}.prefab", "", Screen());
        Resources.Texts.Add("Button.prefab", "", """
            prefab Button  size 332 112
                image face  ui_button_gold  stretch
                text label  stretch 20  font 44 white  outline 9  outlineColor #8A4B00  "OK"
            """);

        Prefab.WarmUp().Wait();
        yield return Measurement.Time("first screen of a run", 50, () => Prefab.Load("Screen0").Make());
        for (var i = 1; i < 11; i++)
            Prefab.Load($"Screen{i}").Make();
        yield return Measurement.Time("a new screen", 30, () => Prefab.Load("Screen11").Make());
        yield return Measurement.Time("the same screen again", 10, () => Prefab.Load("Screen11").Make());
    }

    /// <summary>A list of rows of eight objects.</summary>
    private static string Screen()
    {
        var text = new StringBuilder("prefab Group\n    image back  ui_panel  stretch 20\n    column list  at 40 200  size 1000 1500  spacing 12\n");
        for (var i = 0; i < Rows; i++)
            text.Append($"""
                        image row{i}  ui_row_normal  size 960 120
                            image icon  icon_star  at 10 10  size 100 100
                            text name  at 130 10  size 500 50  font 32 #2B2350  "行 {i}"  alignment MiddleLeft
                            text count  at 130 64  size 500 40  font 25 #7A6F9C  "× {i}"  alignment MiddleLeft
                            button take  ui_button_gold  right 10  top 8  size 200 100
                                text label  stretch  font 38 white  outline 8  outlineColor #8A4B00  "うけとる"
                            use Button more  right 230  top 8

                """);
        return text.ToString();
    }
}
