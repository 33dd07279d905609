/*
 * Shows one line of a box's contents, counting differently for the player's own box than for
 * another.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A prize, and how many times it lies in the box.</summary>
public sealed class EventBoxContentsItem : Component
{
    private BoxGachaItemIcon boxGachaItemIcon = null!;
    private Label itemName = null!, _lead = null!, boxItemCount = null!;
    private SceneObject collrectAllItemIcon = null!;

    public void Show(BoxContent content)
    {
        var item = new Icon_Reward.Data(content.Prize.master_id, (DefineEtc.ITEM_CATEGORY)content.Prize.category_id, content.Prize.count);
        boxGachaItemIcon.Show(item, content.Prize.prize_rarity == event_box_gacha_prize_rarity_DEF.SPECIAL);
        (itemName.Text, _lead.Text) = (item.Name, content.IsOwnBox ? "残り" : "合計");
        // In his own box 3 left of 10 reads "3/10"; another box shows the bare count.
        boxItemCount.Text = content.IsOwnBox ? $"{content.Count}/{content.Prize.set_counts}" : $"{content.Count}";
        // Lit once none is left.
        collrectAllItemIcon.IsOn = content.Count == 0;
    }
}
