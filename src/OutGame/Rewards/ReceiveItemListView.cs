using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The list of everything that the player has received at once.</summary>
public class ReceiveItemListView : Component, IStaticScrollViewController
{
    private ReceiveItemListItemView cellPrefab = null!;
    private ExtendsScrollView? scrollView;
    private IReadOnlyList<ItemIcon.ItemIconData> _reward_datas = [];

    public int StaticScrollViewCellCount => _reward_datas.Count;

    public List<StaticScrollViewCell> GetCells => scrollView!.Cells;

    /// <summary>To be called before the list comes to be seen.</summary>
    public void SetData(IReadOnlyList<ItemIcon.ItemIconData> rows) => _reward_datas = rows;

    public ScrollViewItemBase InitCell() => cellPrefab.Copy();

    public void UpdateCell(int index, ScrollViewItemBase cell) => ((ReceiveItemListItemView)cell).SetData(_reward_datas[index]);

    protected override void OnFirstFrame()
    {
        scrollView ??= this.Get<ExtendsScrollView>()!;
        scrollView.Setup(this, cellPrefab.Object.Rectangle!.Size.Y);
    }
}
