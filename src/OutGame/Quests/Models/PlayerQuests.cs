using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player has reached in his quests.</summary>
public static class PlayerQuests
{
    public static bool IsCleared(int questId) => PlayerDataStore.DataStore.QuestStatus.GetValueOrDefault(questId)?.clear_flg == true;

    /// <summary>Whether a quest that must be cleared first is no obstacle; 0 stands for none.</summary>
    public static bool IsClearedOrNone(int questId) => questId == 0 || IsCleared(questId);
}
