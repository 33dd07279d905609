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

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is { } sprite && FillAmount > 0)
            painter.Sprite(sprite, Object.Rectangle?.Area ?? new Area(-OwnSize / 2, OwnSize), new Fill(MathF.Min(FillAmount, 1), FillDirection), Color.White);
    }
}
