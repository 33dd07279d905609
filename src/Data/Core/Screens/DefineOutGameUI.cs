/*
 * Collects the prefab paths of the menus as compile-time constants and picks the one that lists
 * the quests of a category. Most paths are relative and bare, so whoever loads them has to add the
 * root and the extension. MISSION_NOTICE already holds both, and GACHA_CHARACTER_GETDIRECTION
 * holds the extension alone, so neither can be completed in the same way as the others.
 * GetQuestPath turns a category into one of these constants and answers an unknown category with a
 * logged error and an empty path.
 */
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>
/// The prefabs of screens and dialogs outside the battle: paths below the folder of menus or that of dialogs, without
/// their extension. Those that begin with "Menus/" are shipped with the program. An empty path has no screen.
/// </summary>
public static partial class DefineOutGameUI
{
    /// <summary>
    /// The dialog root and MISSION_NOTICE are built from this, so a change here moves them too. The
    /// trailing slash is needed because paths are joined to it directly, and the spelling of the
    /// folder is part of the path.
    /// </summary>
    public const string CONST_MENU_ROOTPATH = "Assets/ToDoToAssetBandle/Menus/";
    public const string CONST_DIALOG_ROOTPATH = CONST_MENU_ROOTPATH + "Dialogs/";
    /// <summary>
    /// Equal to the dialog root, not a folder of its own; a change to that root carries over to
    /// here.
    /// </summary>
    public const string CONST_ROOM_NETWORK_ROOM_CON = CONST_DIALOG_ROOTPATH;
    /// <summary>
    /// Includes the dot, so it is appended to a bare path as it is.
    /// </summary>
    public const string CONST_FILETYPE = ".prefab";

