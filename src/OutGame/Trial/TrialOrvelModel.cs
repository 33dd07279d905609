using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>How far the player has come in the trial, and what awaits him. It does not change: after a step there is another one.</summary>
public sealed class TrialOrvelModel
{
    public const int TRIAL_ORVEL_QUEST_AREA_ID = 800000000;

    private readonly PlayerTrialStatus _status =
        PlayerDataStore.DataStore.TrialStatus.GetValueOrDefault(TRIAL_ORVEL_QUEST_AREA_ID) ?? new PlayerTrialStatus(TRIAL_ORVEL_QUEST_AREA_ID, 0, 0, 0);

    private readonly _SD_TrialQuestMaster[] _quests;
    private readonly _SD_TrialWalkRewardMaster[] _rewards;
    private readonly string[] _floorTexts;
    private readonly HashSet<int> _cleared;

    public TrialOrvelModel()
    {
        var area = OutGame_QuestArea.GetQuestAreaData(TRIAL_ORVEL_QUEST_AREA_ID)!;
        Area = area;
        var ids = area.Bank.Quests.Select(static x => x.ID).ToHashSet();
        _quests = [.. Masters.GetAllTrialQuestMaster().Where(quest => ids.Contains(quest.quest_master_id))];
        _rewards = [.. Masters.GetAllTrialWalkReward().Where(static x => x.quest_area_master_id == TRIAL_ORVEL_QUEST_AREA_ID)];
        _cleared = [.. PlayerDataStore.DataStore.TrialQuestStatus.GetValueOrDefault(LoopNumber, []).Select(static x => x.quest_master_id)];
        var texts = Masters.GetAllTrialFloorText().Where(static x => x.quest_area_master_id == TRIAL_ORVEL_QUEST_AREA_ID).ToLookup(static x => x.floor, static x => x.floor_text);
        _floorTexts = [.. Enumerable.Range(0, LastFloor + 1).Select(floor => texts[floor].FirstOrDefault("")!)];
        FloorDatas = [.. _quests.Where(quest => quest.floor <= MaxChallengableFloor).GroupBy(static quest => quest.floor).OrderByDescending(static x => x.Key).Select(MakeFloor)];
        WayPoints = [.. Enumerable.Range(0, LastStep + (_status.clear_quest_walk_count >= LastStep ? 2 : 1)).Select(MakeWayPoint)];
    }

    public QuestAreaData Area { get; }

    /// <summary>0 for the first one.</summary>
    public int LoopNumber => _status.loop_num;

    /// <summary>The open floors, the highest first.</summary>
    public TrialOrvelFloorData[] FloorDatas { get; }

    public int MaxChallengableFloor => Math.Min(LastFloor, _status.floor + 1);

    /// <summary>None when all floors are open.</summary>
    public (int Number, string Description)? NextFloor => MaxChallengableFloor < LastFloor ? (MaxChallengableFloor + 1, _floorTexts[MaxChallengableFloor + 1]) : null;

    /// <summary>The way to the treasures. Once its goal is reached there is a step behind it, where the last treasure comes again.</summary>
    public TrialOrvelWayPointData[] WayPoints { get; }

    /// <summary>Where the player stands.</summary>
    public int Step => Math.Min(_status.clear_quest_walk_count, LastStep);

    /// <summary>The player has gone beyond the way.</summary>
    public bool IsBeyond => _status.clear_quest_walk_count > LastStep;

    /// <summary>The next treasure and how many steps are left to it; none without one.</summary>
    public (TrialOrvelWayPointData Point, int Steps)? NextReward
    {
        get
        {
            if (_status.clear_quest_walk_count >= LastStep)
                return (WayPoints[^1], StepsToRepetition);
            return Array.Find(WayPoints, point => point.Number > Step && point.Reward != null) is { } next ? (next, next.Number - Step) : null;
        }
    }

    /// <summary>A treasure that the player has reached and not opened yet.</summary>
    public static int? WaitingReward => PlayerDataStore.DataStore.TrialWalkRewardStatus.Values.FirstOrDefault(static x => !x.received)?.trial_walk_reward_master_id;

    public float EnemyParamScale => Masters.GetTrialEnemyScaleRate(TRIAL_ORVEL_QUEST_AREA_ID, LoopNumber);

    public _SD_ItemMaster? Ticket => Masters.GetItemDataByType(itemmaster_item_type_DEF.TRIAL_TICKET).FirstOrDefault();

    /// <summary>Every quest of the tower is won in this loop.</summary>
    public bool CanReset => _quests.Length > 0 && Array.TrueForAll(_quests, quest => _cleared.Contains(quest.quest_master_id));

    private static MasterDataStore Masters => MasterDataStore.Instance;

    private int LastFloor => _quests.Length == 0 ? 0 : _quests.Max(static quest => quest.floor);

    private int LastStep => _rewards.Length == 0 ? 0 : _rewards.Max(static reward => reward.required_quest_walk_count);

    private int StepsToRepetition
    {
        get
        {
            var distance = Math.Max(1, Masters.GetAllTrialMaster().FirstOrDefault(static x => x.quest_area_master_id == TRIAL_ORVEL_QUEST_AREA_ID)?.loop_required_quest_walk_count ?? 1);
            return distance - (_status.clear_quest_walk_count - LastStep) % distance;
        }
    }

    /// <summary>All that may lie in a treasure box.</summary>
    public static _SD_TrialWalkRewardLotteryMaster[] ContentsOf(int reward) => [.. GroupsOf(reward).SelectMany(static x => x)];

    /// <summary>What lies there in any case.</summary>
    public static IEnumerable<_SD_TrialWalkRewardLotteryMaster> SureContentsOf(int reward) => GroupsOf(reward).Where(static group => group.Length == 1).SelectMany(static x => x);

    /// <summary>Whether only some of it lies there.</summary>
    public static bool IsLottery(int reward) => GroupsOf(reward).Any(static group => group.Length > 1);

    private static IEnumerable<_SD_TrialWalkRewardLotteryMaster[]> GroupsOf(int reward)
    {
        var contents = Masters.GetAllTrialWalkRewardLottery().ToLookup(static x => x.trial_walk_reward_lottery_group_master_id);
        return Masters.GetAllTrialWalkRewardLotteryGroup().Where(group => group.trial_walk_reward_master_id == reward).Select(group => contents[group.ID].ToArray());
    }

    private TrialOrvelFloorData MakeFloor(IGrouping<int, _SD_TrialQuestMaster> floor) => new(floor.Key, _floorTexts[floor.Key],
    [
        .. floor.Select(quest => new TrialOrvelQuestData(
            QuestList_Base.GetQuestData(Area, Masters.GetQuestData(quest.quest_master_id)!, OutGameUserData.Instance.PlayerStamina),
            quest.quest_difficulty, _cleared.Contains(quest.quest_master_id))),
    ], LoopNumber);

    private TrialOrvelWayPointData MakeWayPoint(int number)
    {
        var reward = Array.Find(_rewards, x => x.required_quest_walk_count == Math.Min(number, LastStep));
        var status = reward == null ? null : PlayerDataStore.DataStore.TrialWalkRewardStatus.GetValueOrDefault(reward.ID);
        var type = number == 0 ? WayPointType.Start : number == LastStep ? WayPointType.Goal : WayPointType.Normal;
        return new TrialOrvelWayPointData(number, type, reward is { reward_category: not 0 } ? reward : null, number <= LastStep && status is { received_count: > 0 });
    }
}
