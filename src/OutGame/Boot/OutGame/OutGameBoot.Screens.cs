using System.Collections;
using Orvel.Game;

namespace Orvel.OutGame;

public sealed partial class OutGameBoot
{
    private static IEnumerator OpenScreens(TransitionParam param) => param.ToMenuPath switch
    {
        DefineOutGameUI.LOGIN_BONUS => CreateMenu<OutGame_LoginBonusUI>(),
        DefineOutGameUI.QUEST or DefineOutGameUI.QUEST_EVENT or DefineOutGameUI.QUEST_TRAINING or DefineOutGameUI.QUEST_DAILY
            when ToInGame.Of(param.QuestID) is { } quest => OpenQuestList(param, quest),
        DefineOutGameUI.TRIAL_ORVEL => OpenAboveHome<OutGame_TrialOrvelPresenter>(),
        DefineOutGameUI.SCENARIO => OpenAbove(CreateMenu<Menu_ScenarioRemember>(page => page.SetToldStory(param)),
            CreateHomeForBoot(), CreateMenuForBoot<OutGame_GameMenuTop>()),
        DefineOutGameUI.MATCH_TOP => OpenAboveHome<OutGame_MatchTop>(),
        DefineOutGameUI.MATCH_TEST_GAME => OpenAboveHome<MenuMatch>(),
        DefineOutGameUI.MATCH_FRIENDROOM => OpenAbove(CreateMenu<OutGame_FriendMatchRoom>(),
            CreateHomeForBoot(), CreateMenuForBoot<OutGame_MatchTop>(), CreateMenuForBoot<OutGame_FriendMatchTop>()),
        DefineOutGameUI.FIGHT_TOGETHER_TOPMENU when ToInGame.Of(param.QuestID) is { } quest => OpenCoop(param, quest),
        _ => CreateMenu<OutGame_Home>(),
    };

    /// <summary>Friends meet again in the room that they had agreed on. The quests lie below it, as when it was opened from there.</summary>
    private static IEnumerator OpenCoop(TransitionParam param, ToInGame quest)
    {
        yield return CreateHomeForBoot();
        yield return CreateMenuForBoot<OutGame_QuestArea>();
        if (param.WaitingRoomID == "")
        {
            yield return CreateMenu<QuestListCoopPresenter>(x =>
            {
                x.SetData(quest);
                x.SetSoloQuest();
            });
            yield break;
        }
        yield return CreateMenuForBoot<QuestListCoopPresenter>(x => x.SetData(quest));
        yield return CreateMenu<WaitingRoomMenuPresenter>(x => x.SetData(quest.selectQuest!.ID, param.WaitingRoomID, param.WaitingHostID));
    }

    /// <param name="others">The screens to which the player can go back, from the lowest.</param>
    private static IEnumerator OpenAbove(IEnumerator screen, params IEnumerator[] others)
    {
        foreach (var other in others)
            yield return other;
        yield return screen;
    }

    /// <summary>The list that a quest stands in, above the areas and home.</summary>
    private static IEnumerator OpenQuestList(TransitionParam param, ToInGame quest)
    {
        if (param.IsClearQuest || param.IsFirstClear)
            HomeOtherData.SetHomeBgPath(param.QuestID);
        yield return CreateHomeForBoot();
        yield return CreateMenuForBoot<OutGame_QuestArea>();
        yield return CreateMenu<QuestList_Base>(list => list.SetData(quest), param.ToMenuPath);
    }

    private static IEnumerator OpenAboveHome<T>(Action<T>? prepare = null) where T : Menubase
    {
        yield return CreateHomeForBoot();
        yield return CreateMenu(prepare);
    }

    private static IEnumerator CreateMenu<T>(Action<T>? prepare = null, string? path = null) where T : Menubase =>
        MenuController.Instance.CreateMenu<T>(menu => Open(menu, prepare), static _ => MenuController.Instance.DialogErrorReturnTitle(), path);

    private static IEnumerator CreateHomeForBoot() =>
        CreateMenuForBoot<OutGame_Home>(static home => MenuController.Instance.SetBG_CasheOnly(home, HomeOtherData.Background));

    /// <summary>Puts a menu beneath those to come. It is set up when the player first goes back to it.</summary>
    /// <param name="CreateAfterAction">Called with the menu as soon as it is there.</param>
    private static IEnumerator CreateMenuForBoot<T>(Action<T>? CreateAfterAction = null) where T : Menubase =>
        MenuController.Instance.CreateMenu_ForBoot(CreateAfterAction, static menu => Open(menu), static _ => MenuController.Instance.DialogErrorReturnTitle());

    private static void Open<T>(T menu, Action<T>? prepare = null) where T : Menubase
    {
        prepare?.Invoke(menu);
        menu.Init();
        menu.Show();
    }
}
