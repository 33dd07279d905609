/*
 * Names the values of loginbonus_type; an unset 0 matches none of them.
 */
namespace Orvel.Masters;

public class loginbonusmaster_bonus_type_DEF
{
    public const int DAILY = 1;
    public const int STARTDASH = 2;
    public const int COMEBACK = 3;
    public const int SPECIAL = 4;
}
