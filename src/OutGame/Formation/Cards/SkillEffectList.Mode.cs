namespace Orvel.OutGame;

public sealed partial class SkillEffectList
{
    public enum Mode
    {
        /// <summary>The piece has the ability.</summary>
        Have = 0,

        /// <summary>The piece has no such place.</summary>
        NotHave = 1,

        /// <summary>A higher rank brings an ability that is yet to be drawn.</summary>
        UnknownLock = 2,

        /// <summary>A higher rank brings this ability.</summary>
        HaveLock = 3,
    }
}
