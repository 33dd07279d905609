using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Friend matches only count for missions, for both players, whoever of them reports.</summary>
static class FriendMatches
{
    /// <summary>Two reports of one match come closer together than two matches could.</summary>
    private const int ShortestMatch = 20;

    public static void Count(Account account, PostProcessFriendMatchRequest request)
    {
        var now = account.Now.UnixSeconds;
        if (request.opponent_player_id == account.Id || account.Diary.FriendMatches.GetValueOrDefault(request.opponent_player_id) > now - ShortestMatch)
            return;
        Count(account, request.opponent_player_id, now);
        if (Participants.Find(account, request.opponent_player_id) is { } opponent)
            Count(opponent, account.Id, now);
    }

    private static void Count(Account account, long other, long now)
    {
        foreach (var old in account.Diary.FriendMatches.Where(x => x.Value <= now - ShortestMatch).ToArray())
            account.Diary.FriendMatches.Remove(old.Key);
        account.Diary.FriendMatches[other] = now;
        Missions.Count(account, missionmaster_judge_type_DEF.PLAY_FRIEND_MATCH);
    }
}
