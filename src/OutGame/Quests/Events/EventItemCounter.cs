using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>How many of an event's item the player has.</summary>
public sealed class EventItemCounter : Component
{
    private Image icon = null!;
    private Label itemName = null!;
    private Label count = null!;

    /// <param name="held">None for an event that is about something else.</param>
    public void SetData(_SD_EventMaster? held)
    {
        var item = held == null ? null : MasterDataStore.Instance.GetItemData(held.event_item_id);
        Object.IsOn = item != null;
        if (item == null)
            return;
        icon.ShowSprite(DefineTexture.CA_ITEM_ICON, DefineTexture.GetItemIcon_SpriteName(item.image_id)).Forget(this);
        itemName.Text = item.name;
        count.Text = $"{PlayerDataStore.DataStore.Items.Count(item.ID, 0):N0}";
    }
}
