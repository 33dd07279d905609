using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Can be marked as received.</summary>
public class Icon_BothGetImage : Icon_Both
{
    private SceneObject getIcon = null!;

    public void SetGetIconActive(bool isOn) => getIcon.IsOn = isOn;
}
