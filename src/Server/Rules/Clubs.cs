/*
 * Keeps the player's club tied to the current term: Join lets him in once per term, and
 * LeaveAfterTerm sets a club of another term back to None.
 */
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>A player chooses one club for a term.</summary>
static class Clubs
{
    public const int None = 999;

    public static void Join(Account account, UpdateClubRequest request)
    {
        // A request without a club is checked as None, which passes only if a current club had
        // that number. The value read below relies on this refusal.
        if (!IsOfThisTerm(account, request.club_master_id ?? None))
            throw Refusal.NotOpen($"Club {request.club_master_id} takes nobody now.");
        if (IsOfThisTerm(account, account.Club.club_master_id))
            throw Refusal.LimitReached("The player has chosen a club for this term.");
        account.Club = account.Club with { club_master_id = request.club_master_id!.Value };
    }

    public static void LeaveAfterTerm(Account account)
    {
        if (!IsOfThisTerm(account, account.Club.club_master_id))
            account.Club = account.Club with { club_master_id = None };
    }

    private static bool IsOfThisTerm(Account account, int club) =>
        account.Masters.GetCurrentTermClubs(account.Now).Any(row => row.ID == club);
}
