/*
 * Picks the flag column of a weekday and takes any value but 0 as open; the switch is evaluated
 * before the comparison.
 */
namespace Orvel.Masters;

public partial class _SD_QuestAreaMaster
{
    public bool IsOpenOn(DayOfWeek day) => 0 != day switch
    {
        DayOfWeek.Sunday => piriod_sunday,
        DayOfWeek.Monday => piriod_monday,
        DayOfWeek.Tuesday => piriod_tuesday,
        DayOfWeek.Wednesday => piriod_wednesday,
        DayOfWeek.Thursday => piriod_thursday,
        DayOfWeek.Friday => piriod_friday,
        _ => piriod_saturday,
    };
}
