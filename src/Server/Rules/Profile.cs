using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>How players present themselves.</summary>
static class Profile
{
    private const int NameLength = 12;
    private const int CommentLength = 60;

    public static string Name(string? text) => Texts.Cut(text, NameLength);

    public static int Gender(int gender) =>
        gender is 1 or 2 ? gender : throw Refusal.Malformed($"There is no gender {gender}.");

    /// <summary>Changes what the request sets. An empty name or something that the player does not own changes nothing.</summary>
    public static void Update(Account account, UpdatePlayerRequest request)
    {
        var player = account.Player;
        if (Name(request.player_name) is { Length: > 0 } name)
            player = player with { name = name };
        if (request.comment is not null)
            player = player with { comment = Texts.Cut(request.comment, CommentLength) };
        if (request.title_id is { } title && account.Titles.Contains(title))
            player = player with { player_badge_master_id = title };
        if (request.gender is { } gender)
            player = player with { gender = Gender(gender) };
        if (request.stamp_formation is { } stamps && stamps.All(stamp => stamp is null or 0 || account.Held(stamp.Value) > 0))
            player = player with { stamp_formation = [.. stamps] };
        account.Player = player;
    }

    /// <summary>Who any player is, and how he stands in versus matches; a computer opponent has no standing.</summary>
    public static GetOtherPlayerResult Look(Account account, GetOtherPlayerRequest request)
    {
        if (account.Transaction.Accounts.FindByPlayerKey(request.other_player_key) is not { } id)
            return new GetOtherPlayerResult(new OtherPlayer(0, 0, 0, 0, 0, false, 0, false), null);
        var other = account.Transaction.Open(id);
        return new GetOtherPlayerResult(new OtherPlayer(0, Ranking.PlaceOf(other), 0, 0, other.RankPoints, other.RankPoints > 0, 0, false), Follows.Describe(account, other));
    }
}
