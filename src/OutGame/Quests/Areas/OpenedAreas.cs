using System.Globalization;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Remembers which quest areas the player knows; the others are new, unless he has won there with another device.</summary>
public static class OpenedAreas
{
    private static string[] Ids => CommonPlayerPrefs.GetString(DefinePlayerInfo.PREF_KEY_NEW_QUEST_AREA).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public static bool IsNew(QuestAreaModel area) =>
        !Ids.Contains(NameOf(area)) && !SessionData.Instance.quest_Models[area.ID].Quests.Any(static quest => quest.IsCleared);

    /// <summary>Its row says that it is new. One with a badge of its own has no room for that.</summary>
    public static bool IsMarked(QuestAreaModel area) => area.master is { daily_tag: 0, quest_badge: 0 } && IsNew(area);

    public static void Add(QuestAreaModel area)
    {
        if (IsNew(area))
            CommonPlayerPrefs.SetString(DefinePlayerInfo.PREF_KEY_NEW_QUEST_AREA, string.Join(',', [.. Ids, NameOf(area)]));
    }

    private static string NameOf(QuestAreaModel area) => area.ID.ToString(CultureInfo.InvariantCulture);
}
