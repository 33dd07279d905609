/*
 * Names shake clips and hands them to the inherited Shake, which stops a running clip and
 * recentres the object first, so a new shake replaces the old one.
 */
namespace Orvel.InGame;

/// <summary>Shakes the camera of the field.</summary>
public sealed class CameraMainManager : CameraShaker
{
    /// <summary>
    /// CameraMoveManager plays this on the shakers of displays and enemies too.
    /// </summary>
    public const string CAMERASHAKEANIME_NAME_ATTACKHIT = "Attack_Hit_wiggle_Normal";
    public const string CAMERASHAKEANIME_NAME_BLOCKON = "CameraWiggle_Block_On";
    public const string CAMERASHAKEANIME_NAME_DISTURB_LASER = "CameraWiggle_EnemyDisturb_Laser";
    public const string CAMERASHAKEANIME_NAME_DISTURB_MINE = "CameraWiggle_EnemyDisturb_Mine";
    public const string CAMERASHAKEANIME_NAME_DISTURB_ROCK = "CameraWiggle_EnemyDisturb_Rock";

    public void PlayCameraShakeAnime(string clip) => Shake(clip);
}
