namespace Orvel.Game;

public class StackItemListScrollItem : ItemListScrollItemBase, IInvokeCancel_Scrollment
{
    private ItemIcon[] myIcons = [];

    public override int ItemIconCount => myIcons.Length;

    public IReadOnlyList<ItemIcon> Icons => myIcons;

    public void SetData(Action<ItemIcon>? tap, Action<ItemIcon>? longTap, ArraySegment<ItemIcon.ItemIconData> records)
    {
        mydatas = records;
        for (var i = 0; i < myIcons.Length; i++)
        {
            var icon = myIcons[i];
            icon.Object.IsOn = i < records.Count;
            if (i >= records.Count)
                continue;
            (icon.onClick_callback, icon.onLongTap_callback) = (tap, longTap);
            icon.SetData(records[i], keepDisplaying: false);
        }
    }

    public void CancelInvoke_Scrolled()
    {
        foreach (var icon in myIcons)
            icon.CancelInvoke_Scrolled();
    }
}
