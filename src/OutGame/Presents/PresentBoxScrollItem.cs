/*
 * Shows one present as a row with title, picture, count and time limit. A single item gets its own
 * icon; several, or none, get the common picture, and the count and the tap on the picture follow
 * the same split.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A present that waits. Its picture tells more about what is in it.</summary>
public sealed class PresentBoxScrollItem : Row<PlayerPresent>
{
    private const int MostShown = 999_999;

    private Icon_Reward iconReward = null!;
    private SceneObject itemsIcon = null!;
    private Label textTitle = null!;
    private Label textPresentNum = null!;
    private SceneObject _period = null!;
    private Label textLimitDate = null!;

    public void OnClick_ItemIcon()
    {
        // Only a single item has a detail to open; otherwise the picture acts like a tap on the
        // row.
        if (Record.items is [var only])
            ItemDetail.Open((DefineEtc.ITEM_CATEGORY)only.category_id, only.master_id);
        else
            OnChosen();
    }

    protected override void Show(PlayerPresent present)
    {
        textTitle.Text = present.Title;
        var only = present.items is [var item] ? item : null;
        itemsIcon.IsOn = only == null;
        iconReward.Object.IsOn = only != null;
        if (only != null)
            iconReward.SetData(new(only.master_id, (DefineEtc.ITEM_CATEGORY)only.category_id, Count: 0));
        // A single item shows its own count, while a present with several items, or none, counts
        // as 1.
        textPresentNum.Text = DefineTexts.CappedCount(only?.count ?? 1, MostShown, "<size=30>x</size>");
        _period.IsOn = present.End != null;
        textLimitDate.Text = present.End is { } end ? DefineDateTime.GetLimitString(end) : "";
    }
}
