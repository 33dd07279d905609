namespace Orvel.Engine;

/// <summary>
/// How a drawable mixes with what lies behind it, and colours by name that change its look.
/// Each drawable that asks for a material of its own gets one that ends with it.
/// </summary>
public sealed class Material
{
    private readonly List<(string Name, Color Color)> _colors = [];

    public BlendMode Blend { get; set; }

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
        for (var i = 0; i < _colors.Count; i++)
        {
            if (_colors[i].Name != name)
                continue;
            _colors[i] = (name, color);
            return;
        }
        _colors.Add((name, color));
    }
}
