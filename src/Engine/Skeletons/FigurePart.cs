using System.Numerics;

namespace Orvel.Engine;

/// <summary>A sprite that hangs on a bone.</summary>
/// <param name="Space">Leads from the sprite, with its origin at zero, to the drawing of the whole figure.</param>
public sealed record FigurePart(Sprite Sprite, int Bone, Matrix3x2 Space, Color Color)
{
    /// <summary>The sprite's nominal rectangle from its origin, y up.</summary>
    internal Area Place { get; } = new(new Vector2(-Sprite.Origin.X, Sprite.Origin.Y - Sprite.Size.Height), new Vector2(Sprite.Size.Width, Sprite.Size.Height));

    /// <summary>What the sprite covers, without its empty border.</summary>
    internal Area Seen { get; } = Measure(Sprite);

    internal static Area Measure(Sprite sprite) => Area.Between(
        new Vector2(-sprite.Origin.X - sprite.Margin.Left, sprite.Origin.Y - sprite.Size.Height - sprite.Margin.Bottom),
        new Vector2(sprite.Size.Width - sprite.Origin.X + sprite.Margin.Right, sprite.Origin.Y + sprite.Margin.Top));
}
