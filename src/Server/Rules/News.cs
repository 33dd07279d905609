using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>
/// What a player is told once. An answer can be lost, and the game be started again instead of asking again: then it has made no other call
/// since, and is told anew.
/// </summary>
static class News
{
    /// <summary>At a login. The bonuses of earlier ones are still among those that its answer names.</summary>
    public static void TellAgain(Account account)
    {
        var diary = account.Diary;
        if (diary.ToldGuests is not { } guests)
            return;
        diary.ToldGuests = null;
        diary.NewGuests += guests.receive_invite_player_count;
        diary.NewGuestRewards.AddRange(guests.items!);
    }

    /// <summary>At any other call: whoever makes it has had the answers before.</summary>
    public static void Forget(Account account)
    {
        account.Diary.ToldGuests = null;
        account.Diary.ToldBonuses.Clear();
    }
}
