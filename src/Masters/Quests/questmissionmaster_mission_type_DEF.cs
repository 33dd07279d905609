/*
 * Names the values of quest_mission_type, numbered from 1, so an unset 0 matches none.
 */
namespace Orvel.Masters;

public class questmissionmaster_mission_type_DEF
{
    public const int NO_CONTINUE = 1;
    public const int TRICK_NUM = 2;
    public const int TRICK_COMBO_NUM = 3;
    public const int ORVEL_HIGH = 4;
    public const int CLEAR_TIME = 5;
}
