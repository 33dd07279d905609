/*
 * Sets starting points by difficulty; all are 0, so none starts ahead.
 */
namespace Orvel.Masters;

public class beginnersupportmaster_start_point_DEFINE
{
    public const int NORMAL = 0;
    public const int HARD = 0;
    public const int VERYHARD = 0;
    public const int MAXDIFFCULTY = 0;
}
