/*
 * Shows the ticket count for an event's prize box and opens the box's menu. SetData looks the box
 * up by the event's ID and hides the counter if there is no event or no box. OnOpen looks it up
 * again through _held, so SetData must have been given an event before.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The prize box of an event, and how many tickets for it the player has.</summary>
public sealed class EventBoxCounter : Component
{
    private Image banner = null!;
    private Image icon = null!;
    private Label caption = null!;
    private Label count = null!;

    private _SD_EventMaster? _held;

    public void OnOpen()
    {
        if (this.Above<Menubase>() is { CanNotAction: false } && MasterDataStore.Instance.GetEventBoxGachaByEventId(_held!.ID) is { } box)
            Manager_MenuAndDialog.Instance.CreateMenu<EventGachaTopMenuPresenter>(menu => menu.SetData(_held, box));
    }

    /// <param name="held">None for an event without a box.</param>
    public void SetData(_SD_EventMaster? held)
    {
        _held = held;
        var box = held == null ? null : MasterDataStore.Instance.GetEventBoxGachaByEventId(held.ID);
        Object.IsOn = box != null;
        if (box == null)
            return;
        banner.ShowPicture(DefinePaths.QUEST_EVENT_BANNER_PATH(held!.guide_display_banner)).Forget(this);
        var ticket = MasterDataStore.Instance.GetItemData(box.cost_item_id);
        // A ticket that the masters don't know falls back to image 0 and, below, to the general
        // caption, as null equals no item type.
        icon.ShowSprite(DefineTexture.CA_ITEM_ICON, DefineTexture.GetItemIcon_SpriteName(ticket?.image_id ?? 0)).Forget(this);
        caption.Text = ticket?.item_type == itemmaster_item_type_DEF.EVENT_BOX_TICKET ? "チケット合計" : "合計所持数";
        count.Text = $"{PlayerDataStore.DataStore.Items.Count(box.cost_item_id, 0):N0}";
    }
}
