/*
 * Lists hit-point thresholds in per cent, falling from hpdown1 to hpdown4.
 */
namespace Orvel.Masters;

public class beginnersupportmaster_check_hpdown_DEFINE
{
    public const int CHECK_1 = 50;
    public const int CHECK_2 = 40;
    public const int CHECK_3 = 30;
    public const int CHECK_4 = 20;
}
