using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Those who fight beside or against each other: one of them speaks for all, and it counts as if each had spoken himself.</summary>
static class Participants
{
    /// <summary>None for the computer, and for whoever has deleted his account since.</summary>
    public static Account? Find(Account account, long player)
    {
        var participant = account.Transaction.Find(player);
        if (participant != null)
            DayTurn.Catch(participant);
        return participant;
    }

    /// <exception cref="Refusal">He has deleted his account.</exception>
    public static Account Require(Account account, long player) =>
        Find(account, player) ?? throw Refusal.NotOpen("One of the players has deleted his account.");
}
