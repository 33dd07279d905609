using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;
using Destination = Orvel.OutGame.AdvStoryMainGame.DestinationAfterAdventure;

namespace Orvel.OutGame;

/// <summary>What battles have brought. The player is told by whichever screen he comes to, however the last one ended.</summary>
public sealed partial class OutGameBoot
{
    /// <summary>A chapter shines so long.</summary>
    private const float CelebrationSeconds = 2.5f;

    /// <summary>From which the player has come; none when he has been told everything.</summary>
    private static TransitionParam? _battle;

    /// <summary>The first screen has to be seen before the player goes on.</summary>
    private static bool HasNews => _battle is { IsFirstClear: true } or { IsRefused: true } or { Above: MISSION_GOTO.FORMATION } || Conversion_ForItems.Count > 0;

    /// <summary>
    /// Introduces new friends, shows a chapter that has opened, and then goes where a hint has pointed. Every screen to which a battle leads
    /// calls it as soon as it is seen.
    /// </summary>
    public static async Task TellOfBattle()
    {
        if (_battle is not { } battle)
            return;
        _battle = null;
        using var telling = MenuController.Instance.Tell();
        var received = Conversion_ForItems;
        Conversion_ForItems = [];
        await ReceivedCharacters.Announce(received);
        var isChapterNew = battle.IsFirstClear && await ShowNextChapter(battle.QuestID);
        UntoldVictories.Strike();
        if (isChapterNew)
            await Celebrate(isWayFree: battle is { IsRefused: false, Above: MISSION_GOTO.NONE });
        if (battle.IsRefused)
            QuestList_Base.ExplainRefusal(battle.QuestID);
        if (battle.Above != MISSION_GOTO.NONE)
            await FollowHint(battle);
    }

    private static void TakeNews(TransitionParam param)
    {
        _battle = param.QuestID == 0 ? null : param;
        Conversion_ForItems = [.. param.Conversion_ForItem.Where(static x => x.IsAnnounced).DistinctItem().OrderBy(static x => x.original_category)];
    }

    /// <summary>True when the player is with the chapters now, where one has opened.</summary>
    private static async Task<bool> ShowNextChapter(int quest)
    {
        if (MasterDataStore.Instance.GetQuestData(quest) is { last_quest_flag: not 0 })
        {
            Input.LetSeeOnce();
            await Manager_MenuAndDialog.Instance.Tell("つづく", "お話は まだまだ つづきます。\nつぎの章を お楽しみに！", "とじる");
        }
        else if (SessionData.Instance.quest_Models.Values.FirstOrDefault(bank => bank.Area.IsStoryQuest && bank.Area.master.next_chapter_quest_id == quest) is { Area: var next })
        {
            OutGame_QuestArea.NewChapter = next.ID;
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_QuestArea>(areas => areas.SetData(next.CategoryId));
            await Delay.Until(static () => MenuController.Instance.IsQuiet, MenuController.Instance.EndToken);
            return true;
        }
        return false;
    }

    /// <summary>Ends when the player has seen the chapter that has opened. The footer lies where he has tapped on until now.</summary>
    /// <param name="isWayFree">Nothing else follows: he may go on as soon as he can have seen it.</param>
    private static async Task Celebrate(bool isWayFree)
    {
        using var guard = isWayFree ? null : new TouchGuardScope(buttonFlag: true);
        Input.LetSeeOnce();
        var (screens, end) = (MenuController.Instance, Clock.Time + CelebrationSeconds);
        await Delay.Until(() => Clock.Time >= end || screens.TopScreen is not OutGame_QuestArea, screens.EndToken);
    }

    /// <summary>The hint to change the party means the one for the lost quest, which waits with it.</summary>
    private static async Task FollowHint(TransitionParam battle)
    {
        var screens = MenuController.Instance;
        if (battle.Above != MISSION_GOTO.FORMATION)
        {
            MissionTransitions.ToTransitionAlongMission(battle.Above);
            return;
        }
        await Delay.Until(() => screens.IsQuiet, screens.EndToken);
        if (screens.TopScreen is QuestList_Base list)
            list.ChooseAgain();
        else if (ToInGame.Of(battle.QuestID) is { } quest)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_Briefing>(briefing => briefing.SetData(quest));
    }

    /// <summary>The story that the player has missed, and then the screens as after the battle.</summary>
    private static IEnumerator TellStory(TransitionParam victory)
    {
        ToAdventure.SetToOutGame(new ToOutGame { transitionParam = victory }, victory.UntoldStory);
        AdvStoryMainGame.WhenTold = UntoldVictories.StrikeStory;
        return ToAdventure.GoToAdventure(Destination.ToOutGame);
    }
}
