/*
 * Composes artwork from layer specifications. Compose stacks what Layer makes of each one; Layer
 * gets the raw work from Content, colours and cuts it, then places it. Content may come back to
 * Compose for nested layers or to Picture for a banner, so pictures can contain pictures.
 * Specifications are read at once, but drawing waits until the Artwork is painted.
 */
using System.Text.Json;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Turns layers, as the art folder writes them, into artwork.</summary>
public sealed class Composer(Workbench bench)
{
    /// <summary>Draws layers on each other, first the lowest.</summary>
    /// <param name="calmPlace">Where a text without a box of its own goes.</param>
    public Artwork Compose(SKRect window, IEnumerable<LayerSpec> layers, SKRect calmPlace = default) =>
        Artwork.Stack(window, [.. layers.Select(layer => Layer(layer, window, calmPlace))]);

    /// <summary>A picture by its name, or one of its forms by "name/form".</summary>
    public Artwork Picture(string path, string? without = null, string? only = null, LayerSpec? text = null)
    {
        var words = path.Split('/');
        var entry = bench.Picture(words[0]);
        var picture = entry.Value;
        var whole = SKRect.Create(picture.Size[0], picture.Size[1]);
        var form = words.Length > 1 ? bench.Form(words[0], words[1]) : new PictureForm([0, 0, whole.Width, whole.Height]);

        // The caller's choice goes before the form's. A layer without a Part survives "without",
        // but "only" drops it.
        without ??= form.Without;
        var layers = picture.Layers.Where(layer => (without == null || layer.Part != without) && (only == null || layer.Part == only));
        try
        {
            // The extra text is appended after the filtering, so neither filter touches it and it
            // lies on top. Without a box of its own it goes to the picture's text box, or to the
            // whole picture.
            var work = Compose(whole, text == null ? layers : layers.Append(text), Rectangle(picture.Text) ?? whole);
            var window = Rectangle(form.Box)!.Value;
            // The form's corner becomes the zero point: a box [100, 50, 200, 80] ends as a window
            // from 0, 0 to 200, 80.
            return work.Cut(window).Move(SKMatrix.CreateTranslation(-window.Left, -window.Top));
        }
        catch (InvalidDataException fault)
        {
            // Adds the picture's file and line to a fault in its layers. Faults that arise only
            // during painting do not pass here.
            throw new ContentException(entry.File, entry.Line, $"{words[0]}: {fault.Message}");
        }
    }

    public IReadOnlyDictionary<string, string> Colours(JsonElement? colours) => colours switch
    {
        null => new Dictionary<string, string>(),
        { ValueKind: JsonValueKind.String } name => bench.Palette(name.GetString()!),
        { } pairs => pairs.Deserialize<Dictionary<string, string>>()!,
    };

    private Artwork Layer(LayerSpec layer, SKRect window, SKRect calmPlace)
    {
        // The order matters: wash, fade and cut work in the layer's own coordinates, before it is
        // scaled or moved.
        var work = Content(layer, window, calmPlace);
        if (layer.Wash is { } wash)
            work = work.Wash(Paints.Colour(wash[0].GetString()!), wash[1].GetSingle());
        if (layer.Alpha < 1)
            work = work.Fade(layer.Alpha);
        // With Into, the rounding is left to Fill, which cuts after scaling; here the radius would
        // be scaled along with the work.
        if (Rectangle(layer.Cut) is { } cut)
            work = work.Cut(cut, layer.Into == null ? layer.Round : 0);

        // A window that was cut out of something fills the picture; everything else stands where its zero point is put.
        var place = Rectangle(layer.Into) ?? (layer.Crop == null && layer.Banner == null ? null : window);
        // A layer that fills a place ignores At, Turn, Scale and Flip.
        return place is { } into ? Fill(work, into, layer) : work.Move(Placement(layer));
    }

    /// <summary>
    /// The first match wins when a layer has several words. Write stands before Fill because a text
    /// uses Fill for its letters, and a path with both Line and Fill is only stroked.
    /// </summary>
    private Artwork Content(LayerSpec layer, SKRect window, SKRect calmPlace) => layer switch
    {
        { File: { } file } => bench.Drawing(file).ToArtwork(Colours(layer.Colours)),
        { Icon: { } icon } => Icon(icon),
        { Land: { } land } => Land(land, layer.Only),
        { Chara: { } id } => Character(id, layer),
        { Enemy: { } code } => Enemy(code, layer),
        { Banner: { } picture } => Picture(picture),
        { Layers: { } layers } => Compose(window, layers, calmPlace),
        { Write: { } text } => Write(text, Rectangle(layer.In) ?? calmPlace, layer),
        { Line: { } colour, Path: { } path } => Shape(path, window, Paints.Line(colour, layer.Width)),
        { Fill: { } fill } => Shape(layer.Path, window, Paints.Fill(fill, layer.To)),
        _ => throw new InvalidDataException("A layer needs one of the words file, icon, land, chara, enemy, banner, layers, write, fill or line."),
    };

