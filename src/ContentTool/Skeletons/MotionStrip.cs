using System.Numerics;
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Draws motions as rows of pictures, for people who write them; a single motion larger, in three rows.</summary>
public static class MotionStrip
{
    private const int Columns = 10, LargeColumns = 5, LargeRows = 3, Width = 1600, Gap = 3, TitleHeight = 28;

    /// <summary>Everything is drawn so much larger first, which gives smooth edges.</summary>
    private const int Fineness = 3;

    /// <summary>How much room a figure gets around it, by its own size.</summary>
    private const float Room = 1.4f;

    private static readonly SKColor Back = new(0xFF3A3190), Sky = new(0xFF9ED8F8), Ground = new(0xFF7CC4EE), Bright = new(0xFFFFE38A);

    /// <param name="figures">Names of characters and enemies, with commas between them.</param>
    /// <param name="motions">Likewise; "all" for every one that a figure has.</param>
    public static void Draw(string packed, string figures, string motions, string file)
    {
        Resources.Sprites = SpriteStore.Open(Path.Combine(packed, "art"));
        Resources.SkeletonTexts = TextArchive.Open(Path.Combine(packed, "skeletons", TextArchive.FileName));
        var rows = figures.Split(',').SelectMany(name => Find(name, motions)).ToArray() is var found && found.Length == 1
            ? [new Row(found[0].Skeleton, found[0].Motion, LargeColumns, LargeRows)]
            : Array.ConvertAll(found, static x => new Row(x.Skeleton, x.Motion, Columns, 1));
        var size = new SKSizeI(Width, rows.Sum(static row => row.Height + TitleHeight));
        using var surface = SKSurface.Create(new SKImageInfo(size.Width * Fineness, size.Height * Fineness));
        surface.Canvas.Clear(Back);
        surface.Canvas.Scale(Fineness);
        foreach (var row in rows)
        {
            row.Draw(surface.Canvas);
            surface.Canvas.Translate(0, row.Height + TitleHeight);
        }
        using var large = surface.Snapshot();
        using var pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        large.ScalePixels(pixels.PeekPixels(), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var image = SKImage.FromBitmap(pixels);
        using var data = image.Encode();
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    private static IEnumerable<(Skeleton Skeleton, string Motion)> Find(string name, string motions)
    {
        var skeleton = Resources.FindSkeleton(name)
            ?? throw new InvalidDataException($"There is no figure '{name}'.{Nearest.Advice(name, Resources.Names(typeof(Skeleton)))}");
        foreach (var motion in motions == "all" ? skeleton.MotionNames : motions.Split(','))
            yield return skeleton.HasMotion(motion)
                ? (skeleton, motion)
                : throw new InvalidDataException($"'{name}' has no motion '{motion}'.{Nearest.Advice(motion, skeleton.MotionNames)}");
    }

    /// <summary>One motion of one figure.</summary>
    private sealed class Row
    {
        private readonly Skeleton _skeleton;
        private readonly string _motion;
        private readonly Area _seen;
        private readonly int _columns, _rows;
        private readonly SKSizeI _cell;
        private readonly float _scale;

        public Row(Skeleton skeleton, string motion, int columns, int rows)
        {
            (_skeleton, _motion, _columns, _rows) = (skeleton, motion, columns, rows);
            _seen = Make().Bounds;
            _scale = (Width / columns - Gap) / (_seen.Size.X * Room);
            _cell = new SKSizeI(Width / columns, (int)(_seen.Size.Y * Room * _scale));
        }

        public int Height => _cell.Height * _rows;

        public void Draw(SKCanvas canvas)
        {
            var length = (int)MathF.Round(Make().Play(_motion)!.Length * Clock.FramesPerSecond);
            Write(canvas, $"{_skeleton}  {_motion}  ({length} frames)", SKRect.Create(8, 0, Width, TitleHeight));
            var count = _columns * _rows;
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
            var toPixels = Matrix3x2.CreateScale(Fineness) * Matrix3x2.CreateTranslation(matrix.TransX, matrix.TransY);
            var origin = new Vector2(cell.MidX - _seen.Middle.X * _scale, ground + _seen.Min.Y * _scale);
            var painter = new Painter { IsPatient = true };
            painter.Begin(canvas, 1);
            painter.Draw(figure, Matrix3x2.CreateScale(_scale, -_scale) * Matrix3x2.CreateTranslation(origin) * toPixels, 1);
            painter.End();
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
}
