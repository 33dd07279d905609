/*
 * Making one sends the party's power for a solo quest.
 */
namespace Orvel.Game;

public sealed class KpiSoloQuestTotalPower(long gameID, long totalPower, long questID)
    : KpiTotalPowerBase(AttributionCustomEvents.SOLO_QUEST_TOTAL_POWER_EVENT, gameID, totalPower, questID);
