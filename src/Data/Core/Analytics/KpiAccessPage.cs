using static Orvel.Game.AttributionCustomEvents;

namespace Orvel.Game;

/// <summary>A screen was opened.</summary>
public sealed class KpiAccessPage(string pageName)
    : EventBase(ACCESS_PAGE_EVENT, (USER_ID, UserId), (DATE_TIME, Now("yyyy/MM/dd HH:mm")), (ACCESS_PAGE, pageName));
