using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A number in thick letters: texts of growing outline lie behind each other, the last one in front.</summary>
public sealed class NumberText : Component
{
    private readonly List<Label> _layers = [];

    /// <summary>Of the letters in front.</summary>
    public Color Color
    {
        get => _layers[^1].Color;
        set => _layers[^1].Color = value;
    }

    public void Show(int number) => Show(number.ToString(CultureInfo.InvariantCulture));

    public void Show(string text)
    {
        foreach (var layer in _layers)
            layer.Text = text;
    }
}
