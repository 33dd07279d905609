/*
 * Makes one area record of each row of the areas table. The category sets the training, exchange
 * shop and daily flags, the letters in "days" set the seven weekday fields, and "plays_a_day"
 * chooses the kind of limit. Other cells are copied as numbers or text.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The areas that quests are listed in.</summary>
internal static class AreaRules
{
    /// <summary>
    /// The position is the day number given to Open, with Sunday as 0; the order must match the
    /// piriod fields below.
    /// </summary>
    private const string Weekdays = "日月火水木金土";

    public static void Make(MasterContent content) => content.ForEach("areas", row => content.Add(row, Area(row)));

    public static int Category(CsvRow area) => area.Code("category", typeof(QuestCategory_DEF));

    private static _SD_QuestAreaMaster Area(CsvRow row)
    {
        var category = Category(row);
        var days = row.Text("days");
        // FirstOrDefault gives '\0' when every letter is a weekday or the cell is empty, so only a
        // real stray letter is a fault.
        if (days.FirstOrDefault(day => !Weekdays.Contains(day)) is var wrong and not '\0')
            throw row.Fault("days", $"'{wrong}' is none of {Weekdays}");
        // Zero, or less, means no limit.
        var playsADay = row.Int("plays_a_day");
        return new _SD_QuestAreaMaster
        {
            ID = row.Int("id"),
            quest_category_id = category,
            quest_area_name = row.Text("name"),
            quest_area_display_order = row.Int("order"),
            quest_area_calendar_group_id = row.Int("calendar"),
            piriod_sunday = Open(0),
            piriod_monday = Open(1),
            piriod_tuesday = Open(2),
            piriod_wednesday = Open(3),
            piriod_thursday = Open(4),
            piriod_friday = Open(5),
            piriod_saturday = Open(6),
            event_id = row.Int("event"),
            quest_training_flag = category == QuestCategory_DEF.TRAINING ? 1 : 0,
            limit_category = playsADay > 0 ? PlayLimit.Daily : PlayLimit.Unlimited,
            limit_count = playsADay,
            required_quest_id = row.Int("hard_after"),
            next_chapter_quest_id = row.Int("after"),
            quest_badge = row.Int("badge"),
            exchange_shop_display_flag = category == QuestCategory_DEF.TRAINING ? 1 : 0,
            daily_tag = category == QuestCategory_DEF.DAILY ? 1 : 0,
        };

        // "土日" opens Saturday and Sunday only; an empty cell leaves all seven days at 0.
        int Open(int day) => days.Contains(Weekdays[day]) ? 1 : 0;
    }
}
