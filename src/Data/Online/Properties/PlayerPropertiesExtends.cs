namespace Orvel.Game;

/// <summary>
/// What the players of a versus room tell each other about themselves. Setters only note a value; <see cref="SetDataApply"/>, or a setter
/// that ends so, sends all that has been noted.
/// </summary>
public static partial class PlayerPropertiesExtends
{
    public const string CONST_INDEX_GAP = "_";

    /// <summary>What a player in a friend match's room is doing.</summary>
    public enum ReadyState
    {
        NotReady = 0,
        ChangingFormation = 1,
        Ready = 2,
    }

    /// <summary>Writes all that has been noted, for this player.</summary>
    public static void SetDataApply(this RoomPlayer player)
    {
        var staged = player.Client.StagedForPlayer;
        player.SetCustomProperties(staged);
        staged.Clear();
    }

    /// <summary>Forgets here what is known of a player; the others keep it.</summary>
    public static void ClearCustomProperties(this RoomPlayer player) => player.CustomProperties.Clear();

    /// <summary>Forgets what belongs to an earlier match and tells anew who the player is.</summary>
    public static void ResetPropsForRoom(this RoomPlayer player)
    {
        var (rank, points, name, title) = (player.GetUserMatchRank(), player.GetUserMatchRankPoint(), player.GetUserName(), player.GetUserTitleID());
        player.ClearCustomProperties();
        player.SetUserMatchRank(rank);
        player.SetUserMatchRankPoint(points);
        player.SetUserName(name);
        player.SetUserTitleID(title);
        player.SetDataApply();
    }

    private static void Stage(RoomPlayer player, string key, object value) => player.Client.StagedForPlayer[key] = value;

    private static void Apply(RoomPlayer player, string key, object value)
    {
        Stage(player, key, value);
        player.SetDataApply();
    }
}
