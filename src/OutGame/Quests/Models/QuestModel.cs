using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A quest with the enemy that its list warns of. What the player has reached in it is asked anew each time.</summary>
public sealed class QuestModel
{
    public QuestModel(_SD_QuestMaster master)
    {
        this.master = master;
        HintEnemy = master.strategy_tips_id == 0 ? null : MasterDataStore.Instance.GetEnemyData(master.strategy_tips_id);
        if (HintEnemy == null)
            return;
        DefineEtc.TryGetSelfWeakAttribute((DefineEtc.CATEGORY_ATTRIBUTE)HintEnemy.attribute, out var weak);
        enemyWeakness = new((int)weak, HintEnemy.weak_weapon.ElementAtOrDefault(0), HintEnemy.weak_weapon.ElementAtOrDefault(1));
    }

    public _SD_QuestMaster master { get; }

    public int ID => master.ID;

    public string QuestName => master.name;

    public DefineEtc.QUEST_DIFFICULTY Difficulty => (DefineEtc.QUEST_DIFFICULTY)master.quest_difficulty;

    public DefineEtc.QUEST_COST_TYPE RequiredCostType => (DefineEtc.QUEST_COST_TYPE)master.cost_type;

    public int RequiredCostItemID => master.cost_item_id;

    public _SD_EnemyMaster? HintEnemy { get; }

    /// <summary>0 where there is no such enemy.</summary>
    public int HintEnemyGraphicID => HintEnemy?.gra_id ?? 0;

    /// <summary>What that enemy is weak against.</summary>
    public EnemyWeakness enemyWeakness { get; }

    public int WeekAttribute => enemyWeakness.WeekAttribute;

    public int WeekWeapon1 => enemyWeakness.WeekWeapon1;

    public int WeekWeapon2 => enemyWeakness.WeekWeapon2;

    public PlayerQuestStatus? Status => PlayerDataStore.DataStore.QuestStatus.GetValueOrDefault(ID);

    public bool IsCleared => PlayerQuests.IsCleared(ID);

    /// <summary>On offer now, with the quest before it cleared.</summary>
    public bool IsListed =>
        MasterDataStore.Instance.IsQuestOpen(master, ServerClock.Instance.GetNowUnixSeconds()) && PlayerQuests.IsClearedOrNone(master.required_quest_id);

    public int PlaysLeft => MasterTables.GetPlaysLeft(master.quest_number_limit_category, master.quest_number_limit, Status?.play_count ?? 0);

    /// <summary>By its own limit or its area's, whichever is reached first; none for a quest that can be played as often as one likes.</summary>
    public int? LimitedPlaysLeft
    {
        get
        {
            var own = master.quest_number_limit_category == PlayLimit.Unlimited ? null : (int?)PlaysLeft;
            var area = MasterDataStore.Instance.GetQuestAreaData(master.quest_area_id);
            return new[] { own, area == null ? null : new QuestAreaModel(area).LimitedPlaysLeft }.Min();
        }
    }

    /// <summary>The missions that the player has achieved.</summary>
    public QuestMissionModel<bool> AchievedMissions =>
        PlayerDataStore.DataStore.QuestMissionStatues.GetValueOrDefault(ID)?.status is [var first, var second, var third] ? new(first, second, third) : new(false);

    /// <summary>Everything that the quest may leave behind, each once.</summary>
    public IEnumerable<(int Category, int ID)> DropItems =>
        MasterDataStore.Instance.GetClearReward(master.clear_reward_table_id)
            .SelectMany(static table => table.item_category_id.Zip(table.item_id))
            .Where(static drop => drop.Second != 0)
            .Distinct();
}
