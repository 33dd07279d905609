/*
 * Describes a player to the rest of the room: key and id, rank, name, title, match standing and
 * the chosen formation. The setters stage values and the getters read what the player's custom
 * properties hold, so a group of values can be staged one by one and sent with a single
 * SetDataApply. Only the player key also has a setter that sends at once. ResetPropsForRoom
 * restages just the match rank, its points, the name and the title; the other values here must be
 * set again after it.
 */
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>Who a player is.</summary>
public static partial class PlayerPropertiesExtends
{
    /// <summary>
    /// The first two keys are taken from PlayerIdentity, so a change there changes what is read and
    /// written here.
    /// </summary>
    public const string
        CONST_PLAYER_KEY = PlayerIdentity.KeyProperty,
        CONST_PLAYER_ID = PlayerIdentity.IdProperty,
        CONST_USER_RANK = "UR",
        CONST_USER_NAME = "UNM",
        CONST_USER_TITLE_ID = "UTL",
        CONST_USER_TROPHY_POINT = "UTP",
        CONST_USER_MATCH_RANK = "UMR",
        CONST_USER_MATCH_RANK_PT = "UMP",
        CONST_FORMATION_ID = "FID",
        CONST_FORMATION_NO = "FNO";

    public static string GetPlayerKey(this RoomPlayer player) => player.CustomProperties.Get(CONST_PLAYER_KEY, "");

    public static void SetPlayerKey(this RoomPlayer player, string value) => Stage(player, CONST_PLAYER_KEY, value);

    /// <summary>
    /// Sends not only the key but all that was staged before it.
    /// </summary>
    public static void SetPlayerKeyWithApply(this RoomPlayer player, string value) => Apply(player, CONST_PLAYER_KEY, value);

    public static long GetPlayerId(this RoomPlayer player) => player.CustomProperties.Get<long>(CONST_PLAYER_ID);

    /// <summary>
    /// Boxed as a long, the same type that GetPlayerId asks for; keep the two in step when changing
    /// either.
    /// </summary>
    public static void SetPlayerId(this RoomPlayer player, long value) => Stage(player, CONST_PLAYER_ID, value);

    /// <summary>
    /// The fallback is 1, not 0, and it also makes this an int lookup, because the type argument is
    /// inferred from it.
    /// </summary>
    public static int GetUserRank(this RoomPlayer player) => player.CustomProperties.Get(CONST_USER_RANK, 1);

    public static void SetUserRank(this RoomPlayer player, int value) => Stage(player, CONST_USER_RANK, value);

    public static string GetUserName(this RoomPlayer player) => player.CustomProperties.Get(CONST_USER_NAME, "");

    public static void SetUserName(this RoomPlayer player, string value) => Stage(player, CONST_USER_NAME, value);

    public static int GetUserTitleID(this RoomPlayer player) => player.CustomProperties.Get<int>(CONST_USER_TITLE_ID);

    public static void SetUserTitleID(this RoomPlayer player, int value) => Stage(player, CONST_USER_TITLE_ID, value);

    public static int GetUserTrophyPoint(this RoomPlayer player) => player.CustomProperties.Get<int>(CONST_USER_TROPHY_POINT);

    public static void SetUserTrophyPoint(this RoomPlayer player, int value) => Stage(player, CONST_USER_TROPHY_POINT, value);

    /// <summary>
    /// ResetPropsForRoom reads this before it clears the properties; read afterwards, the rank
    /// would already be gone.
    /// </summary>
    public static int GetUserMatchRank(this RoomPlayer player) => player.CustomProperties.Get<int>(CONST_USER_MATCH_RANK);

    public static void SetUserMatchRank(this RoomPlayer player, int value) => Stage(player, CONST_USER_MATCH_RANK, value);

    public static int GetUserMatchRankPoint(this RoomPlayer player) => player.CustomProperties.Get<int>(CONST_USER_MATCH_RANK_PT);

    public static void SetUserMatchRankPoint(this RoomPlayer player, int value) => Stage(player, CONST_USER_MATCH_RANK_PT, value);

    public static long GetFormationID(this RoomPlayer player) => player.CustomProperties.Get<long>(CONST_FORMATION_ID);

    public static void SetFormationID(this RoomPlayer player, long value) => Stage(player, CONST_FORMATION_ID, value);

    public static int GetFormationNO(this RoomPlayer player) => player.CustomProperties.Get<int>(CONST_FORMATION_NO);

    public static void SetFormationNO(this RoomPlayer player, int value) => Stage(player, CONST_FORMATION_NO, value);
}
