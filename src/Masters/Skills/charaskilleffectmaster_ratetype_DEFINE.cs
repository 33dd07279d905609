/*
 * Tells whether skill_param counts as a ratio, a number or neither.
 */
namespace Orvel.Masters;

public class charaskilleffectmaster_ratetype_DEFINE
{
    public const int NONE = 0;
    public const int RATIO = 1;
    public const int NUMBER = 2;
}
