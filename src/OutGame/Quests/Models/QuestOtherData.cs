/*
 * Finds the first listed area of the cooperative or daily category among the session's quest
 * areas, and passes on the server's time.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public static class QuestOtherData
{
    public static DateTimeOffset GetNowDateTime() => ServerClock.Instance.GetNow();

    public static _SD_QuestAreaMaster? GetCoopQuestArea() => FirstListed(QuestCategory_DEF.COOP);

    public static _SD_QuestAreaMaster? GetDailyQuestArea() => FirstListed(QuestCategory_DEF.DAILY);

    /// <summary>
    /// Needs the areas that QuestDataBank.CreateAllQuestModelData stores in the session; null when
    /// the category has no listed area now.
    /// </summary>
    private static _SD_QuestAreaMaster? FirstListed(int category) =>
        SessionData.Instance.quest_Models.Values.Select(static bank => bank.Area).FirstOrDefault(area => area.CategoryId == category && area.IsListed)?.master;
}
