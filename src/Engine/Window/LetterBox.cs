using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Where the picture lies in a window of any size: as large as fits, in the middle.</summary>
/// <param name="IsTurned">The picture is seen as on a screen that is held sideways; its place is told as if it stood upright.</param>
internal readonly record struct LetterBox(float WindowWidth, float WindowHeight, bool IsTurned = false)
{
    public float Scale => MathF.Min(Upright.X / Screen.Width, Upright.Y / Screen.Height);

    public SKRectI Picture
    {
        get
        {
            var (width, height) = ((int)MathF.Round(Screen.Width * Scale), (int)MathF.Round(Screen.Height * Scale));
            return SKRectI.Create((int)(Upright.X - width) / 2, (int)(Upright.Y - height) / 2, width, height);
        }
    }

    /// <summary>From a point of the window, y down, to pixels of the <see cref="Screen"/>.</summary>
    public Vector2 ToScreen(Vector2 point)
    {
        var picture = Picture;
        if (IsTurned)
            point = new Vector2(WindowHeight - point.Y, point.X);
        return new Vector2((point.X - picture.Left) / picture.Width * Screen.Width, (picture.Bottom - point.Y) / picture.Height * Screen.Height);
    }

    public Vector2 ToWindow(Vector2 screen)
    {
        var picture = Picture;
        var point = new Vector2(picture.Left + screen.X / Screen.Width * picture.Width, picture.Bottom - screen.Y / Screen.Height * picture.Height);
        return IsTurned ? new Vector2(point.Y, WindowHeight - point.X) : point;
    }

    private Vector2 Upright => IsTurned ? new Vector2(WindowHeight, WindowWidth) : new Vector2(WindowWidth, WindowHeight);
}
