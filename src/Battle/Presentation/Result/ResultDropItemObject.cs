using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>A piece that the battle has left, how many of it, and by how much bonuses have raised the find.</summary>
public sealed class ResultDropItemObject : Component
{
    private readonly ItemIcon _icon = null!;
    private readonly Label _rateUp = null!;

    public void SetData(GameResultManager.CResultData.DropItemData drop, Action<GameResultManager.CResultData.DropItemData> showDetail)
    {
        var (category, id, count) = (drop.Item.category_id, drop.Item.master_id, drop.Item.count);
        var isCounted = (ITEM_CATEGORY)category is ITEM_CATEGORY.ITEM or ITEM_CATEGORY.SOUL;
        _icon.SetData(ItemIcon.ItemIconData.OfReward(category, id, isCounted ? count : 0));
        _icon.onLongTap_callback = _ => showDetail(drop);
        _rateUp.Object.Parent!.IsOn = drop.RateUp > 0 || drop.Tag != "";
        _rateUp.Text = drop.Tag != "" ? drop.Tag : DefineTexts.Gat_Specific_effectiveness_display_Text(drop.RateUp);
    }
}
