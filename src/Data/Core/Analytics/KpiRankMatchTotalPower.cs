/*
 * Sends the party's power for a ranked match, with quest_id 0.
 */
namespace Orvel.Game;

public sealed class KpiRankMatchTotalPower(long gameID, long totalPower)
    : KpiTotalPowerBase(AttributionCustomEvents.RANK_MATCH_TOTAL_POWER_EVENT, gameID, totalPower, questID: 0);
