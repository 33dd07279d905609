/*
 * Names the values of bonus_loop; an unset field reads as NONE.
 */
namespace Orvel.Masters;

public class loginbonusmaster_loop_type_DEF
{
    public const int NONE = 0;
    public const int LOOP = 1;
}
