/*
 * Numbers the fall checks in step with block1fall to block3fall.
 */
namespace Orvel.Masters;

public class beginnersupportmaster_check_fallblock_DEFINE
{
    public const int CHECK_1 = 1;
    public const int CHECK_2 = 2;
    public const int CHECK_3 = 3;
}
