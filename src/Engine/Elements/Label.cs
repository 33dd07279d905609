using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Shows a text. <see cref="Drawable.Color"/> is the colour of its letters; outline and shadow keep their own and share its alpha.
/// </summary>
public class Label : Element
{
    private readonly TextBlock _block = new();
    private TextStyle _style = TextStyle.Default;

    public Label() => IsTouchable = false;

    [Kept]
    public string Text
    {
        get => _block.Text;
        set => _block.Text = value ?? "";
    }

    /// <inheritdoc cref="TextBlock.LettersShown"/>
    public int LettersShown
    {
        get => _block.LettersShown;
        set => _block.LettersShown = value;
    }

    /// <summary>All that the properties below name, at once.</summary>
    public TextStyle Style
    {
        get => _style;
        set
        {
            _style = value;
            Color = value.Color;
        }
    }

    public float Size
    {
        get => _style.Size;
        set => _style = _style with { Size = value };
    }

    public TextAlignment Alignment
    {
        get => _style.Alignment;
        set => _style = _style with { Alignment = value };
    }

    public float Outline
    {
        get => _style.Outline;
        set => _style = _style with { Outline = value };
    }

    public Color OutlineColor
    {
        get => _style.OutlineColor;
        set => _style = _style with { OutlineColor = value };
    }

    public Vector2 Shadow
    {
        get => _style.Shadow;
        set => _style = _style with { Shadow = value };
    }

    public Color ShadowColor
    {
        get => _style.ShadowColor;
        set => _style = _style with { ShadowColor = value };
    }

    /// <inheritdoc cref="TextStyle.Wraps"/>
    public bool Wraps
    {
        get => _style.Wraps;
        set => _style = _style with { Wraps = value };
    }

    /// <inheritdoc cref="TextStyle.CutsBelow"/>
    public bool CutsBelow
    {
        get => _style.CutsBelow;
        set => _style = _style with { CutsBelow = value };
    }

    /// <inheritdoc cref="TextStyle.SmallestSize"/>
    public float SmallestSize
    {
        get => _style.SmallestSize;
        set => _style = _style with { SmallestSize = value };
    }

    /// <inheritdoc cref="TextStyle.LineSpacing"/>
    public float LineSpacing
    {
        get => _style.LineSpacing;
        set => _style = _style with { LineSpacing = value };
    }

    /// <summary>The width that the text takes unwrapped, and its height at the present width.</summary>
    public override Vector2 OwnSize => new(Block.PreferredWidth, Block.PreferredHeight);

    /// <summary>The width that another text would take here, unwrapped.</summary>
    public float WidthOf(string text) => new TextBlock { Text = text, Style = _style }.PreferredWidth;

    /// <summary>The height that another text would take at the present width.</summary>
    public float HeightOf(string text) => new TextBlock { Text = text, Style = _style, Box = Bounds.Size }.PreferredHeight;

    /// <summary>The text as it is laid out at the moment.</summary>
    internal TextBlock Block
    {
        get
        {
            var letters = Color with { A = 1 };
            if (_style.Color != letters)
                _style = _style with { Color = letters };
            if (!ReferenceEquals(_block.Style, _style))
                _block.Style = _style;
            if (_block.Box != Bounds.Size)
                _block.Box = Bounds.Size;
            return _block;
        }
    }

    protected internal override Color DrawnColor(float share) => Tint.WithAlpha(Tint.A * DrawnAlpha(share));

    protected internal override void Draw(Painter painter) => painter.Text(Block, new Vector2(Bounds.Min.X, Bounds.Max.Y));
}
