using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The class that belongs to somebody's points in rank matches, and how many there are.</summary>
public sealed class MatchRankDisplay : Component
{
    private const int Season = 1, MostPoints = 9999999;

    private readonly Image _icon = null!;
    private readonly Label _value = null!;

    /// <summary>None where the points belong to no class.</summary>
    public static Sprite? IconOf(int points) => Resources.Sprites.Find(DefinePaths.RANKICON_SPRITEATLAS_SpriteName_FromRankMatchPoint(points, Season));

    public void SetRankPoint(int points)
    {
        _icon.Sprite = IconOf(points);
        _value.Text = $"{Math.Min(points, MostPoints)}pt";
    }
}
