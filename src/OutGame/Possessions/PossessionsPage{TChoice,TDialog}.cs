/*
 * Connects three parts: the subclass supplies Owned, the sort control picks a choice, and the list
 * shows what that choice leaves.
 */
using Orvel.Engine;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>A page with the kind of sorting that suits what it shows.</summary>
public abstract class PossessionsPage<TChoice, TDialog> : PossessionsPage
    where TChoice : Sort_And_FilterDataBase<TChoice, ItemIconData>, ISortChoice, new()
    where TDialog : Dialog_SortFilterBase<TChoice, ItemIconData>
{
    protected abstract ItemIconData[] Owned { get; }

    public override void Setup()
    {
        // Owned may build a new array at each read, so it is read once and each choice sorts that
        // same full set.
        var (owned, list) = (Owned, this.Below<ItemListScrollView>(withInactive: true)!);
        list.Init(ShowDetail, ShowDetail);
        this.Below<SortFilterControl<TChoice, ItemIconData, TDialog>>(withInactive: true)!
            .Init(null, owned, choice => list.SetData(choice.SortFilter(owned)).Forget(this));
    }
}
