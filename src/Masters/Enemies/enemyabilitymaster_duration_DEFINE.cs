/*
 * Numbers the ways an enemy ability can last, from 1 to 4.
 */
namespace Orvel.Masters;

public class enemyabilitymaster_duration_DEFINE
{
    public const int ONETIME = 1;
    public const int CONTINUE = 2;
    public const int UNTILCLEAR = 3;
    public const int TURN = 4;
}