    public const string MISSION_NOTICE = CONST_MENU_ROOTPATH + "Common/MissionNotice/MissionNotice" + CONST_FILETYPE;
    public const string HOME = "Home/Menu_Home";
    public const string QUEST = "Quest/Menu_Quest_Story";
    public const string QUEST_EVENT = "Quest/Menu_Quest_Event";
    public const string QUEST_TRAINING = "Quest/Menu_Quest_Training";
    public const string QUEST_DAILY = "Quest/Menu_Quest_Daily";
    public const string QUEST_AREA = "Quest/Menu_QuestArea";
    public const string BRIEFING = "Briefing/Menu_Briefing";
    /// <summary>
    /// This and the next two are empty, so a caller must be ready for a path without a screen. The
    /// co-op quest list has its path in FIGHT_TOGETHER_TOPMENU.
    /// </summary>
    public const string MULTI_QUEST = "";
    public const string MULTI_BRIEFING_ROOM = "";
    public const string MULTI_WATING = "";
    public const string MATCH_TOP = "Match/Menu_MatchTop";
    public const string MATCH_FREETOP = "Match/Menu_FreeMatchTop";
    public const string MATCH_FRIENDTOP = "Match/Menu_FriendMatchTop";
    public const string MATCH_FRIENDROOM = "Match/Menu_FriendMatchRoom";
    public const string MATCH_ARENATOP = "Match/Arena/Menu_ArenaTop";
    public const string MATCH_ARENA_LOBBY = "Match/Arena/Menu_ArenaLobby";
    public const string MATCH_MATCHING_RANK = "Match/Menu_MatchingForRankMatch";
    public const string MATCH_MATCHING_FREE = "Match/Menu_MatchingForFreeMatch";
    public const string MATCH_MATCHING_FRIEND = "Match/Menu_MatchingForFriendMatch";
    public const string MATCH_START = "Match/Menu_MatchStart";
    public const string MATCH_TEST_GAME = "Match/Menu_MatchTestGame";
    public const string FORMATION = "Formation/Menu_Formation";
    /// <summary>
    /// Lies in the folder of formations, not in that of matches, although its name begins with
    /// MATCH.
    /// </summary>
    public const string MATCH_FORMATION = "Formation/Menu_FormationMatch";
    public const string CHARACTER_DETAIL = "CharacterDetail/Menu_CharacterDetail";
    public const string SUPPORT_SELECT = "";
    public const string BUILD_UP = "Buildup/Menu_BuildUp";
    public const string BUILD_UP_CHARACTER_SELECT = "Buildup/Menu_BuildUpCharacterSelect";
    public const string EQUIPMENT_RANK_UP = "Buildup/Menu_EquipmentRankUp";
    public const string EQUIPMENT_SELL = "Buildup/Menu_EquipmentSell";
    public const string CHARACTER_AWAKENING_RESULT = "Buildup/Menu_AwakeningCharacterResult";
    public const string CHARACTER_LIMITBREAK_RESULT = "Buildup/Menu_LimitBreakCharacterResult";
    public const string CHARACTER_EVOLUTION_RESULT = "Buildup/Menu_EvolutionCharacterResult";
    public const string SKILL_BOARD = "SkillBoard/Menu_SkillBoard";
    public const string RELIC_LABO = "RelicLabo/Menu_RelicLabo";
    public const string GACHA = "Gacha/Menu_GachaTop";
    public const string GACHA_RESULT = "Gacha/Menu_GachaResult";
    /// <summary>
    /// Has no "Menu_" in its file name, unlike GACHA and GACHA_RESULT beside it, so a path cannot
    /// be worked out from a pattern and has to be taken from its constant.
    /// </summary>
    public const string GACHA_FRONT = "Gacha/GachaTopUI";
    public const string LOGIN_BONUS = "LoginBonus/Menu_LoginBonus";
    public const string GAME_MENU_TOP = "GameMenuTop/Menu_GameMenuTop";
    public const string INVITE_MENU = "Invite/InviteTopMenu";
    public const string OPTION_SETTING = "OptionSetting/Menu_OptionSetting";
    public const string MISSION = "Mission/Menu_Mission";
    public const string POSSESSIONS = "Possessions/Menu_Possessions";
    public const string PRESENT_BOX = "PresentBox/Menu_PresentBox";
    public const string PROFILE = "Profile/Menu_Profile";
    public const string SHOP = "Shop/Menu_Shop";
    public const string FRIEND = "Friend/Menu_Friend";
    public const string PLAYER_TITLE = "PlayerTitle/Menu_PlayerTitle";
    public const string HELP = "Help/Menu_Help";
    public const string SCENARIO = "ScenarioRemember/Menu_ScenarioRemember";
    public const string SCENARIO_OP_MOVIE = "ScenarioRemember/ScenarioRemember_OpeningMovie";
    public const string OTHERS = "Others/Menu_Others";
    /// <summary>
    /// The spelling "Excahange" is part of the path. Changing it here alone would make the path
    /// point to another name.
    /// </summary>
    public const string SHOP_MILEEXCHANGE_CHARADETAIL = "Shop/Menu_Shop_ExcahangeCharDetail";
    public const string SELECTPLAYERCHARACTER = "SelectPlayer/Menu_SelectPlayerCharacter";
    public const string SELECTPLAYERNAME = "SelectPlayer/Menu_SelectPlayerName";
    public const string EVENTGACHA_TOPMENU = "EventGacha/EventGachaTopMenu";
    public const string TRIAL_ORVEL = "TrialOrvel/Menu_TrialOrvel";
    /// <summary>
    /// GetQuestPath returns this for the co-op category, so it serves as a list of quests although
    /// it lies outside the "Quest/" folder.
    /// </summary>
    public const string FIGHT_TOGETHER_TOPMENU = "Coop/QuestListCoop";
    public const string MATCHING_MULTI_MENU = "Coop/MatchingCoopMenu";
    public const string WAITING_ROOM_MENU = "Coop/WaitingRoomMenu";
    public const string COOP_FORMATION_MENU = "Formation/CoopFormationMenu";
    /// <summary>
    /// The tutorial has its own prefabs for choosing a character and a name. A change to those
    /// below "SelectPlayer/" does not reach these two.
    /// </summary>
    public const string TUTORIAL_SELECTPLAYERCHARACTER = "Tutorial/OutGame_TutorialSelectPlayerCharacter";
    public const string TUTORIAL_SELECTPLAYERNAME = "Tutorial/OutGame_TutorialSelectPlayerName";
    /// <summary>
    /// Already ends in ".prefab" but lacks the root. A loader that appends the extension to each
    /// path would ask for "CharacterGetDirectionPrefab.prefab.prefab".
    /// </summary>
    public const string GACHA_CHARACTER_GETDIRECTION = "Gacha/CharacterGetDirectionPrefab" + CONST_FILETYPE;

    /// <summary>The list of quests of a category.</summary>
    public static string GetQuestPath(int QuestCategory)
    {
        // The four ordinary categories lead to menus below "Quest/", while co-op and trial have
        // folders of their own. A new category needs a case here, or it ends in the default.
        switch (QuestCategory)
        {
            case QuestCategory_DEF.STORY:
                return QUEST;
            case QuestCategory_DEF.EVENT:
                return QUEST_EVENT;
            case QuestCategory_DEF.TRAINING:
                return QUEST_TRAINING;
            case QuestCategory_DEF.DAILY:
                return QUEST_DAILY;
            case QuestCategory_DEF.COOP:
                return FIGHT_TOGETHER_TOPMENU;
            case QuestCategory_DEF.TRIAL:
                return TRIAL_ORVEL;
            default:
                // The message says that no such quest area exists. Nothing is thrown, so the
                // caller goes on with an empty path and has to check for it.
                Log.Error("[DefineOutGameUI]該当するクエストエリアは存在しません");
                return "";
        }
    }
}
