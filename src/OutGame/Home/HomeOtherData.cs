using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What lies behind the home screen: the land in which the player has last cleared a quest.</summary>
public static class HomeOtherData
{
    private const int FirstBackground = 1;

    public static InitMenuData.BackGroundData Background => new(SetHomeBgPath(0), IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION);

    /// <summary>Chooses the background of a quest, and answers its path.</summary>
    /// <param name="questId">0 for the quest that was chosen last.</param>
    public static string SetHomeBgPath(int questId)
    {
        if (questId == 0)
            questId = CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_HOME_BG);
        else
            CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_BG, questId);
        var background = MasterDataStore.Instance.TryGetHomeBgByQuest(questId, out var row) ? row.bg_id : FirstBackground;
        return DefinePaths.MENU_BACKGROUND_PATH(background);
    }

    /// <summary>Lets a player who has come from another device go on where his story stands.</summary>
    public static void RestorationProgress()
    {
        if (CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_LAST_QUEST) != 0)
            return;
        var latest = SessionData.Instance.quest_Models.Values
            .Where(static bank => bank.Area.IsStoryQuest)
            .OrderBy(static bank => bank.Area.ID)
            .SelectMany(static bank => bank.Quests)
            .LastOrDefault(static quest => quest.IsCleared);
        if (latest == null)
            return;
        CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_LAST_QUEST, latest.ID);
        SetHomeBgPath(latest.ID);
    }
}
