namespace Orvel.Engine;

/// <summary>
/// How a drawable mixes with what lies behind it, and colours by name that change its look.
/// Each drawable that asks for a material of its own gets one that ends with it.
/// </summary>
public sealed class Material
{
    private readonly List<(string Name, Color Color)> _colors = [];

    public BlendMode Blend { get; set; }

    /// <summary>All named colours multiplied: what they do to a drawing.</summary>
    internal Color Tint { get; private set; } = Color.White;

    /// <summary>White where nothing has set the colour.</summary>
    public Color GetColor(string name)
    {
        foreach (var (known, color) in _colors)
            if (known == name)
                return color;
        return Color.White;
    }

    public void SetColor(string name, Color color)
    {
        var index = _colors.FindIndex(x => x.Name == name);
        if (index < 0)
            _colors.Add((name, color));
        else
            _colors[index] = (name, color);
        Tint = Color.White;
        foreach (var (_, known) in _colors)
            Tint *= known;
    }
}
