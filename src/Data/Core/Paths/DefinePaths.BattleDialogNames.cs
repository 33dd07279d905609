/*
 * Holds the names of battle dialogs, without root folder or extension; INGAME_DIALOG_PREFABPATH
 * makes a path of such a name by adding both. The values become part of a path, so each has to
 * match its asset and can't be changed alone. As constants they are also built into the assemblies
 * that use them, which need a rebuild after a change.
 */
namespace Orvel.Game;

public static partial class DefinePaths
{
    /// <summary>
    /// Has the same value as INGAME_DIALOG_CONTINUECONFIRM_SOLO, so the two can't be told apart at
    /// run time, nor both be cases of one switch.
    /// </summary>
    public const string INGAME_DIALOG_CONTINUE_CONFIRM = "Dialog_ContinueConfirm_Solo";
    public const string INGAME_DIALOG_CONTINUE_SOLO = "Dialog_Continue_Solo";
    public const string INGAME_DIALOG_CONTINUECONFIRM_SOLO = "Dialog_ContinueConfirm_Solo";
    public const string INGAME_DIALOG_GIVEUP_SOLO = "Dialog_GiveUp_Solo";
    /// <summary>
    /// ByMenu comes before the mode in the value but after it in the constant's name, so the one
    /// can't be worked out from the other.
    /// </summary>
    public const string INGAME_DIALOG_GIVEUP_SOLO_BYMENU = "Dialog_GiveUpByMenu_Solo";
    public const string INGAME_DIALOG_CONTINUE_MULTI = "Dialog_Continue_Multi";
    public const string INGAME_DIALOG_GIVEUP_MULTI = "Dialog_GiveUp_Multi";
    public const string INGAME_DIALOG_GIVEUP_MULTI_BYMENU = "Dialog_GiveUpByMenu_Multi";
    public const string INGAME_DIALOG_GIVEUPWAIT = "Dialog_GiveUpWait_Multi";
    /// <summary>
    /// The slash leads into a subfolder of the dialog root, so this is more than a file name.
    /// </summary>
    public const string INGAME_DIALOG_COOP_LOSEDOWN = "Coop/Dialog_CoopLoseDown";
    public const string INGAME_DIALOG_NETWORK_ERROR = "Dialog_NetworkError_Multi";
    public const string INGAME_DIALOG_RETRYCONFIRM = "Dialog_RetryConfirm_Solo";
    public const string INGAME_DIALOG_GIVEUP_MATCH = "Dialog_GiveUp_Match";
    public const string INGAME_DIALOG_DISCONNECTED_MATCH = "Dialog_Disconnected_Match";
    public const string INGAME_DIALOG_NETWORK_ERROR_DISCONNECTED = "Dialog_NetworkError_Disconnected";
    public const string INGAME_DIALOG_WIN_BYGIVEUP_MATCH = "Dialog_Win_ByGiveUp_Match";
    public const string INGAME_DIALOG_FIRSTMEETREWARD = "Dialog_FirstContact";
    public const string INGAME_DIALOG_REPORT_PLAYER = "Dialog_ReportPlayerSelector_MultiMatch";
    public const string INGAME_DIALOG_ACTIVEEFFECTLIST = "Dialog_InGameActiveEffectList";
    /// <summary>
    /// Begins without Dialog_, as some others below do, so that prefix is no test for a dialog's
    /// name.
    /// </summary>
    public const string INGAME_DIALOG_SKILLDETAILVIEW = "InGameSkillDetail";
    public const string INGAME_DIALOG_NOTIFICATION_EVENTQUESTVIEW = "Notification_EventQuestView";
    public const string INGAME_DIALOG_AWAY_WARNING = "Dialog_AwayWarning";
    /// <summary>
    /// Ends in _Multi, while the one for 2P ends in _MultiMatch; the values don't tell the number
    /// of players.
    /// </summary>
    public const string INGAME_DIALOG_FOLLOW_PLAYER_CONFIRM_FOR3PMULTI = "Dialog_FollowPlayerSelector_Multi";
    public const string INGAME_DIALOG_FOLLOW_PLAYER_CONFIRM_FOR2PMULTI = "Dialog_FollowPlayerConfirm_MultiMatch";
    public const string INGAME_DIALOG_FOLLOW_PLAYER_CONFIRM_FORMATCH = "Dialog_FollowPlayerConfirm_Match";
    public const string INGAME_DIALOG_FOLLOW_PLAYER_CONFIRM_SOLO = "Dialog_FollowPlayerConfirm_Solo";
    public const string INGAME_DIALOG_REPORT_PLAYER_DONE = "Dialog_ReportPlayerDone_MultiMatch";
    public const string INGAME_DIALOG_RESULT_FIRSTCLEAR = "Dialog_GetReward_FirstClear";
    /// <summary>
    /// CheckInResourceDialog compares a name with this one, whole and by case. Any other name here
    /// fails that check, the other network errors included.
    /// </summary>
    public const string INGAME_DIALOG_COMMON_NETWORKERROR = "Dialog_CommonNetworkError_InGame";
    public const string INGAME_DIALOG_STAMINA_SHORTED = "Dialog_QuestUnderStaminaError";
    /// <summary>
    /// Easily mixed up with the next: this one is OverLimit, the other OverCount.
    /// </summary>
    public const string INGAME_DIALOG_EVENT_END = "Dialog_QuestOverLimitError";
    public const string INGAME_DIALOG_COUNT_OVER = "Dialog_QuestOverCountError";
    public const string INGAME_DIALOG_STAMINA_RECOVER = "Dialog_InGameRecoverStamina_Select";
    public const string INGAME_DIALOG_STAMINA_USEORB = "Dialog_InGameStaminaRecover_Orb";
    /// <summary>
    /// Written Ingame, as is the next, where the names around them have InGame. The spelling
    /// belongs to the path, so evening it out would point to another asset.
    /// </summary>
    public const string INGAME_DIALOG_STAMINA_USEITEM = "Dialog_IngameStaminaRecover_Confirm_Item";
    public const string INGAME_DIALOG_STAMINA_USEITEM_FAILED = "Dialog_IngameStaminaRecover_ItemLimitOut";
    public const string INGAME_DIALOG_WEBVIEW = "DialogInGame_WebView";
    public const string INGAME_DIALOG_OVER_EQUIP_COUNT = "DialogInGame_Quest_OverEquipCount";
    public const string INGAME_DIALOG_QUEST_COSTMISSING = "Dialog_Quest_CostMissing_InGame";
    public const string INGAME_DIALOG_ITEM_DETAIL = "Dialog_InGameItemDetail";
    public const string INGAME_DIALOG_EQUIPMENT_DETAIL = "Dialog_InGameEquipmentDetail";
    public const string INGAME_DIALOG_STAMINA_DAILY = "Dialog_InGameStaminaRecover_Daily";
    public const string INGAME_DIALOG_QUEST_ADVICE = "Dialog_InGameQuestAdvice";
    public const string INGAME_DIALOG_ONCE_AGAIN = "Dialog_QuestOnceAgain_Solo";
}
