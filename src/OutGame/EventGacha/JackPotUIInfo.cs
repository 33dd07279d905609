/*
 * Shows a main prize with its name and amount, for the event's screen and for the question before
 * a reset.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The main prize of a box.</summary>
public sealed class JackPotUIInfo : Component
{
    private BoxGachaItemIcon boxGachaItemIcon = null!;
    private Label name = null!;
    private Label count = null!;

    public void Show(_SD_EventBoxGachaLotteryMaster prize)
    {
        // The amount goes to its own label, as "x1,000", so the icon gets zero.
        var item = new Icon_Reward.Data(prize.master_id, (DefineEtc.ITEM_CATEGORY)prize.category_id, Count: 0);
        boxGachaItemIcon.Show(item, isSpecial: true);
        (name.Text, count.Text) = (item.Name, $"x{prize.count:#,0}");
    }
}
