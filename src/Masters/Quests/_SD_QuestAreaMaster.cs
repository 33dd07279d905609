namespace Orvel.Masters;

/// <summary>A quest area, the group of quests that a menu lists together.</summary>
public class _SD_QuestAreaMaster
{
    public int ID;
    public int quest_category_id;
    public string quest_area_name;
    public int quest_area_display_order;
    public int banner_filename;
    public int quest_area_calendar_group_id;
    public int quest_holding_start;
    public int quest_holding_end;
    public int piriod_sunday;
    public int piriod_monday;
    public int piriod_tuesday;
    public int piriod_wednesday;
    public int piriod_thursday;
    public int piriod_friday;
    public int piriod_saturday;
    public int event_id;
    public int quest_training_flag;
    public int limit_category;
    public int limit_count;
    public int required_quest_id;
    public int next_chapter_quest_id;
    public int exchange_shop_display_flag;
    public int quest_badge;
    public int daily_tag;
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
