using System.Globalization;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Remembers which quest areas the player has been to; the others are marked as new, unless he has won there with another device.</summary>
public static class OpenedAreas
{
    private static string[] Ids => CommonPlayerPrefs.GetString(DefinePlayerInfo.PREF_KEY_NEW_QUEST_AREA).Split(',', StringSplitOptions.RemoveEmptyEntries);

    public static bool IsNew(QuestAreaModel area) =>
        !Ids.Contains(NameOf(area)) && !SessionData.Instance.quest_Models[area.ID].Quests.Any(static quest => quest.IsCleared);

    public static void Add(QuestAreaModel area)
    {
        if (IsNew(area))
            CommonPlayerPrefs.SetString(DefinePlayerInfo.PREF_KEY_NEW_QUEST_AREA, string.Join(',', [.. Ids, NameOf(area)]));
    }

    private static string NameOf(QuestAreaModel area) => area.ID.ToString(CultureInfo.InvariantCulture);
}
