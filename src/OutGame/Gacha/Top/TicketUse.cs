using Orvel.Masters;

namespace Orvel.OutGame;

/// <param name="Before">How many the player has.</param>
/// <param name="Taken">How many a draw takes of them.</param>
public sealed record TicketUse(_SD_ItemMaster Ticket, int Before, int Taken);
