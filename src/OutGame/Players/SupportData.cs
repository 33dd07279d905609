/*
 * Wraps a Supporter message and turns its fields into what a list row shows: plain text for name
 * and comment, a date for the last update, one status for the two follow flags. Values are read
 * from the message at each call, so nothing is stored here.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Another player, as lists show him.</summary>
public sealed class SupportData(Supporter player)
{
    public string SupportUserKey => player.player_key;

    public string SupportUserName => player.name.AsPlain();

    public int SupportUserRank => player.player_rank;

    public string SupportUserComment => player.comment.AsPlain();

    /// <summary>The title he wears.</summary>
    public int AchievementID => player.title_id;

    public DateTimeOffset LastLogin => DefineDateTime.AddUnixTime_Seconds(player.update_time);

    public FOLLOW_STATUS Connection => (player.is_follow, player.is_follower) switch
    {
        (true, true) => FOLLOW_STATUS.FRIEND,
        (true, false) => FOLLOW_STATUS.FOLLOW,
        (false, true) => FOLLOW_STATUS.FOLLOWER,
        _ => FOLLOW_STATUS.NONE,
    };
}
