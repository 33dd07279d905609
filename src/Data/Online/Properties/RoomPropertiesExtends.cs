/*
 * Reads and writes the custom properties of a versus match's room by fixed keys, so that callers
 * deal in typed values. A getter looks only into the table that this client already holds and
 * sends nothing. A setter passes through Set, which hands a table of one entry to
 * Room.SetCustomProperties. GetForLobbyProperties picks the keys that may be seen from outside;
 * those for ready, guest, main player, quest log, data sharing and creator are not among them.
 * CheckRoomCreater goes further than reading and may ask for the role of master client.
 */
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>What the room of a versus match tells its players. Every setter sends at once.</summary>
public static class RoomPropertiesExtends
{
    /// <summary>
    /// These strings are the names under which clients find each other's values, so a changed one
    /// is no longer understood by a client that still uses the old. A getter and its setter must
    /// share one constant. ROOM_CREATE_PLAYER is only read in this class, by CheckRoomCreater.
    /// </summary>
    public const string
        CONST_QUEST_ID = "QID",
        CONST_ROOM_ID = "RID",
        CONST_PLAYER_KEY = "PLK",
        CONST_PLAYER_NAME = "PNM",
        CONST_PLAYER_RANK = "RNK",
        CONST_PLAYER_TITLE = "PLT",
        CONST_CHARA_ID = "CID",
        CONST_CHARA_LEVEL = "CLV",
        CONST_CHARA_RARITY = "CRA",
        CONST_COMMENT = "PCM",
        CONST_PRIVATE_ROOM = "PVR",
        CONST_MATCH_PLAY_ROOM = "PVP",
        CONST_GUEST_ENTERED = "ENT",
        CONST_MAIN_PLAYER_KEY = "MPK",
        CONST_QUEST_LOG_ID = "QLI",
        CONST_READY = "RDY",
        CONST_DATA_SHARE_COMPLETE = "DSC",
        CONST_CREATE_DATETIME = "CDT",
        CONST_ERROR = "ERR",
        ROOM_CREATE_PLAYER = "RoomCreatePlayer";

    /// <summary>Why a room does not begin.</summary>
    public enum ErrorType
    {
        /// <summary>
        /// The numbers travel between clients, since SetErrorType sends the int and GetErrorType
        /// casts it back. QuestLimitOver goes out as 1 and must stay 1.
        /// </summary>
        None = 0,
        QuestLimitOver = 1,
    }

    public static int GetQuestID(this Room room) => room.CustomProperties.Get<int>(CONST_QUEST_ID);

    public static void SetQuestID(this Room room, int value) => Set(room, CONST_QUEST_ID, value);

    public static string GetRoomID(this Room room) => room.CustomProperties.Get(CONST_ROOM_ID, "");

    /// <summary>
    /// Writes a property only. Room.Name, by which a client joins, comes from the entry into the
    /// room and stays as it is.
    /// </summary>
    public static void SetRoomIDWithApply(this Room room, string value) => Set(room, CONST_ROOM_ID, value);

    public static string GetPlayerKey(this Room room) => room.CustomProperties.Get(CONST_PLAYER_KEY, "");

    public static void SetPlayerKey(this Room room, string value) => Set(room, CONST_PLAYER_KEY, value);

    public static string GetPlayerName(this Room room) => room.CustomProperties.Get(CONST_PLAYER_NAME, "");

    /// <summary>
    /// Pairs with GetPlayerName, in spite of the different word: both use CONST_PLAYER_NAME.
    /// SetUserRank and GetPlayerRank belong together in the same way.
    /// </summary>
    public static void SetUserName(this Room room, string value) => Set(room, CONST_PLAYER_NAME, value);

    public static int GetPlayerRank(this Room room) => room.CustomProperties.Get<int>(CONST_PLAYER_RANK);

    public static void SetUserRank(this Room room, int value) => Set(room, CONST_PLAYER_RANK, value);

    public static int GetPlayerTitle(this Room room) => room.CustomProperties.Get<int>(CONST_PLAYER_TITLE);

    public static void SetPlayerTitle(this Room room, int value) => Set(room, CONST_PLAYER_TITLE, value);

    public static int GetCharacterID(this Room room) => room.CustomProperties.Get<int>(CONST_CHARA_ID);

    public static void SetCharacterID(this Room room, int value) => Set(room, CONST_CHARA_ID, value);

    public static int GetCharacterLevel(this Room room) => room.CustomProperties.Get<int>(CONST_CHARA_LEVEL);

    public static void SetCharacterLevel(this Room room, int value) => Set(room, CONST_CHARA_LEVEL, value);

    public static int GetCharacterRarity(this Room room) => room.CustomProperties.Get<int>(CONST_CHARA_RARITY);

    public static void SetCharacterRarity(this Room room, int value) => Set(room, CONST_CHARA_RARITY, value);

    public static string GetPlayerComment(this Room room) => room.CustomProperties.Get(CONST_COMMENT, "");

