using System.Collections;
using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>How many drops in a row had a trick; from the second one on.</summary>
public sealed class ComboCountViewManager : Component
{
    private const int ComboVoicePriority = 2;

    private readonly NumberText _count = null!;
    private OrvelBattleMain _battle = null!;

    public void Init(OrvelBattleMain driver)
    {
        _battle = driver;
        Object.IsOn = false;
    }

    public void SetText(int combo)
    {
        Object.IsOn = combo > 1;
        if (combo > 1)
            _count.Show(combo.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Appears when the banners have had their say; somebody may marvel at it.</summary>
    public void Announce(int combo, float afterBanners)
    {
        SetText(combo);
        if (combo > 1)
            Start(AppearAfter(afterBanners));
        if (combo is 3 or 6 or 9)
            _battle.Cheer(combo switch { 3 => 3070, 6 => 3080, _ => 3090 }, ComboVoicePriority);
    }

    private IEnumerator AppearAfter(float seconds)
    {
        Object.IsOn = false;
        yield return Wait.Seconds(seconds);
        Object.IsOn = true;
    }
}
