using System.Numerics;

namespace Orvel.Engine;

/// <summary>Shows a sprite, or the share of it that <see cref="FillAmount"/> names. Without a sprite it shows nothing, but can be touched.</summary>
public class Image : Element
{
    public Sprite? Sprite { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    public FillDirection FillDirection { get; set; } = FillDirection.Right;

    /// <summary>The nominal size of the sprite.</summary>
    public override Vector2 OwnSize => Sprite is { } sprite ? new Vector2(sprite.Size.Width, sprite.Size.Height) : Vector2.Zero;

    /// <summary>Without a rectangle the sprite hangs by its origin on the object's place.</summary>
    public override Area Bounds
    {
        get
        {
            if (Object.Rectangle is { } rectangle)
                return rectangle.Area;
            if (Sprite is not { } sprite)
                return default;
            var unit = Object.DrawingUnit;
            return new Area(new Vector2(-sprite.Origin.X, sprite.Origin.Y - sprite.Size.Height) * unit, OwnSize * unit);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is { } sprite && FillAmount > 0)
            painter.Sprite(sprite, Bounds, new Fill(MathF.Min(FillAmount, 1), FillDirection), Color.White);
    }
}
