/*
 * Names the values of mission_type, which skip 4 and so are not contiguous.
 */
namespace Orvel.Masters;

public class missionmaster_mission_type_DEF
{
    public const int CONSTANT = 1;
    public const int DAILY = 2;
    public const int WEEKLY = 3;
    public const int EVENT = 5;
    public const int GUIDE = 6;
}
