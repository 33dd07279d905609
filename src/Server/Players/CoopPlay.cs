using System.Text.Json;
using Orvel.Messages;

namespace Orvel.Server.Players;

/// <summary>One co-op battle, from its preparation on.</summary>
/// <param name="Seats">Four; people first.</param>
/// <param name="Prizes">One a seat, after a victory.</param>
sealed record CoopPlay(
    long Id, long StartedAt, int Quest, ValueList<CoopSeat> Seats, ValueList<GetCoopBattleLogResultCoopBattlePrizeList>? Prizes = null, bool IsDecided = false)
{
    /// <exception cref="Refusal">The account did not play it.</exception>
    public static CoopPlay Require(Account account, long id)
    {
        var play = account.Transaction.SharedLogs.Read(id) is { } json ? JsonSerializer.Deserialize(json, StateContext.Default.CoopPlay) : null;
        return play?.SeatOf(account.Id) != null ? play : throw Refusal.Malformed($"There is no co-op battle {id}.");
    }

    public CoopSeat? SeatOf(long player) => Seats.FirstOrDefault(x => x.Play != null && x.Player.player_id == player);

    public void Keep(Transaction transaction) =>
        transaction.SharedLogs.Write(Id, StartedAt, JsonSerializer.SerializeToUtf8Bytes(this, StateContext.Default.CoopPlay));
}
