namespace Orvel.Game;

/// <summary>Which screens open behind a loading view.</summary>
public static class DefineFadeTypes
{
    private static readonly HashSet<string> LongLoadingScreens =
    [
        "OutGame_Home", "OutGame_FormationUI", "OutGame_MatchFormationUI", "OutGame_CharacterDetailUI", "CoopFormationMenuPresenter",
        "OutGame_BuildUpUI", "OutGame_AwakeningCharacterResult", "OutGame_EvolutionCharacterResult", "OutGame_BuildUpCharacterSelect",
        "OutGame_SkillBoard", "OutGame_EquipmentRankUp", "OutGame_EquipmentSell", "OutGame_RelicLabo", "OutGame_QuestArea",
        "QuestList_Base", "OutGame_QuestList_Story", "OutGame_QuestList_Event", "OutGame_QuestList_Training", "OutGame_QuestList_Daily",
        "OutGame_Briefing", "QuestListCoopPresenter", "OutGame_TrialOrvelPresenter", "WaitingRoomMenuPresenter",
        "MatchingCoopMenuPresenter", "OutGame_MatchTop", "OutGame_FriendMatchTop", "OutGame_FriendMatchRoom", "OutGame_GachaTop",
        "EventGachaTopMenuPresenter", "OutGame_MissionUI", "OutGame_PresentBoxUI", "OutGame_GameMenuTop", "Menu_Profile",
        "Menu_PlayerTitle", "Menu_Possessions", "Menu_ScenarioRemember", "ScenarioRemember_OpeningMovie", "OutGame_OptionSetting",
        "Menu_Help", "Menu_Others", "OutGame_ShopUI", "InviteTopMenuPresenter",
    ];

    public static FadeManager.LoadingType CheckFadeMode(Type screen) =>
        ScreenAttribute.Of(screen).IsCurtained || LongLoadingScreens.Contains(screen.Name) ? FadeManager.LoadingType.LongLoading : FadeManager.LoadingType.None;

    /// <summary>Dialogs open over what is there.</summary>
    public static FadeManager.LoadingType CheckFadeMode_Dialog(Type screen) => FadeManager.LoadingType.None;
}
