/*
 * Holds the point figure for using the beginners' support.
 */
namespace Orvel.Masters;

public class beginnersupportmaster_use_point_DEFINE
{
    public const int POINT = 100;
}
