namespace Orvel.InGame;

/// <summary>Shakes the camera of the displays.</summary>
public sealed class CameraUIManager : CameraShaker
{
    public const string ANIMATION_DISTURB_RAIN = "CameraWiggle_EnemyDisturb_Rain";

    public void PlayForDisturbRain() => Shake(ANIMATION_DISTURB_RAIN);
}
