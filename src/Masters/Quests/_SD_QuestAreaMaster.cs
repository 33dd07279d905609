namespace Orvel.Masters;

/// <summary>A quest area, the group of quests that a menu lists together.</summary>
public class _SD_QuestAreaMaster
{
    public int ID;
    /// <summary><see cref="QuestCategory_DEF"/></summary>
    public int quest_category_id;
    public string quest_area_name;
    public int quest_area_display_order;
    /// <summary>The number of its pictures.</summary>
    public int banner_filename;
    /// <summary>Its periods in QuestAreaCalendarMaster; 0 where the holding period counts.</summary>
    public int quest_area_calendar_group_id;
    /// <summary>Counts only when the end is set too.</summary>
    public int quest_holding_start;
    public int quest_holding_end;
    /// <summary>1 opens the area on that day. Story areas are open on every day.</summary>
    public int piriod_sunday;
    public int piriod_monday;
    public int piriod_tuesday;
    public int piriod_wednesday;
    public int piriod_thursday;
    public int piriod_friday;
    public int piriod_saturday;
    public int event_id;
    /// <summary>0 for the daily training areas.</summary>
    public int quest_training_flag;
    /// <summary>How often it can be played: a value of <see cref="PlayLimit"/>.</summary>
    public int limit_category;
    public int limit_count;
    /// <summary>The quest that opens the hard ones; 0 where they are open from the start.</summary>
    public int required_quest_id;
    /// <summary>The quest that opens this area.</summary>
    public int next_chapter_quest_id;
    public int exchange_shop_display_flag;
    public int quest_badge;
    public int daily_tag;
    /// <summary>The groups by which missions count clears in this area.</summary>
    public int[] quest_area_mission_group;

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
