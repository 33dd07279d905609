/*
 * Ranks box prizes from 0, normal, to 2, special.
 */
namespace Orvel.Masters;

public class event_box_gacha_prize_rarity_DEF
{
    public const int NORMAL = 0;
    public const int SUB_SPECIAL = 1;
    public const int SPECIAL = 2;
}
