/*
 * Numbers what a prize measures from 1 to 8, with CLEAR apart at 100; rows of
 * _SD_CoopBattlePrizeMaster carry these values in prize_type.
 */
namespace Orvel.Masters;

public class CoopBattlePrizeType_DEF
{
    public const int TOTAL_DAMAGE = 1;
    public const int MAX_DAMAGE = 2;
    public const int TRICK_COUNT = 3;
    public const int TRICK_POINT = 4;
    public const int HEIGHT = 5;
    public const int USE_BLOCK_COUNT = 6;
    public const int MAX_COMBO = 7;
    public const int USE_SKILL_COUNT = 8;
    public const int CLEAR = 100;
}
