/*
 * Tells a button limited once from one limited daily.
 */
namespace Orvel.Masters;

public class gachabuttonmaster_limit_type_DEF
{
    public const int ONE_TIME_ONLY = 1;
    public const int DAILY_LIMIT = 2;
}
