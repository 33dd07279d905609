/*
 * Turns one reward from a message into an icon, a name and a count. The name is read from the
 * icon's data, so both come from the same id and category.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>One of the things that a first clear brings.</summary>
public sealed class FirstClearReward : Component
{
    private readonly Icon_Reward _icon = null!;
    private readonly Label _name = null!, _count = null!;

    public void SetData(Item reward)
    {
        var shown = new Icon_Reward.Data(reward.master_id, (ITEM_CATEGORY)reward.category_id, reward.count);
        _icon.SetData(shown);
        _name.Text = shown.Name;
        _count.Text = DefineTexts.Gat_ResultDropNumText(reward.count);
    }
}
