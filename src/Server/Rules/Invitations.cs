/*
 * Lets a guest look up a host by invite code and then use that code once. Both public calls go
 * through the private Search, so Use checks the code afresh and does not rely on an earlier
 * lookup. Use rewards the guest directly, while Thank sends the host a present and notes it in his
 * diary, from which TellHost later reports.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>A new player enters the code of whoever brought them; both are rewarded.</summary>
static class Invitations
{
    private const int Found = 1;
    private const int NoCampaign = 2;
    private const int Unknown = 3;
    private const int OwnCode = 4;

    private const string PresentTitle = "招待のお礼";

    public static SearchInviteCodeResult Search(Account account, SearchInviteCodeRequest request)
    {
        var (status, host) = Search(account, request.invite_code);
        return new SearchInviteCodeResult(status, host?.Player.rank ?? 0, host?.Player.name ?? "");
    }

    public static UseInviteCodeResult Use(Account account, UseInviteCodeRequest request)
    {
        var (status, host) = Search(account, request.invite_code);
        if (status != Found)
            throw Refusal.NotOpen("The campaign has ended, or the host has deleted his account since.");
        // Cannot be null here: Search gives Found only after the same lookup has yielded a
        // campaign.
        var campaign = account.Masters.GetActiveInviteEvent(account.Now)!;
        if (!campaign.IsBeginner(account.Player.created_at))
            throw Refusal.NotOpen("The player is not new enough.");
        if (account.Invite.is_used_invite_code)
            throw Refusal.LimitReached("The player has been invited before.");
        account.Invite = account.Invite with { is_used_invite_code = true };
        var rewards = (account.Masters.GetInviteRewards(campaign.ID) ?? [])
            .Select(reward => new Item(reward.category_id, reward.master_id, reward.count))
            .ToArray();
        Thank(host!, campaign, rewards);
        return new UseInviteCodeResult(account.Grant(rewards));
    }

    /// <summary>Tells a host once what the invitations since the last visit have brought.</summary>
    public static HomeResult TellHost(Account account, ApiEmptyBody _)
    {
        var diary = account.Diary;
        if (diary.NewGuests == 0)
            return new HomeResult();
        // Kept in the diary as well as returned: if the answer is lost, News.TellAgain adds these
        // numbers back at the next login, and any other call lets News.Forget drop them.
        diary.ToldGuests = new HomeInviteResult(diary.NewGuests, [.. diary.NewGuestRewards]);
        diary.NewGuests = 0;
        diary.NewGuestRewards = [];
        return new HomeResult(diary.ToldGuests);
    }

    private static (int Status, Account? Host) Search(Account account, string code)
    {
        if (account.Masters.GetActiveInviteEvent(account.Now) is null)
            return (NoCampaign, null);
        // Codes are made of capitals and digits, so stray spaces and small letters are evened out
        // before the lookup.
        if (account.Transaction.Accounts.FindByInviteCode(code.Trim().ToUpperInvariant()) is not { } id)
            return (Unknown, null);
        return id == account.Id ? (OwnCode, null) : (Found, account.Transaction.Open(id));
    }

    private static void Thank(Account host, _SD_InviteEventMaster campaign, Item[] rewards)
    {
        var guests = host.Invite.invite_player_count + 1;
        host.Invite = host.Invite with { invite_player_count = guests };
        // Guests beyond the maximum are still counted but bring the host nothing. With a maximum
        // of 5, the fifth guest is rewarded and the sixth is not; the guest gets his own rewards
        // either way.
        if (guests > campaign.invite_max_count)
            return;
        Presents.Send(host, PresentTitle, rewards);
        host.Diary.NewGuests++;
        host.Diary.NewGuestRewards.AddRange(rewards);
    }
}
