/*
 * Looks up clubs, invitation campaigns and secret-word periods by comparing their times with a
 * moment that the caller passes in. Clubs are reached through their term: the current term is
 * found first, then its clubs are filtered.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    /// <summary>
    /// The end passed on is one less than end_at, so 1000 becomes 999; the invitation and
    /// secret-word checks pass theirs unchanged. The long 1L keeps the subtraction from overflowing
    /// int.
    /// </summary>
    public _SD_ClubTermMaster? GetCurrentClubTerm(Moment now) =>
        Table<_SD_ClubTermMaster>().First(term => now.IsWithin(term.start_at, term.end_at - 1L));

    /// <summary>
    /// Clubs match on term_id, not on the term's ID. A null term gives an empty array, so
    /// GetCurrentTermClubs needs no check between terms.
    /// </summary>
    public _SD_ClubMaster[] GetClubsOfTerm(_SD_ClubTermMaster? term) =>
        term is null ? [] : Table<_SD_ClubMaster>().Where(club => club.term_id == term.term_id);

    public _SD_ClubMaster[] GetCurrentTermClubs(Moment now) => GetClubsOfTerm(GetCurrentClubTerm(now));

    public _SD_ClubMaster? FindClubMaster(int id) => Table<_SD_ClubMaster>().Find(id);

    public static bool IsInviteEventOpen(_SD_InviteEventMaster campaign, Moment now) =>
        now.IsWithin(campaign.event_start_at, campaign.event_end_at);

    /// <summary>The open invitation campaign; two at a time switch each other off.</summary>
    public _SD_InviteEventMaster? GetActiveInviteEvent(Moment now) =>
        Table<_SD_InviteEventMaster>().Where(campaign => IsInviteEventOpen(campaign, now)) is [var only] ? only : null;

    /// <summary>The rewards of an invitation campaign; null before the table is loaded.</summary>
    public IReadOnlyList<_SD_InviteRewardMaster>? GetInviteRewards(int inviteEventId) =>
        IsLoaded<_SD_InviteRewardMaster>()
            ? Table<_SD_InviteRewardMaster>().Where(reward => reward.invite_event_master_id == inviteEventId)
            : null;

    public static bool IsSecretWordEventOpen(_SD_SecretWordEventMaster period, Moment now) =>
        now.IsWithin(period.start_at, period.end_at);

    public bool HasActiveSecretWordEvent(Moment now) =>
        Table<_SD_SecretWordEventMaster>().First(period => IsSecretWordEventOpen(period, now)) is not null;
}
