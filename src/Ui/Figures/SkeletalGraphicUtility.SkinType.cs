/*
 * Selects a skin; GetSkinName uses the spelling of EffectOff and EffectOn.
 */
namespace Orvel.Game;

public static partial class SkeletalGraphicUtility
{
    public enum SkinType
    {
        Default = 0,
        EffectOff = 1,
        EffectOn = 2,
    }
}
