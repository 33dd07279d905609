using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Shows what the server has just given the player.</summary>
public static class ReceivedItems
{
    /// <summary>Orbs ring, whatever they come with.</summary>
    public static void Ring(IEnumerable<int> masterIds)
    {
        if (masterIds.Contains(DefineMasterID.ITEM_ORB_FREE))
            AudioManager.InstanceOrNone?.Play("se_out_orb_get");
    }

    /// <summary>Where nothing comes along the headline alone is told: it has worked all the same.</summary>
    public static Task Show(IReadOnlyCollection<Item>? items, string headline, string title) => items is { Count: > 0 }
        ? Manager_MenuAndDialog.Instance.ShowDialog<Dialog_CommonReceiveReward>(dialog =>
            dialog.SetData([.. items.Select(static x => ItemIcon.ItemIconData.OfReward(x.category_id, x.master_id, x.count))], headline, title))
        : Manager_MenuAndDialog.Instance.Tell(title, headline, "OK");
}
