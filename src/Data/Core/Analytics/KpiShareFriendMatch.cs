using static Orvel.Game.AttributionCustomEvents;

namespace Orvel.Game;

/// <summary>The player invites others to a friend match.</summary>
public sealed class KpiShareFriendMatch(string userId) : EventBase(FRIEND_MATCH_SHARE_EVENT, (USER_ID, userId));
