using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

/// <summary>Parts of the interface that prefabs can use.</summary>
public sealed class PartsTests : GameTest, IDisposable
{
    private readonly TextArchive _shipped = Resources.Texts;

    [Theory]
    [InlineData(40, "#FF0000")]
    [InlineData(75, "#FFFF00")]
    [InlineData(80, "#00FF00")]
    public void Points_fill_a_meter_and_colour_it_from_their_threshold_on(int points, string color)
    {
        var meter = Make<FairPlayPointMeter>("""
            prefab FairPlayPointMeter  size 100 20
                image bar -> fillImages  stretch  -> colorChangedImages
                colorSettings
                    - thresholdPoint 0  color #FF0000
                    - thresholdPoint 50  color #FFFF00
                    - thresholdPoint 80  color #00FF00
            """);
        meter.SetPoint(points);
        var bar = meter.Object.Child("bar")!.Get<Image>()!;
        Assert.Equal((points / 100f, color), (bar.FillAmount, bar.Color.ToString()[..7].ToUpperInvariant()));
    }

    [Fact]
    public void Dots_come_one_after_the_other_and_go_together()
    {
        var dots = Make<AutoButtonAnimation>("""
            prefab AutoButtonAnimation  size 100 20
                box dot1 -> points
                box dot2 -> points
                box dot3 -> points
            """);
        Frames(75);
        Assert.All(dots.Object.Children, static x => Assert.True(x.IsOn));
        Frames(30);
        Assert.All(dots.Object.Children, static x => Assert.False(x.IsOn));
    }

    public void Dispose() => Resources.Texts = _shipped;

    private static T Make<T>(string text) where T : Component
    {
        var texts = new TextArchive();
        texts.Add("Part.prefab", "Part.prefab", text);
        Resources.Texts = texts;
        return Prefab.Load("Part").Make<T>();
    }
}
