/*
 * Numbers the time modes from 1, so an int left at 0 matches none.
 */
namespace Orvel.Masters;

public class TimeMode_DEF
{
    public const int NORMAL = 1;
    public const int PERSONAL = 2;
    public const int GLOBAL = 3;
}
