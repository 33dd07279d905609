/*
 * Shows one piece from the battle's result, and hands it to the callback on a long tap. SetData
 * has to come first, since OnLongTap reads the piece and the callback stored there.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>A piece that the battle has left, how many of it, and by how much bonuses have raised the find.</summary>
public sealed class ResultDropItemObject : Component
{
    private readonly Icon_Reward _icon = null!;
    private readonly Label _count = null!, _rateUp = null!;

    private GameResultManager.CResultData.DropItemData _drop = null!;
    private Action<GameResultManager.CResultData.DropItemData> _showDetail = null!;

    public void SetData(GameResultManager.CResultData.DropItemData drop, Action<GameResultManager.CResultData.DropItemData> showDetail)
    {
        (_drop, _showDetail) = (drop, showDetail);
        var (item, category) = (drop.Item, (ITEM_CATEGORY)drop.Item.category_id);
        _icon.SetData(new Icon_Reward.Data(item.master_id, category, item.count));
        // Other categories get an empty text, so a character or a piece of equipment shows no
        // number.
        _count.Text = category is ITEM_CATEGORY.ITEM or ITEM_CATEGORY.SOUL ? DefineTexts.Gat_ResultDropNumText(item.count) : "";
        // The label's parent is switched, so it must have one; a RateUp of 0 hides it with the
        // label.
        _rateUp.Object.Parent!.IsOn = drop.RateUp > 0;
        _rateUp.Text = DefineTexts.Gat_Specific_effectiveness_display_Text(drop.RateUp);
    }

    public void OnLongTap() => _showDetail(_drop);
}