    public static void SetComment(this Room room, string value) => Set(room, CONST_COMMENT, value);

    public static bool IsPrivate(this Room room) => room.CustomProperties.Get<bool>(CONST_PRIVATE_ROOM);

    /// <summary>
    /// A mark for others to read. It changes neither IsVisible nor IsOpen of the room, which are
    /// held in the room's options.
    /// </summary>
    public static void SetPriveteRoom(this Room room, bool value) => Set(room, CONST_PRIVATE_ROOM, value);

    public static bool IsMatchMode(this Room room) => room.CustomProperties.Get<bool>(CONST_MATCH_PLAY_ROOM);

    public static void SetMatchPlayMode(this Room room, bool value) => Set(room, CONST_MATCH_PLAY_ROOM, value);

    public static bool GetGuestEntered(this Room room) => room.CustomProperties.Get<bool>(CONST_GUEST_ENTERED);

    /// <summary>
    /// Readable inside the room only, as its key is not given to the lobby.
    /// </summary>
    public static void SetGuestEnteredWithApply(this Room room, bool value) => Set(room, CONST_GUEST_ENTERED, value);

    public static string GetMainPlayerKey(this Room room) => room.CustomProperties.Get(CONST_MAIN_PLAYER_KEY, "");

    public static void SetMainPlayerKey(this Room room, string value) => Set(room, CONST_MAIN_PLAYER_KEY, value);

    /// <summary>
    /// Stored and read as long; a new caller that writes this key directly must keep to that type.
    /// </summary>
    public static long GetQuestLogID(this Room room) => room.CustomProperties.Get<long>(CONST_QUEST_LOG_ID);

    public static void SetQuestLogID(this Room room, long value) => Set(room, CONST_QUEST_LOG_ID, value);

    public static bool IsReady(this Room room) => room.CustomProperties.Get<bool>(CONST_READY);

    public static void SetReary(this Room room, bool value) => Set(room, CONST_READY, value);

    public static bool IsDataShareComplete(this Room room) => room.CustomProperties.Get<bool>(CONST_DATA_SHARE_COMPLETE);

    public static void SetDataShareComplete(this Room room, bool value) => Set(room, CONST_DATA_SHARE_COMPLETE, value);

    /// <summary>In ticks.</summary>
    public static long GetCreateDateTime(this Room room) => room.CustomProperties.Get<long>(CONST_CREATE_DATETIME);

    /// <summary>
    /// Only the count of ticks is sent, 10,000,000 to a second, so the Kind of the DateTime is
    /// lost. Writer and reader must agree on UTC or local time.
    /// </summary>
    public static void SetCreateDateTime(this Room room, DateTime value) => Set(room, CONST_CREATE_DATETIME, value.Ticks);

    /// <summary>
    /// The cast takes any int, so a number without a name in ErrorType comes through unchanged and
    /// a switch over it needs a default branch.
    /// </summary>
    public static ErrorType GetErrorType(this Room room) => (ErrorType)room.CustomProperties.Get<int>(CONST_ERROR);

    public static void SetErrorType(this Room room, ErrorType value) => Set(room, CONST_ERROR, (int)value);

    /// <summary>The properties that a room shows to who is outside.</summary>
    public static string[] GetForLobbyProperties() =>
    [
        CONST_QUEST_ID, CONST_ROOM_ID, CONST_PLAYER_KEY, CONST_PLAYER_NAME, CONST_PLAYER_RANK, CONST_PLAYER_TITLE, CONST_CHARA_ID,
        CONST_CHARA_LEVEL, CONST_CHARA_RARITY, CONST_COMMENT, CONST_PRIVATE_ROOM, CONST_MATCH_PLAY_ROOM, CONST_CREATE_DATETIME, CONST_ERROR,
    ];

    /// <summary>Whether the player has made the room. If so, it also takes back the role of the master client.</summary>
    public static bool CheckRoomCreater()
    {
        var client = RoomNetwork.Client;
        // Outside a room there is nothing to have created, and the answer is false.
        if (client.CurrentRoom is not { } room)
            return false;
        // A room that names no creator is turned down before the comparison with the player's uid
        // counts.
        var creator = room.CustomProperties.Get(ROOM_CREATE_PLAYER, "");
        if (creator == "" || creator != PlayerDataStore.DataStore.Player.uid)
            return false;
        // Asked only when another client has the role, which spares a needless request. The result
        // is not looked at: true speaks of who made the room, not of a change of role that is
        // already done.
        if (!client.IsMasterClient)
            client.SetMasterClient(client.LocalPlayer);
        return true;
    }

    /// <summary>
    /// Three setters in a row make three separate writes;
    /// RoomNetworkManager.SetCurrentRoomCustomProperties gathers them for a frame instead. The
    /// value is boxed, so a getter has to ask for the type that was put in. The bool that
    /// SetCustomProperties returns is dropped, and callers do not learn of it.
    /// </summary>
    private static void Set(Room room, string key, object value) => room.SetCustomProperties(new PropertyTable { [key] = value });
}
