using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>What the battle has left to the player, several pieces in a row.</summary>
public sealed class GameResult_DropViewManager : Component
{
    private readonly ResultDropItemSellObject _rowTemplate = null!;
    private readonly Label _campaign = null!;

    /// <param name="showDetail">Called for a piece that the player holds.</param>
    public void SetResult(OrvelBattleMain battle, GameResultManager.CResultData data, Action<GameResultManager.CResultData.DropItemData> showDetail)
    {
        foreach (var drops in data.Items.Where(static x => !x.IsFirstReward).Chunk(_rowTemplate.ItemOneCellCount))
            _rowTemplate.AddCopy().SetData(drops, showDetail);
        ShowCampaign(battle.Settings.enableCampaign && SessionData.Instance.quest_Campaigns.TryGetValue(battle.modelData.QuestData!.quest_area_id, out var campaign) ? campaign.drop : null);
    }

    private void ShowCampaign(int? rate)
    {
        _campaign.Object.Parent!.IsOn = rate != null;
        _campaign.Text = $"ドロップ {rate}倍";
    }
}
