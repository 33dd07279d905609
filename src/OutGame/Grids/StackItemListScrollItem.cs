/*
 * Spreads a slice of records over a fixed set of icons, and lets the list set their tap handlers
 * before the slice is shown.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A row of several icons.</summary>
public class StackItemListScrollItem : Row<ArraySegment<ItemIcon.ItemIconData>>
{
    private ItemIcon[] myIcons = [];

    public int ItemIconCount => myIcons.Length;

    public IReadOnlyList<ItemIcon> Icons => myIcons;

    /// <summary>Takes effect with the next records.</summary>
    public void SetTaps(Action<ItemIcon>? tap, Action<ItemIcon>? longTap)
    {
        foreach (var icon in myIcons)
            (icon.onClick_callback, icon.onLongTap_callback) = (tap, longTap);
    }

    protected override void Show(ArraySegment<ItemIcon.ItemIconData> records)
    {
        foreach (var (place, icon) in myIcons.Index())
        {
            // With 5 icons and 3 records, places 3 and 4 are switched off but keep their old data.
            icon.Object.IsOn = place < records.Count;
            if (place < records.Count)
                icon.SetData(records[place], keepDisplaying: false);
        }
    }
}
