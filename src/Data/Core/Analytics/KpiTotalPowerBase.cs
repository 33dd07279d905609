using static Orvel.Game.AttributionCustomEvents;

namespace Orvel.Game;

/// <summary>A battle begins with a party of this strength.</summary>
public abstract class KpiTotalPowerBase(string eventType, long gameID, long totalPower, long questID)
    : EventBase(eventType, (USER_ID, UserId), (DATE, Now("yyyy/MM/dd")), (QUEST_ID, questID), (USER_GAME_ID, gameID), (POWER, totalPower));
