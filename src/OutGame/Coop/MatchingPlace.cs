using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A place for a player who is looked for: a figure in the dark until somebody has come.</summary>
public sealed class MatchingPlace : Component
{
    private readonly Label _name = null!;
    private readonly Figure _figure = null!;

    /// <param name="graphic">Of the first in the party; 0 when it is not known yet.</param>
    public void SetData(string name, int graphic)
    {
        _name.Text = name.AsPlain();
        if (graphic == 0)
            Light();
        else
            _figure.ShowMiniature(graphic, Light);
    }

    private void Light() => _figure.Color = Color.White;
}
