/*
 * Holds the strings that the event classes hand to EventBase as event names and parameter keys.
 * LocalAnalytics writes them out as they stand, so a changed value changes the log.
 */
namespace Orvel.Game;

/// <summary>Names of events and of what they tell.</summary>
public static class AttributionCustomEvents
{
    public const string OPEN_DEEP_LINK_EVENT = "open_deep_link";
    public const string FRIEND_MATCH_SHARE_EVENT = "friend_match_share";
    public const string RANK_MATCH_TOTAL_POWER_EVENT = "rank_match_total_power";
    public const string SOLO_QUEST_TOTAL_POWER_EVENT = "solo_quest_total_power";
    public const string COOP_QUEST_TOTAL_POWER_EVENT = "coop_quest_total_power";
    public const string ACCESS_PAGE_EVENT = "access_page";
    /// <summary>
    /// LogOpen sends this when the game starts, not when an account logs in.
    /// </summary>
    public const string LOGIN_EVENT = "login";
    /// <summary>
    /// Sent with a step after a tutorial battle, and without parameters by LogTutorialEnd.
    /// </summary>
    public const string TUTORIAL_COMPLETION_EVENT = "tutorial_completion";
    public const string TUTORIAL_PROGRESS_EVENT = "tutorial_progress";

    public const string OPEN_DEEP_LINK_PARAMETER_EVENT_ID = "event_id";
    /// <summary>
    /// Keys within one event must differ, since EventBase puts them into a dictionary.
    /// </summary>
    public const string USER_ID = "user_id";
    public const string DATE = "date";
    public const string DATE_TIME = "datetime";
    public const string QUEST_ID = "quest_id";
    public const string USER_GAME_ID = "user_game_id";
    public const string POWER = "power";
    public const string ACCESS_PAGE = "access_page";
    public const string TUTORIAL_STEP = "tutorial_step";
}
