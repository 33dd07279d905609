/*
 * Binds RowList to ticket uses, each shown by a TicketListItem.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class TicketListScroll : RowList<TicketListItem, TicketUse>;
