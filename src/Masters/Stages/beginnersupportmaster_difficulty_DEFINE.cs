/*
 * Numbers difficulties from 0, fitting the lists of _SD_BeginnerSupportMaster.
 */
namespace Orvel.Masters;

public class beginnersupportmaster_difficulty_DEFINE
{
    public const int NORMAL = 0;
    public const int HARD = 1;
    public const int VERYHARD = 2;
    public const int MAXDIFFCULTY = 3;
}
