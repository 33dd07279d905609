/*
 * Numbers the service states from 0, so an int never set reads as DEFAULT.
 */
namespace Orvel.Masters;

public class ServiceStatusCode_DEF
{
    public const int DEFAULT = 0;
    public const int END_ACCOUNT_EXIST = 1;
    public const int END_ACCOUNT_NOT_EXIST = 2;
    public const int ALL_END = 3;
}
