/*
 * Shows one reward as icon, name and amount, with the amount capped at MostShown.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A reward with its name, and how many there are of it.</summary>
public sealed class DailyRewardDetailScrollItemPresenter : Row<Icon_Reward.Data>
{
    private const int MostShown = 999_999;

    private readonly Icon_Reward itemIconReward = null!;
    private readonly Label textItemName = null!, textItemNum = null!;

    protected override void Show(Icon_Reward.Data reward)
    {
        itemIconReward.SetData(reward);
        textItemName.Text = reward.Name;
        textItemNum.Text = $"{Math.Min(reward.Count, MostShown):N0}";
        // An amount of 1234567 is capped at 999999 and takes the overflow colour; exactly 999999
        // leaves the colour alone.
        if (reward.Count > MostShown)
            textItemNum.Color = DefineFontColor.ORVEL_OVERFLOW.Color;
    }
}
