/*
 * Holds a single motion, Idle, which is thus also the default.
 */
namespace Orvel.Game;

public static partial class SkeletalGraphicUtility
{
    public enum AnimationType
    {
        Idle = 0,
    }
}
