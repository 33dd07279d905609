/*
 * Numbers the screen layouts of a gacha from 1 to 7; these differ from the cost types, where
 * NORMAL_GACHA is 1, not 2.
 */
namespace Orvel.Masters;

public class gachamaster_gacha_ui_type_DEF
{
    public const int TEN_TIME_ONLY_GACHA = 1;
    public const int NORMAL_GACHA = 2;
    public const int SINGLE_ONLY_GACHA = 3;
    public const int PICKUP_GACHA = 4;
    public const int PAID_RESET_SINGLE_ONLY_GACHA = 5;
    public const int PAID_RESET_AND_PICKUP_GACHA = 6;
    public const int SINGLE_FIXED_RARITY = 7;
}
