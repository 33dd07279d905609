using static Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Marks the pieces that the player has chosen, and those that somebody wears.</summary>
public class ItemListScrollView_MultiSelection : ItemListScrollView
{
    private IReadOnlySet<long> _assigned = new HashSet<long>();
    private IReadOnlyDictionary<long, ItemIcon.ItemIconData> _selected = new Dictionary<long, ItemIcon.ItemIconData>();

    /// <param name="selected">Kept, and read whenever marks are shown.</param>
    public void Init(IReadOnlySet<long> assigned, IReadOnlyDictionary<long, ItemIcon.ItemIconData> selected, Action<ItemIcon>? tap, Action<ItemIcon>? longTap)
    {
        (_assigned, _selected) = (assigned, selected);
        Init(tap, longTap);
    }

    /// <summary>Shows the marks anew after the selection has changed.</summary>
    public void MoveSelectedEffect()
    {
        foreach (var icon in VisibleIcons)
            Mark(icon);
    }

    protected override void Show(StackItemListScrollItem row, ArraySegment<ItemIcon.ItemIconData> records)
    {
        base.Show(row, records);
        foreach (var icon in row.Icons)
            Mark(icon);
    }

    private void Mark(ItemIcon icon)
    {
        if (icon.DATA is not { } record)
            return;
        icon.SetSelectingFrame(_selected.ContainsKey(record.userItemID));
        icon.SetEquipStatus(_assigned.Contains(record.userItemID) ? EquipStatus.Using : EquipStatus.None);
    }
}
