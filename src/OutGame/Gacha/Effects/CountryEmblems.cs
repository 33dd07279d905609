using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The emblems of all countries, of which one is to be seen.</summary>
public sealed class CountryEmblems : Component
{
    private const int EventIcon = 101;

    private readonly List<SceneObject> emblemObjects = [];
    private SceneObject eventHoloEmblem = null!;

    /// <param name="iconID">From 1; nothing is shown for a country that has no emblem.</param>
    public void Show(int iconID)
    {
        for (var i = 0; i < emblemObjects.Count; i++)
            emblemObjects[i].IsOn = i == iconID - 1;
        eventHoloEmblem.IsOn = iconID == EventIcon;
    }
}
