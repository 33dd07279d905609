/*
 * Lists an event's cumulative rewards, with one EventRewardRow for each.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public sealed class EventRewardList : RowList<EventRewardRow, _SD_EventCumulativeRewardMaster>;
