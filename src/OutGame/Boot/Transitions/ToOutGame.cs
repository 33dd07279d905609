using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The ways out of a battle or a story, back to the screens.</summary>
/// <param name="above">Opens above the first screen.</param>
public sealed class ToOutGame(DefineEtc.MISSION_GOTO above = DefineEtc.MISSION_GOTO.NONE)
{
    public TransitionParam transitionParam { get; set; } = new() { Above = above };

    public void SetToMenuPath(string menuPath) => transitionParam = transitionParam with { ToMenuPath = menuPath };

    public void SetToMenuPath_ADV(string menuPath, bool isStory, int scenarioID) =>
        transitionParam = transitionParam with { ToMenuPath = menuPath, IsStory = isStory, ScenarioID = scenarioID };

    public void GoToOutGame()
    {
        OutGameBoot.TRANSITION_PARAM = transitionParam;
        Scenes.Load(DefineScene.CONST_OUTGANE);
    }

    public void GoToOutGame(string menuPath)
    {
        SetToMenuPath(menuPath);
        GoToOutGame();
    }

    /// <summary>After a battle for one: back to the list that the quest stands in.</summary>
    public void GoToOutGame_Solo(int questId, bool isClear, bool isFirstClear, IReadOnlyList<Conversion_ForItem> conversionItem)
    {
        transitionParam = transitionParam with
        {
            QuestID = questId,
            IsClearQuest = isClear,
            IsFirstClear = isFirstClear,
            Conversion_ForItem = conversionItem,
        };
        GoToOutGame(ListOf(questId));
    }

    /// <summary>After a battle together: friends to their room, others to the list.</summary>
    /// <param name="waitingRoomId">That of friends; empty for others.</param>
    public void GoToOutGame_Coop(int questId, IReadOnlyList<Conversion_ForItem> conversionItem, string waitingRoomId, long waitingHostId)
    {
        transitionParam = transitionParam with { QuestID = questId, Conversion_ForItem = conversionItem, WaitingRoomID = waitingRoomId, WaitingHostID = waitingHostId };
        GoToOutGame(DefineOutGameUI.FIGHT_TOGETHER_TOPMENU);
    }

    /// <summary>Behind the loading view, which the first screen takes away. It opens what was handed over before.</summary>
    public static IEnumerator GoToOutGameWithFade()
    {
        yield return SceneChange.CoverScreen();
        Scenes.LoadInBackground(DefineScene.CONST_OUTGANE);
    }

    /// <summary>Home, where the quest has no list of its own.</summary>
    private static string ListOf(int questId)
    {
        var masters = MasterDataStore.Instance;
        var area = masters.GetQuestData(questId) is { } quest ? masters.GetQuestAreaData(quest.quest_area_id) : null;
        return area is { quest_category_id: not (QuestCategory_DEF.NONE or QuestCategory_DEF.COOP) }
            ? DefineOutGameUI.GetQuestPath(area.quest_category_id)
            : DefineOutGameUI.HOME;
    }
}
