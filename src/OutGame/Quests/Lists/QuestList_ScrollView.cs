using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The quests of a list, one below the other.</summary>
public sealed class QuestList_ScrollView : Component, IIStaticScrollViewInvokeCancelController
{
    private QuestList_ScrollItem cellPrefab = null!;
    private ExtendsScrollView scrollView = null!;

    private QuestData[] _quests = [];
    private Action<QuestList_ScrollItem> _tap = static _ => { };
    private Action<QuestList_ScrollItem> _longTap = static _ => { };
    private Action<QuestList_ScrollItem> _detail = static _ => { };

    public int StaticScrollViewCellCount => _quests.Length;

    public bool NeedCancelAction => true;

    private IEnumerable<QuestList_ScrollItem> Rows => scrollView.Cells.Select(static cell => (QuestList_ScrollItem)cell.cell);

    /// <summary>Shows these quests from the first one on; over when they are to be seen.</summary>
    public Routine SetData(QuestData[] quests, Action<QuestList_ScrollItem> tap, Action<QuestList_ScrollItem> longTap, Action<QuestList_ScrollItem> detail)
    {
        (_quests, _tap, _longTap, _detail) = (quests, tap, longTap, detail);
        return scrollView.Setup(this, cellPrefab.Object.Rectangle!.Size.Y);
    }

    /// <summary>Shows the same quests as they are now.</summary>
    public void Refresh() => scrollView.Refresh();

    public void UpDateStamina(int stamina)
    {
        foreach (var quest in _quests)
            quest.UpdateNowStamina(stamina);
        foreach (var row in Rows)
            row.UpDateCost();
    }

    public ScrollViewItemBase InitCell() => cellPrefab.Copy();

    public void UpdateCell(int index, ScrollViewItemBase cell)
    {
        var row = (QuestList_ScrollItem)cell;
        row.SetData(_quests[index]);
        row.SetActions(_tap, _longTap, _detail);
    }

    public IEnumerator<IInvokeCancel_Scrollment> GetEnumerator() => scrollView.GetCancelInvokeInstances();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
