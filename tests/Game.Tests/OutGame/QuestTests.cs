/*
 * Checks when a quest may be started and when an area is listed, open or ended. Both depend on the
 * server clock, which the constructor fixes at Now, on masters put in by each test, and on the
 * quest states sent through Receive. Times in the masters are given relative to Now, so that one
 * second decides.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.Game.Tests.OutGame;

public class QuestTests : GameTest
{
    private const int Area = 1, Quest = 10;
    private const long Now = 1_700_000_000;

    public QuestTests() => ServerClock.Instance.SetTime(Now, ServerClockKind.NORMAL);

    /// <summary>A campaign halves the 15 stamina, rounded up. Before the stamina everything else counts.</summary>
    [Theory]
    [InlineData(QuestRefusal.None, 8)]
    [InlineData(QuestRefusal.StaminaShort, 7)]
    [InlineData(QuestRefusal.None, 8, 2)]
    [InlineData(QuestRefusal.NoPlaysLeft, 7, 3)]
    [InlineData(QuestRefusal.Closed, 7, 3, -1)]
    [InlineData(QuestRefusal.Closed, 8, 0, 1, 99)]
    public void Names_the_first_thing_that_is_in_the_way(QuestRefusal refusal, int stamina, int? played = null, int endsIn = 1, int requiredQuest = 0)
    {
        // The campaign makes 15 into 8, so 8 stamina suffice and 7 do not. Closed comes before
        // NoPlaysLeft, and that before StaminaShort: the fifth row fails all three and reports
        // Closed. Quest 99 has not been cleared, which also counts as closed.
        MasterDataStore.Instance.Put(
            new _SD_QuestAreaMaster { ID = Area, quest_category_id = QuestCategory_DEF.STORY, limit_category = PlayLimit.Unlimited },
            new _SD_QuestMaster
            {
                ID = Quest, quest_area_id = Area, cost_type = QuestCostType.Stamina, required_cost = 15, required_quest_id = requiredQuest,
                quest_number_limit_category = PlayLimit.Daily, quest_number_limit = 3, start_at = 1, end_at = (int)Now + endsIn,
            },
            new _SD_CampaignMaster { ID = 5, quest_area_master_id = Area, end_at = int.MaxValue },
            new _SD_CampaignEffectMaster { ID = 6, campaign_master_id = 5, effect_type = campaign_effect_type_DEF.QUEST_PLAY_COST, effect_value = 2 });
        // Null means a quest never played, without any record; it still has its three plays.
        Receive(played is { } count ? [Status(Quest, count, isCleared: false)] : []);

        var area = new QuestAreaModel(MasterDataStore.Instance.GetQuestAreaData(Area)!);
        var quest = new QuestData(new QuestModel(MasterDataStore.Instance.GetQuestData(Quest)!), stamina);

        Assert.Equal(refusal, QuestList_Base.CheckStart(area, quest));
    }

    [Fact]
    public void A_chapter_is_listed_when_the_one_before_has_been_told_and_an_event_until_its_rewards_have_gone()
    {
        // Event 1 is over but its rewards can still be fetched, event 2 has closed for good, and
        // event 3 has not begun.
        MasterDataStore.Instance.Put(
            new _SD_EventMaster { ID = 1, start_date = 1, end_date = (int)Now - 1, close_date = (int)Now + 1 },
            new _SD_EventMaster { ID = 2, start_date = 1, end_date = (int)Now - 2, close_date = (int)Now - 1 },
            new _SD_EventMaster { ID = 3, start_date = (int)Now + 1, end_date = (int)Now + 2, close_date = (int)Now + 3 });
        Receive([Status(Quest, 1, isCleared: true)]);

        (bool, bool, bool) Look(int category, int eventId = 0, int after = 0)
        {
            // Built anew for each question; the area is not among the masters.
            var area = new QuestAreaModel(new _SD_QuestAreaMaster { ID = Area, quest_category_id = category, event_id = eventId, next_chapter_quest_id = after });
            return (area.IsListed, area.IsOpen, area.IsEnded);
        }

        Assert.Equal((true, true, false), Look(QuestCategory_DEF.STORY, after: Quest));
        // Quest 11 has no record, so the chapter after it stays out of the list.
        Assert.False(Look(QuestCategory_DEF.STORY, after: Quest + 1).Item1);
        // Ended but not closed keeps an event listed, though no longer open.
        Assert.Equal((true, false, true), Look(QuestCategory_DEF.EVENT, eventId: 1));
        Assert.Equal((false, false, true), Look(QuestCategory_DEF.EVENT, eventId: 2));
        // What has not begun is not ended either: all three are false.
        Assert.Equal((false, false, false), Look(QuestCategory_DEF.EVENT, eventId: 3));
    }

    private static PlayerQuestStatus Status(int quest, int plays, bool isCleared) => new(1, 1, quest, isCleared, plays, 0, plays, 0, 0, 0, 0, 0, 0, 0);

    private static void Receive(ValueList<PlayerQuestStatus> quests) => Run(PlayerDataStore.DataStore.UpdatePlayerData(
        new GetPlayerRequest(quest_status: true),
        new GetPlayerResult(
            quest_statuses: quests, quest_area_statuses: [], quest_mission_statuses: [],
            player_trial_quest_statuses: [], player_trial_statuses: [], player_trial_walk_reward_statuses: [])));
}
