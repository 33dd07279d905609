/*
 * Making one sends the party's power for a co-op quest.
 */
namespace Orvel.Game;

public sealed class KpiCoopQuestTotalPower(long gameID, long totalPower, long questID)
    : KpiTotalPowerBase(AttributionCustomEvents.COOP_QUEST_TOTAL_POWER_EVENT, gameID, totalPower, questID);
