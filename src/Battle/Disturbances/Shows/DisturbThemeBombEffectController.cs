using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>An enemy throws a bomb to the edge of the picture, where the displays take it over.</summary>
public sealed class DisturbThemeBombEffectController : DisturbEffectControllerBase
{
    private readonly Image? _bomb;
    private readonly List<Sprite> _pictures = [];

    public void Show(BombCategory category) => _bomb?.Sprite = _pictures[(int)category];
}
