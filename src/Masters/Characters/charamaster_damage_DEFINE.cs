/*
 * Holds the damage factors as ints, so dividing one by another drops the fraction: 100 / 380 gives
 * 0.
 */
namespace Orvel.Masters;

public class charamaster_damage_DEFINE
{
    public const int FACTOR_MATCHMULTI = 10;
    public const int FACTOR_DIV = 100;
    public const int FACTOR_MATCHDIV = 380;
    public const int FACTOR_MULTI = 100;
    public const int FACTOR_SP_ATTACK = 100;
}
