using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The class that belongs to somebody's points in rank matches, and how many there are, or his place among all players.</summary>
public sealed class MatchRankDisplay : Component
{
    private const int Season = 1, MostPoints = 9999999, LastPlace = 9999;

    private readonly Image _icon = null!;
    private readonly Label _value = null!;

    /// <summary>None where the points belong to no class.</summary>
    public static Sprite? IconOf(int points) => Resources.Sprites.Find(DefinePaths.RANKICON_SPRITEATLAS_SpriteName_FromRankMatchPoint(points, Season));

    public void SetRankPoint(int points)
    {
        _icon.Sprite = IconOf(points);
        _value.Text = $"{Math.Min(points, MostPoints)}pt";
    }

    /// <summary>None beyond the last place, where nobody counts any more.</summary>
    public static string? Describe(int place) => place > LastPlace ? null : place < 1 ? DefineTexts.GetRankOfOutside() : $"{place}{DefineTexts.GetRankUnit()}";

    /// <summary>The place, or the points where there is none.</summary>
    public void SetData(int points, int place)
    {
        SetRankPoint(points);
        _value.Text = Describe(place) ?? _value.Text;
    }
}
