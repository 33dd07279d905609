/*
 * Checks what is carried over when the game changes between menus, battle and title. Master rows
 * are put into the shared MasterDataStore first, then a transition is run and its result is read
 * from static state such as OutGameBoot.TRANSITION_PARAM or from the battle's parameter. The way
 * to the title runs as a coroutine over real frames, with scenes made by a recording Scenes.Maker.
 */
using Orvel.Engine;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.Game.Tests;

public class TransitionTests : GameTest
{
    private const int Quest = 11;

    [Theory]
    [InlineData(QuestCategory_DEF.STORY, "Quest/Menu_Quest_Story")]
    [InlineData(QuestCategory_DEF.COOP, "Home/Menu_Home")]
    [InlineData(QuestCategory_DEF.TRIAL, "TrialOrvel/Menu_TrialOrvel")]
    [InlineData(99, "Home/Menu_Home")]
    public void After_a_battle_the_player_is_back_where_the_quest_was_chosen(int category, string screen)
    {
        // Category 99 stands for a missing area: the area is stored with ID 1 while the quest
        // points to 404, and the player must end up at home.
        PutQuest(new _SD_QuestAreaMaster { ID = 1, quest_category_id = category == 99 ? 1 : category }, category == 99 ? 404 : 1);
        new ToOutGame().GoToOutGame_Solo(Quest, isClear: true, isFirstClear: false, []);
        Assert.Equal((screen, Quest, true), (OutGameBoot.TRANSITION_PARAM!.ToMenuPath, OutGameBoot.TRANSITION_PARAM.QuestID, OutGameBoot.TRANSITION_PARAM.IsClearQuest));
    }

    [Theory]
    [InlineData(QuestCategory_DEF.EVENT, DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT, 7)]
    [InlineData(QuestCategory_DEF.EVENT, DefineEtc.QUEST_EVENTTYPE.BOX_GACHA, null)]
    [InlineData(QuestCategory_DEF.STORY, DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT, null)]
    public void Only_events_that_count_points_collect_them(int category, DefineEtc.QUEST_EVENTTYPE type, int? collecting)
    {
        // Both conditions are needed: the same event 7 gives no ID when its type is BOX_GACHA, nor
        // when the area is a STORY one.
        MasterDataStore.Instance.Put(new _SD_EventMaster { ID = 7, event_type = (int)type });
        var area = new QuestAreaModel(new _SD_QuestAreaMaster { ID = 1, quest_category_id = category, event_id = 7 });
        var battle = new ToInGame();
        battle.SelectQuestArea(new QuestAreaData(new QuestDataBank(area, [])));
        Assert.Equal(collecting, battle.parameter.totalPointEventID);
    }

    [Fact]
    public void The_way_back_to_the_title_forgets_the_session_behind_the_loading_view()
    {
        var scenes = new List<string>();
        var fades = TestFades.Make();
        Scenes.Maker = name =>
        {
            // The state of the loading view is noted at the moment a scene is made, which shows
            // that both scenes change behind it.
            scenes.Add($"{name} {fades.IsDisplay_Loading}");
            if (name == DefineScene.CONST_REBOOT)
                new SceneObject(name).Add<ReBootManager>();
        };
        new SceneObject("options").Add<OptionSettingManager>();
        FinishOutsideWork();
        new SceneObject("touches").Add<TouchGuardManager>().Hide();
        (DefineNetwork.GoingToTitle, ApiCrypto.SessionToken) = (true, "token");
        // Set by the callback, this tells whether the loading view was already up when the
        // callback ran.
        var covered = false;

        new SceneObject("caller").Add<Group>().Start(ToTitle.GoToTitleWithFade(() => covered = fades.IsDisplay_Loading));
        // The coroutine moves on with the frames, so they must run before the scenes and the
        // cleared session can be checked.
        for (var i = 0; i < 30; i++)
            FrameLoop.Advance();

        Assert.Equal(["RebootScene True", "TitleScene True"], scenes);
        Assert.Equal((true, false, "", 0), (covered, DefineNetwork.GoingToTitle, ApiCrypto.SessionToken, TouchGuardManager.Instance.CoverCount));
        Assert.False(fades.IsActive_Loading);
    }

    /// <summary>
    /// The quest's area ID is passed apart from the area, so that a quest can point to an area that
    /// is not stored.
    /// </summary>
    private static void PutQuest(_SD_QuestAreaMaster area, int areaId)
    {
        MasterDataStore.Instance.Put(area);
        MasterDataStore.Instance.Put(new _SD_QuestMaster { ID = Quest, quest_area_id = areaId });
    }
}
