using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A quest as an entry of a list, with what the player has to pay for it.</summary>
public sealed class QuestData(QuestModel model, int stamina)
{
    /// <summary>With the stamina that the player has now.</summary>
    public QuestData(_SD_QuestMaster quest) : this(new QuestModel(quest), PlayerDataStore.DataStore.CurrentStamina)
    {
    }

    public QuestModel model { get; } = model;

    /// <summary>The player's stamina, as the list shows it.</summary>
    public int stamina { get; private set; } = stamina;

    public int ID => model.ID;

    public DefineEtc.QUEST_DIFFICULTY Difficulty => model.Difficulty;

    public bool IsHardQuest => Difficulty == DefineEtc.QUEST_DIFFICULTY.HARD;

    /// <summary>What the player has of the item that the quest costs.</summary>
    public PlayerItem? playerItem => PlayerDataStore.DataStore.Items.GetValueOrDefault(model.RequiredCostItemID);

    /// <summary>Stamina or items, as a campaign makes it now.</summary>
    public int cost => MasterDataStore.Instance.GetQuestCost(model.master, ServerClock.Instance.GetNowUnixSeconds());

    public void UpdateNowStamina(int value) => stamina = value;

    public bool TryHaveQuestCost() => cost <= model.RequiredCostType switch
    {
        DefineEtc.QUEST_COST_TYPE.NEED_COST => stamina,
        DefineEtc.QUEST_COST_TYPE.NEED_ITEM => playerItem?.count ?? 0,
        _ => int.MaxValue,
    };
}
