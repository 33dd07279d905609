using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Draws an enemy, whole or in its parts.</summary>
public sealed class EnemyArtist(Workbench bench, int code)
{
    private readonly Drawing _drawing = bench.Drawing($"enemy_{code}");

    private readonly EnemyRecipe _recipe = bench.Enemy(code);

    public SKRect IconWindow => _recipe.IconWindow;

    /// <summary>The whole enemy; a face is "hurt" or "attack", else it looks as always.</summary>
    public Artwork Draw(string? face = null) => _drawing.ToArtwork(_recipe.Parts.Keys, part => EnemyRecipe.FaceOf(part) is { } own
        ? own == face
        : _recipe.PartFor(part, face) == part);

    /// <exception cref="InvalidDataException">The recipe names a part that is not drawn.</exception>
    public IEnumerable<(string Name, Artwork Work)> Parts()
    {
        if (_recipe.Parts.Keys.Except(_drawing.Groups).FirstOrDefault() is { } missing)
            throw new InvalidDataException($"There is no '{missing}' in {Path.GetFileName(_drawing.File)}.{Nearest.Advice(missing, _drawing.Groups)}");
        return _recipe.Parts.Keys.Select(part => (part, _drawing.ToArtwork(_recipe.Parts.Keys, other => other == part)));
    }
}
