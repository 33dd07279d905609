/*
 * Tracks a player's way into a match as flags and step numbers among the room player's custom
 * properties. Getters read CustomProperties, while setters write to the client's StagedForPlayer,
 * so a getter called right after a plain setter does not see the new value. Setters ending in
 * WithApply, and SetReadyStatus, go on to SetDataApply, which sends everything staged so far,
 * identity and party values included, and then empties the stage.
 */
namespace Orvel.Game;

/// <summary>How far a player is on the way into a match.</summary>
public static partial class PlayerPropertiesExtends
{
    /// <summary>
    /// These keys share one dictionary with the identity and party keys, so each text must stay
    /// distinct. R holds a bool, RSTATUS an int and RST a ReadyState stored as an int.
    /// </summary>
    public const string
        CONST_IS_WAITING = "WTG",
        CONST_IS_READY = "R",
        CONST_DATA_SHARE_COMPLETED = "DSC",
        CONST_DATA_SHARE_COMPLETED_BEFORE_MATCH = "DSCM",
        CONST_IS_MATCH = "M",
        CONST_IS_KICKED = "CIK",
        CONST_IN_FORMATION = "CIF",
        CONST_IS_READY_STATUS = "RSTATUS",
        CONST_READY_STATE = "RST";

    public static bool IsWaiting(this RoomPlayer player) => player.CustomProperties.Get<bool>(CONST_IS_WAITING);

    /// <summary>
    /// Staging overwrites by key: true followed by false before the next send leaves only false to
    /// be sent.
    /// </summary>
    public static void SetWaiting(this RoomPlayer player, bool value) => Stage(player, CONST_IS_WAITING, value);

    public static void SetWaitingWithApply(this RoomPlayer player, bool value) => Apply(player, CONST_IS_WAITING, value);

    public static bool IsReady(this RoomPlayer player) => player.CustomProperties.Get<bool>(CONST_IS_READY);

    public static void SetReady(this RoomPlayer player, bool value) => Stage(player, CONST_IS_READY, value);

    public static void SetReadyWithApply(this RoomPlayer player, bool value) => Apply(player, CONST_IS_READY, value);

    public static bool DataSharingCompleted(this RoomPlayer player) => player.CustomProperties.Get<bool>(CONST_DATA_SHARE_COMPLETED);

    public static void SetDataSharingCompleted(this RoomPlayer player, bool value) => Stage(player, CONST_DATA_SHARE_COMPLETED, value);

    public static void SetDataSharingCompletedWithApply(this RoomPlayer player, bool value) => Apply(player, CONST_DATA_SHARE_COMPLETED, value);

    public static bool DataSharingCompletedBeforeMatch(this RoomPlayer player) => player.CustomProperties.Get<bool>(CONST_DATA_SHARE_COMPLETED_BEFORE_MATCH);

    /// <summary>
    /// Has no sending twin, so the value waits for SetDataApply or for another setter that applies;
    /// SetReadyWithApply, for example, takes it along.
    /// </summary>
    public static void SetDataSharingCompletedBeforeMatch(this RoomPlayer player, bool value) => Stage(player, CONST_DATA_SHARE_COMPLETED_BEFORE_MATCH, value);

    public static bool IsMatch(this RoomPlayer player) => player.CustomProperties.Get<bool>(CONST_IS_MATCH);

    public static void SetMatch(this RoomPlayer player, bool value) => Stage(player, CONST_IS_MATCH, value);

    public static void SetMatchWithApply(this RoomPlayer player, bool value) => Apply(player, CONST_IS_MATCH, value);

    public static bool IsKicked(this RoomPlayer player) => player.CustomProperties.Get<bool>(CONST_IS_KICKED);

    public static void SetKicked(this RoomPlayer player, bool value) => Stage(player, CONST_IS_KICKED, value);

    public static void SetKickedWithApply(this RoomPlayer player, bool value) => Apply(player, CONST_IS_KICKED, value);

    public static bool IsInFormation(this RoomPlayer player) => player.CustomProperties.Get<bool>(CONST_IN_FORMATION);

    public static void SetInFormation(this RoomPlayer player, bool value) => Stage(player, CONST_IN_FORMATION, value);

    public static void SetInFormationWithApply(this RoomPlayer player, bool value) => Apply(player, CONST_IN_FORMATION, value);

    /// <summary>The steps of the handshake before a friend match.</summary>
    public static int GetReadyStatus(this RoomPlayer player) => player.CustomProperties.Get<int>(CONST_IS_READY_STATUS);

    /// <summary>
    /// Sends at once although the name lacks WithApply, and takes along whatever else is staged.
    /// </summary>
    public static void SetReadyStatus(this RoomPlayer player, int value) => Apply(player, CONST_IS_READY_STATUS, value);

    /// <summary>
    /// The cast is unchecked: 1 becomes ChangingFormation, but a number outside 0 to 2 gives a
    /// ReadyState without a name, which a switch over the three names would miss.
    /// </summary>
    public static ReadyState GetReadyState(this RoomPlayer player) => (ReadyState)player.CustomProperties.Get<int>(CONST_READY_STATE);

    /// <summary>
    /// Travels as its number, Ready as 2, so all clients must number the enum alike.
    /// </summary>
    public static void SetReadyState(this RoomPlayer player, ReadyState value) => Stage(player, CONST_READY_STATE, (int)value);

    public static void SetReadyStateWithApply(this RoomPlayer player, ReadyState value) => Apply(player, CONST_READY_STATE, (int)value);
}
