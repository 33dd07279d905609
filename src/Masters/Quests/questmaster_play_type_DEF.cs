/*
 * Names three exclusive values, not flags: 3 is MULTI_ONLY, not 1 and 2 combined.
 */
namespace Orvel.Masters;

public class questmaster_play_type_DEF
{
    public const int SORO_AND_MULTI = 1;
    public const int SORO_ONLY = 2;
    public const int MULTI_ONLY = 3;
}
