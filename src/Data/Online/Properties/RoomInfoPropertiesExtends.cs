/*
 * Reads what a room announces about itself and its host from a RoomInfo, so a list can show it
 * without joining the room. The keys come from RoomPropertiesExtends through the static using, not
 * from PlayerPropertiesExtends, where some constants have the same names. There are only getters
 * here.
 */
using Orvel.Rooms;
using static Orvel.Game.RoomPropertiesExtends;

namespace Orvel.Game;

/// <summary>The same properties, read in the list of rooms.</summary>
public static class RoomInfoPropertiesExtends
{
    public static int GetQuestID(this RoomInfo room) => room.CustomProperties.Get<int>(CONST_QUEST_ID);

    public static string GetRoomID(this RoomInfo room) => room.CustomProperties.Get(CONST_ROOM_ID, "");

    /// <summary>
    /// Takes no slot, unlike the RoomPlayer method of the same name: the room holds a single
    /// character under the bare key.
    /// </summary>
    public static int GetCharacterID(this RoomInfo room) => room.CustomProperties.Get<int>(CONST_CHARA_ID);

    /// <summary>
    /// Passes no fallback, whereas the RoomPlayer version falls back to 1.
    /// </summary>
    public static int GetUserRank(this RoomInfo room) => room.CustomProperties.Get<int>(CONST_PLAYER_RANK);

    public static string GetUserName(this RoomInfo room) => room.CustomProperties.Get(CONST_PLAYER_NAME, "");

    public static string GetComment(this RoomInfo room) => room.CustomProperties.Get(CONST_COMMENT, "");

    public static bool IsPrivate(this RoomInfo room) => room.CustomProperties.Get<bool>(CONST_PRIVATE_ROOM);

    public static bool IsMatchMode(this RoomInfo room) => room.CustomProperties.Get<bool>(CONST_MATCH_PLAY_ROOM);

    public static string GetPlayerKey(this RoomInfo room) => room.CustomProperties.Get(CONST_PLAYER_KEY, "");

    public static int GetPlayerTitle(this RoomInfo room) => room.CustomProperties.Get<int>(CONST_PLAYER_TITLE);

    /// <summary>
    /// Returned as the raw number; converting it is left to the caller.
    /// </summary>
    public static long GetCreateDateTime(this RoomInfo room) => room.CustomProperties.Get<long>(CONST_CREATE_DATETIME);

    public static int GetCharacterLevel(this RoomInfo room) => room.CustomProperties.Get<int>(CONST_CHARA_LEVEL);

    public static int GetCharacterRarity(this RoomInfo room) => room.CustomProperties.Get<int>(CONST_CHARA_RARITY);

    /// <summary>
    /// Has a key of its own, separate from the one GetPlayerKey reads.
    /// </summary>
    public static string GetMainPlayerKey(this RoomInfo room) => room.CustomProperties.Get(CONST_MAIN_PLAYER_KEY, "");

    public static long GetQuestLogID(this RoomInfo room) => room.CustomProperties.Get<long>(CONST_QUEST_LOG_ID);
}
