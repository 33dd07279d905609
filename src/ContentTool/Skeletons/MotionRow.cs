/*
 * Draws a motion as a titled grid of still pictures, taken at even steps through its length. The
 * constructor fits cells and scale to the figure at rest, so Height is known before anything is
 * drawn and a caller can size its canvas by it. Draw spreads the frames over the cells, and
 * DrawFrame poses a new figure for each, so no pose carries over to the next.
 */
using System.Numerics;
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>One motion of one figure.</summary>
internal sealed class MotionRow
{
    public const int Width = 1600;

    private const int Gap = 3, TitleHeight = 28;

    /// <summary>How much room a figure gets around it, by its own size.</summary>
    private const float Room = 1.4f;

    private static readonly SKColor Back = new(0xFF3A3190), Sky = new(0xFF9ED8F8), Ground = new(0xFF7CC4EE), Bright = new(0xFFFFE38A);

    private readonly Painter _painter = new() { IsPatient = true };
    private readonly Skeleton _skeleton;
    private readonly string _motion;
    private readonly Area _seen;
    private readonly int _columns, _lines;
    private readonly SKSizeI _cell;
    private readonly float _scale;

    public MotionRow(Skeleton skeleton, string motion, int columns, int lines)
    {
        (_skeleton, _motion, _columns, _lines) = (skeleton, motion, columns, lines);
        _seen = Make().Bounds;
        // Ten columns make cells of 160 with 157 drawn, so the figure itself is 157 / 1.4, about
        // 112 pixels wide.
        _scale = (Width / columns - Gap) / (_seen.Size.X * Room);
        _cell = new SKSizeI(Width / columns, (int)(_seen.Size.Y * Room * _scale));
    }

    public int Height => TitleHeight + _cell.Height * _lines;

    public void Draw(SKCanvas canvas)
    {
        canvas.DrawRect(SKRect.Create(Width, Height), new SKPaint { Color = Back });
        var length = (int)MathF.Round(Make().Play(_motion)!.Length * Clock.FramesPerSecond);
        Write(canvas, $"{_skeleton}  {_motion}  ({length} frames)", SKRect.Create(8, 0, Width, TitleHeight));
        var count = _columns * _lines;
        // The end of a loop looks like its start, so it is left out: 60 frames in ten cells give
        // 0, 6 to 54. Other motions show their last frame: 0, 6, 13 to 60. Those need at least two
        // cells, or this divides by zero.
        var steps = _skeleton.FindMotion(_motion)!.Clip.Loops ? count : count - 1;
        for (var i = 0; i < count; i++)
            DrawFrame(canvas, i * length / steps, SKRect.Create(i % _columns * _cell.Width, TitleHeight + i / _columns * _cell.Height, _cell.Width - Gap, _cell.Height - Gap));
    }

    private void DrawFrame(SKCanvas canvas, int frame, SKRect cell)
    {
        canvas.Save();
        canvas.ClipRect(cell);
        canvas.DrawColor(Sky);
        var ground = cell.Bottom - cell.Height * 0.1f;
        canvas.DrawRect(new SKRect(cell.Left, ground, cell.Right, cell.Bottom), new SKPaint { Color = Ground });

        var figure = Make();
        figure.Play(_motion)!.Time = (float)frame / Clock.FramesPerSecond;
        var matrix = canvas.TotalMatrix;
        // Y is flipped by the negative scale, so adding the scaled Min.Y puts the lowest point
        // exactly on the ground line. The canvas's own translation is added because rows are drawn
        // on a shifted canvas.
        var origin = new Vector2(matrix.TransX + cell.MidX - _seen.Middle.X * _scale, matrix.TransY + ground + _seen.Min.Y * _scale);
        _painter.Begin(canvas, 1);
        _painter.Draw(figure, Matrix3x2.CreateScale(_scale, -_scale) * Matrix3x2.CreateTranslation(origin), 1);
        _painter.End();
        // Puts the canvas back as it was before the painter, so that the frame number lands in its
        // cell.
        canvas.SetMatrix(matrix);
        Write(canvas, $"{frame}", SKRect.Create(cell.Left + 6, cell.Top + 2, 60, 24));
        canvas.Restore();
    }

    private Figure Make()
    {
        var figure = new SceneObject(_motion, withRectangle: true).Add<Figure>();
        figure.Skeleton = _skeleton;
        return figure;
    }

    private static void Write(SKCanvas canvas, string text, SKRect box) => Lettering.Write(text, box, 16, isCentred: false, Bright, Back).Paint(canvas);
}
