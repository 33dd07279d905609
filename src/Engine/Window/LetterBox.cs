using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Where the picture lies in a window of any size: as large as fits, in the middle.</summary>
internal readonly record struct LetterBox(float WindowWidth, float WindowHeight)
{
    public float Scale => MathF.Min(WindowWidth / Screen.Width, WindowHeight / Screen.Height);

    public SKRectI Picture
    {
        get
        {
            var (width, height) = ((int)MathF.Round(Screen.Width * Scale), (int)MathF.Round(Screen.Height * Scale));
            return SKRectI.Create((int)(WindowWidth - width) / 2, (int)(WindowHeight - height) / 2, width, height);
        }
    }

    /// <summary>From a point of the window, y down, to pixels of the <see cref="Screen"/>.</summary>
    public Vector2 ToScreen(Vector2 point)
    {
        var picture = Picture;
        return new Vector2((point.X - picture.Left) / picture.Width * Screen.Width, (picture.Bottom - point.Y) / picture.Height * Screen.Height);
    }

    public Vector2 ToWindow(Vector2 screen)
    {
        var picture = Picture;
        return new Vector2(picture.Left + screen.X / Screen.Width * picture.Width, picture.Bottom - screen.Y / Screen.Height * picture.Height);
    }
}
