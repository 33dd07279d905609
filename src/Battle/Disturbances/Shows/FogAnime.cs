using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The bank of fog itself. A few wisps go before it, so that the player may still look at the top.</summary>
public sealed class FogAnime : Component
{
    private const float TimeOfWisps = 0.5f;

    private readonly SceneObject imageFog = null!;

    /// <summary>It is there already.</summary>
    public void SetVisibleDirect(bool on) => imageFog.IsOn = on;

    public IEnumerator FogAppearWait()
    {
        yield return Wait.Seconds(TimeOfWisps);
        SetVisibleDirect(true);
    }
}
