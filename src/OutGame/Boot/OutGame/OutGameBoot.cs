using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Builds the first screens whenever the player comes from the title, a battle or a story.</summary>
public sealed partial class OutGameBoot : Component
{
    /// <summary>What the scene before has handed over; none lets this one choose its first screen itself.</summary>
    public static TransitionParam? TRANSITION_PARAM { get; set; }

    /// <summary>What became of the items that the last battle has brought; whoever has shown them empties the list.</summary>
    public static IReadOnlyList<Conversion_ForItem> Conversion_ForItems { get; set; } = [];

    /// <summary>The player has come from the title, and home has not yet told what is new.</summary>
    public static bool FromTitle { get; set; }

    protected override void OnFirstFrame() => Start(Boot());

    /// <summary>Chooses the first screen and opens it, with those that lie beneath it. The login bonus calls it again at its end.</summary>
    public static IEnumerator ReBoot()
    {
        if (TRANSITION_PARAM == null)
        {
            if (!PrepareSession())
            {
                MenuController.Instance.DialogErrorReturnTitle();
                yield break;
            }
            FromTitle = true;
            MenuController.Instance.RemoveAfterIndex(-1); // the login bonus
            var choice = ChooseFirstScreen();
            yield return choice;
            TRANSITION_PARAM = choice.Result;
            if (TRANSITION_PARAM.UntoldStory > 0)
            {
                yield return TellStory(TRANSITION_PARAM);
                yield break;
            }
        }
        TakeNews(TRANSITION_PARAM);
        yield return OpenScreens(TRANSITION_PARAM);
        TRANSITION_PARAM = null;
        if (!HasNews)
            yield return TellOfBattle(); // a hint leads on behind the same curtain
    }

    private static IEnumerator Boot()
    {
        var screens = MenuController.Instance;
        screens.Init_BackScreen();
        yield return Wait.Until(() => screens.IsEndInit);

        var leading = LeadNewcomer();
        yield return leading;
        if (leading.Result)
            yield break;
        screens.Init_HeaderFooter();
        yield return Wait.Until(() => screens.IsEndInit);
        yield return ReBoot();
        yield return Wait.Until(static () => !FadeManager.Instance.IsActive_Loading);
        if (screens.TopScreen is { ListensAnew: true })
            Input.LetSeeOnce(); // Friends set off again where he has tapped the results away.
        else
            Input.LetSee(); // There lies the footer.
    }

    /// <summary>
    /// Answers whether the tutorial leads somewhere else. One that fails keeps nobody from home; whoever has no account yet begins
    /// again at the title.
    /// </summary>
    private static async Task<bool> LeadNewcomer()
    {
        var isTakenOver = false;
        try { await OutGameTutorialManager.StartManagementIfNeededAsync(() => isTakenOver = true); }
        catch (Exception fault)
        {
            Errors.Report(nameof(OutGameTutorialManager), fault);
            if (!isTakenOver && AccountCredentials.HasAccount())
                return false;
            MenuController.Instance.DialogErrorReturnTitle();
            return true;
        }
        return isTakenOver;
    }

    /// <summary>Makes of the master tables what all screens look things up in. False when that is impossible.</summary>
    public static bool PrepareSession()
    {
        try
        {
            QuestCampaignModel.CreateAllAreaData();
            QuestDataBank.CreateAllQuestModelData();
            HomeOtherData.RestorationProgress();
            MissionCollection.CreateAllMissionModels();
            MissionNoticeController.InitMissionData();
            return true;
        }
        catch (Exception error)
        {
            Errors.Report(nameof(OutGameBoot), error);
            return false;
        }
    }

    /// <summary>
    /// The login bonus, as long as there is one to hand out; the victory after which the game was closed; what the game was opened for;
    /// else home.
    /// </summary>
    private static async Task<TransitionParam> ChooseFirstScreen()
    {
        if (TitleBoot.LoginBonusData.Count > 0)
            return new TransitionParam { ToMenuPath = DefineOutGameUI.LOGIN_BONUS };
        var quest = Tutorial.Instance.IsInTutorial ? null : EventQuestOf(BootManager.DeeplinkURL);
        BootManager.ClearDeepLinkURL();
        if (await UntoldVictories.Recall() is { } victory)
            return victory;
        return quest == null
            ? new TransitionParam { ToMenuPath = DefineOutGameUI.HOME }
            : new TransitionParam { ToMenuPath = DefineOutGameUI.QUEST_EVENT, QuestID = quest.ID };
    }

    /// <summary>The quest that an address like "…?event?ID" names, if it belongs to an event and can be played now.</summary>
    private static _SD_QuestMaster? EventQuestOf(string address)
    {
        if (address.Split('?') is not [_, BootManager.Event, var id, ..] || !int.TryParse(id, out var number))
            return null;
        var masters = MasterDataStore.Instance;
        return masters.GetQuestData(number) is { } quest
            && masters.GetQuestAreaData(quest.quest_area_id) is { quest_category_id: QuestCategory_DEF.EVENT } area
            && masters.IsQuestAreaOpen(area, ServerClock.Instance.GetNowUnixSeconds()) ? quest : null;
    }
}
