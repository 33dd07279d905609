/*
 * Numbers the rules that end a bad status, from 1, so an unset 0 matches none.
 */
namespace Orvel.Masters;

public class badstatusmaster_reset_rule_DEFINE
{
    public const int TURN_ONLY = 1;
    public const int TURN_OR_DAMAGE = 2;
    public const int MOMENT = 3;
    public const int TURN_OR_ENEMYATTACKDAMAGE = 4;
    public const int LINE_OVER = 5;
}
