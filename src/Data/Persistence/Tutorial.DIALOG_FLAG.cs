/*
 * Gives each feature a bit of its own, so that DialogFlags can keep them all as one number in the
 * saved record.
 */
namespace Orvel.Game;

public sealed partial class Tutorial
{
    /// <summary>The features that have introduced themselves.</summary>
    [Flags]
    public enum DIALOG_FLAG
    {
        FORMATION = 1 << 0,
        CHARACTER = 1 << 1,
        QUEST = 1 << 2,
        CHALLENGE_LEVEL = 1 << 3,
        FIGHT_TOP = 1 << 4,
        FIGHT_RANK = 1 << 5,
        FIGHT_ARENA = 1 << 6,
        BUILDUP = 1 << 7,
        SEASON_PASS = 1 << 8,
        DATA_LINKAGE = 1 << 9,
        STAMP_SETTING = 1 << 10,
        SHOP = 1 << 11,
        EMBLEM = 1 << 12,
        SCENARIO = 1 << 13,
        LABO_TOP = 1 << 14,
        TRIAL_ORVEL = 1 << 15,
        COOP_BATTLE = 1 << 16,
        DAILY_QUEST = 1 << 17,
        TRIAL_GUIDE = 1 << 18,
        /// <summary>
        /// Covers bits 0 to 18, which makes 524287; a flag added at 1 &lt;&lt; 19 stays outside
        /// until this shift grows too.
        /// </summary>
        ALL = (1 << 19) - 1,
    }
}
