using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>What the battle has left to the player, several pieces in a row.</summary>
public sealed class GameResult_DropViewManager : Component
{
    private readonly ResultDropItemSellObject _rowTemplate = null!;
    private readonly Label _campaign = null!;

    /// <param name="showDetail">Called for a piece that the player holds.</param>
    public void SetResult(GameResultManager.CResultData data, int questArea, Action<GameResultManager.CResultData.DropItemData> showDetail)
    {
        foreach (var drops in data.Items.Where(static x => !x.IsFirstReward).Chunk(_rowTemplate.ItemOneCellCount))
            _rowTemplate.AddCopy().SetData(drops, showDetail);
        ShowCampaign(MasterDataStore.Instance.GetCampaignRate(questArea, campaign_effect_type_DEF.QUEST_DROP_ITEM, new Moment(ServerClock.Instance.GetNowUnixSeconds())));
    }

    private void ShowCampaign(int rate)
    {
        _campaign.Object.Parent!.IsOn = rate > 1;
        _campaign.Text = $"ドロップ {rate}倍";
    }
}