    private Artwork Icon(string path)
    {
        var (drawing, colours) = bench.Icon(path);
        return drawing.ToArtwork(colours);
    }

    private Artwork Land(int number, IReadOnlyList<int>? only)
    {
        var layers = bench.Land(number).ToArray();
        // Only holds positions counted from 0. The window is that of the first layer, even when
        // that layer is left out.
        return Artwork.Stack(layers[0].Window, [.. layers.Where((_, i) => only?.Contains(i) ?? true).Select(layer => layer.ToArtwork())]);
    }

    private Artwork Character(int id, LayerSpec layer)
    {
        var artist = new CharacterArtist(bench, bench.Character(id));
        // A crop brings its own pose, so the layer's Pose, Look and Weapon count only without one.
        return layer.Crop == null
            ? artist.Draw(layer.Pose, layer.Face ?? "normal", layer.Look, layer.Weapon)
            : artist.Crop(layer.Crop, layer.Face ?? "normal");
    }

    private Artwork Enemy(int code, LayerSpec layer)
    {
        var artist = new EnemyArtist(bench, code);
        var work = artist.Draw(layer.Face);
        // Whatever word Crop holds, an enemy gives its icon window.
        return layer.Crop == null ? work : work.Cut(artist.IconWindow);
    }

    private static Artwork Write(string text, SKRect box, LayerSpec layer)
    {
        var colour = Paints.Colour(layer.Colour);
        return Lettering.Write(text, box, layer.Size, layer.Align == "middle",
            layer.Fill is { } fill ? Paints.Fill(fill, layer.To) : _ => new SKPaint { IsAntialias = true, Color = colour },
            layer.Outline == "none" ? null : Paints.Colour(layer.Outline), layer.Width);
    }

    /// <summary>Draws a path, or all of the window without one.</summary>
    private static Artwork Shape(string? path, SKRect window, Func<SKRect, SKPaint> makePaint)
    {
        // Without a path the window itself is the shape: 200 by 80 at zero gives "M0
        // 0h200v80h-200Z". Invariant formatting keeps a decimal comma out of the path.
        var shape = SKPath.ParseSvgPathData(path ?? FormattableString.Invariant($"M{window.Left} {window.Top}h{window.Width}v{window.Height}h{-window.Width}Z"))
            ?? throw new InvalidDataException($"'{path}' is not a path.");
        return new Artwork(window, canvas =>
        {
            // The paint is made for the bounds of the shape, not for the window.
            using var paint = makePaint(shape.TightBounds);
            canvas.DrawPath(shape, paint);
        });
    }

    private static Artwork Fill(Artwork work, SKRect place, LayerSpec layer)
    {
        // Corners of 0 still stretches, as one single slice that may distort; only a missing value
        // keeps the proportions.
        var placed = layer.Corners is { } corners ? work.Stretch(place, corners) : work.Fit(place);
        return layer.Round > 0 ? placed.Cut(place, layer.Round) : placed;
    }

    /// <summary>
    /// Scale and flip come first, then the turn, then the move, all about the layer's zero point.
    /// With Flip, Scale 2 and At [100, 50], the point 10, 0 becomes -20, 0 and lands on 80, 50.
    /// </summary>
    private static SKMatrix Placement(LayerSpec layer) =>
        SKMatrix.CreateScale(layer.Flip ? -layer.Scale : layer.Scale, layer.Scale)
            .PostConcat(SKMatrix.CreateRotationDegrees(layer.Turn))
            .PostConcat(SKMatrix.CreateTranslation(layer.At[0], layer.At[1]));

    /// <summary>
    /// The numbers are left, top, width and height. Null stays null, so that callers can fall back
    /// with "??".
    /// </summary>
    private static SKRect? Rectangle(float[]? box) => box == null ? null : SKRect.Create(box[0], box[1], box[2], box[3]);
}
