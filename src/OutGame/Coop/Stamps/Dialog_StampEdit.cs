/*
 * Edits a draft of the stamp set that lives in the place icons themselves; the player's data is
 * not touched until the decide button sends it. A tap on a place selects it, and the next tap on
 * another place or on an owned stamp fills or swaps it. Each change ends in Choose, which redraws
 * the selection and the marks on owned stamps.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Which stamps the player offers in rooms, and in which order: first a place is chosen, then what comes there.</summary>
[Screen(DefineOutGameUI.DIALOG_STAMP_EDIT)]
public sealed class Dialog_StampEdit : Dialogbase
{
    private readonly List<StampIcon> setStampIcons = [], possessionStamps = [];
    private readonly IconGrid _own = null!;

    private StampIcon? selectedSetStampIcon;

    public override void Init()
    {
        base.Init();
        // Chosen is padded with 0 to a fixed length, and Zip stops at the shorter side, so empty
        // places get a handler too.
        foreach (var (icon, stamp) in setStampIcons.Zip(RoomStamps.Chosen))
        {
            icon.SetData(stamp);
            icon.Clicked += OnSettingStampIconClicked;
        }
        _own.Fill<StampIcon, _SD_ItemMaster>([.. RoomStamps.Own], (icon, stamp) =>
        {
            icon.SetData(stamp.ID);
            icon.Clicked += OnPossessionStampIconClicked;
            possessionStamps.Add(icon);
        });
        Choose(null);
    }

    public override void BackKey() => Hide();

    public void OnDecideButtonClicked()
    {
        // The order of the icons is the order sent, with 0 for an empty place. The dialog closes
        // without waiting for the answer.
        Endpoints.UpdatePlayerApi.SendAsync(new UpdatePlayerRequest(stamp_formation: [.. setStampIcons.Select(static x => (int?)x.Stamp)]), null, ApiRequestHandling.ALL).Forget(this);
        Hide();
    }

    private void OnSettingStampIconClicked(StampIcon icon)
    {
        if (selectedSetStampIcon == null)
        {
            Choose(icon);
            return;
        }
        // Tapping the selected place again swaps it with itself, which just ends the selection.
        SwapIconData(selectedSetStampIcon, icon);
        Choose(null);
    }

    /// <summary>No stamp has two places: one that is in the set already gives up its own.</summary>
    private void OnPossessionStampIconClicked(StampIcon icon)
    {
        if (selectedSetStampIcon == null)
            return;
        // With 10, 20, 30 set and the first place selected, tapping 30 gives 30, 20, 10.
        if (setStampIcons.Find(x => x.Stamp == icon.Stamp) is { } other)
            SwapIconData(selectedSetStampIcon, other);
        else
            selectedSetStampIcon.SetData(icon.Stamp);
        Choose(null);
    }

    private static void SwapIconData(StampIcon a, StampIcon b)
    {
        var stamp = a.Stamp;
        a.SetData(b.Stamp);
        b.SetData(stamp);
    }

    private void Choose(StampIcon? place)
    {
        selectedSetStampIcon = place;
        foreach (var icon in setStampIcons)
            icon.EnableSelectedStatus(icon == place);
        // Reckoned from the places as they are now, so callers change the stamps before they call
        // Choose.
        foreach (var icon in possessionStamps)
            icon.EnableSetStatus(setStampIcons.Exists(x => x.Stamp == icon.Stamp));
    }
}
