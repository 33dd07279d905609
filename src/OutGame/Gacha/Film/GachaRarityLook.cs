using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Things that stand for one, two and three stars, of which one is to be seen.</summary>
public sealed class GachaRarityLook : Component
{
    private readonly List<SceneObject> _looks = [];

    /// <param name="rarity">0 for none; where there are only two things, one star has none.</param>
    public void Show(int rarity)
    {
        for (var i = 0; i < _looks.Count; i++)
            _looks[i].IsOn = i == rarity - 1 - (3 - _looks.Count);
    }
}
