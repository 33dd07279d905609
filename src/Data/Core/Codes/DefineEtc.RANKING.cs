/*
 * Numbers the ranks so that a higher value is a higher rank, with the class in the tens and the
 * step in the units.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    /// <summary>Five is the lowest step of a class, but the highest of the masters.</summary>
    public enum RANKING
    {
        /// <summary>
        /// Below the masters the name counts down as the value rises: GOLD_2 is 43, GOLD_1 is 44,
        /// then PLATINUM_5 is 50.
        /// </summary>
        NONE = 0,
        ROOKIE_5 = 10,
        ROOKIE_4 = 11,
        ROOKIE_3 = 12,
        ROOKIE_2 = 13,
        ROOKIE_1 = 14,
        BRONZE_5 = 20,
        BRONZE_4 = 21,
        BRONZE_3 = 22,
        BRONZE_2 = 23,
        BRONZE_1 = 24,
        SILVER_5 = 30,
        SILVER_4 = 31,
        SILVER_3 = 32,
        SILVER_2 = 33,
        SILVER_1 = 34,
        GOLD_5 = 40,
        GOLD_4 = 41,
        GOLD_3 = 42,
        GOLD_2 = 43,
        GOLD_1 = 44,
        PLATINUM_5 = 50,
        PLATINUM_4 = 51,
        PLATINUM_3 = 52,
        PLATINUM_2 = 53,
        PLATINUM_1 = 54,
        ELITE_5 = 60,
        ELITE_4 = 61,
        ELITE_3 = 62,
        ELITE_2 = 63,
        ELITE_1 = 64,
        MASTER_1 = 70,
        MASTER_2 = 71,
        MASTER_3 = 72,
        MASTER_4 = 73,
        MASTER_5 = 74,
    }
}
