namespace Orvel.Engine;

/// <summary>
/// A component that is seen. Below a canvas drawables lie in the order of the tree; in the world sorting layer, order and
/// depth decide first, and a drawable on a canvas that is given a layer or an order leaves the canvas' own.
/// </summary>
public abstract class Drawable : Component
{
    private SortingLayer? _sortingLayer;
    private int? _order;
    private Material? _material;
    private Color _color = Color.White;
    private Gliding _alpha = new(1);

    /// <summary>Multiplied with all that is drawn.</summary>
    public Color Color
    {
        get => _color;
        set
        {
            _color = value;
            _alpha.Value = value.A;
        }
    }

    /// <summary>The share of white that is mixed into every colour: 1 shows a white shape.</summary>
    public float Whiteness { get; set; }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>Multiplied with the colour, but apart from it: controls show their state with it.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>The drawable's own material, made when first asked for.</summary>
    public Material Material
    {
        get => _material ??= new Material();
        set => _material = value;
    }

    public SortingLayer SortingLayer
    {
        get => _sortingLayer ?? Canvas.SortedAbove(Object)?.SortingLayer ?? default;
        set => _sortingLayer = value;
    }

    public int Order
    {
        get => _order ?? Canvas.SortedAbove(Object)?.Order ?? 0;
        set => _order = value;
    }

    /// <summary>The area that the drawing fills, in the object's own space.</summary>
    public virtual Area Bounds => Object.Rectangle?.Area ?? default;

    /// <summary>What the painter multiplies everything with, in a picture between the last logic frame (0) and the present one (1).</summary>
    protected internal virtual Color DrawnColor(float share) => Color.WithAlpha(DrawnAlpha(share)) * Tint;

    protected float DrawnAlpha(float share) => _alpha.At(share, Object);

    internal bool HasOwnOrder => _sortingLayer != null || _order != null;

    internal Material? MaterialOrNone => _material;

    /// <summary>Draws in the object's own space: y goes up, the origin is its place or the pivot of its rectangle.</summary>
    protected internal abstract void Draw(Painter painter);
}
