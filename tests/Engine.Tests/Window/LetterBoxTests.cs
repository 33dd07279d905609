/*
 * Checks how LetterBox fits the upright screen into a window of another shape and converts points
 * both ways.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class LetterBoxTests
{
    /// <summary>
    /// The smaller ratio decides: 1000 × 960 allows 960 / 1920 = 0.5, so the picture is 540 wide
    /// and (1000 - 540) / 2 = 230 remain on the left.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 0, 0)]
    [InlineData(1000, 960, 230, 0)]
    [InlineData(540, 1200, 0, 120)]
    public void The_picture_is_as_large_as_fits_and_lies_in_the_middle(int width, int height, int left, int top)
    {
        var box = new LetterBox(width, height);
        Assert.Equal((left, top), (box.Picture.Left, box.Picture.Top));
        Assert.Equal(Screen.Size / 2, box.ToScreen(new Vector2(width, height) / 2), new Nearly());
        Assert.Equal(new Vector2(left, top), box.ToWindow(new Vector2(0, Screen.Height)), new Nearly());
    }

    [Fact]
    public void Turned_the_left_edge_of_the_picture_lies_below()
    {
        var box = new LetterBox(2000, 1080, IsTurned: true);
        // Picture is given as if the window stood upright at 1080 × 2000, which leaves 40 at the
        // top. In the real window these 40 lie at the left, and the screen's upper left corner is
        // at the bottom.
        Assert.Equal((0, 40, 1080, 1920), (box.Picture.Left, box.Picture.Top, box.Picture.Width, box.Picture.Height));
        foreach (var (window, screen) in new[] { (new Vector2(40, 1080), new Vector2(0, Screen.Height)), (new Vector2(1960, 0), new Vector2(Screen.Width, 0)) })
        {
            Assert.Equal(screen, box.ToScreen(window), new Nearly());
            Assert.Equal(window, box.ToWindow(screen), new Nearly());
        }
    }
}
