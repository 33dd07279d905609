/*
 * Keeps two scales for bad statuses, equal in value but separately named.
 */
namespace Orvel.Masters;

public class badstatusmaster_factor_DEFINE
{
    public const int APPLY_PER = 10000;
    public const int POWER_PER = 10000;
}
