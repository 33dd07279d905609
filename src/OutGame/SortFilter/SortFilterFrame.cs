using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What all dialogs have in which a list is sorted and filtered: a page for each, how much would be left, the buttons.</summary>
public sealed class SortFilterFrame : Component
{
    private Toggle _keyTab = null!;
    private Toggle _filterTab = null!;
    private ChipGroup _keys = null!;
    private SceneObject _filterPage = null!;
    private SceneObject _keyPage = null!;
    private Label _count = null!;

    public ExtendsButton Reset { get; private set; } = null!;

    public ExtendsButton Cancel { get; private set; } = null!;

    public ExtendsButton Decide { get; private set; } = null!;

    public ChipGroup Keys => _keys;

    /// <summary>Top down.</summary>
    public ChipGroup[] Filters => [.. _filterPage.AllBelow<ChipGroup>(withInactive: true)];

    public bool CanChangePage { set => _keyTab.IsInteractable = _filterTab.IsInteractable = value; }

    public void ShowPage(bool isSort)
    {
        _keyTab.ChooseSilently(isSort);
        _filterTab.ChooseSilently(!isSort);
        OnTab();
    }

    public void OnTab()
    {
        _keyPage.IsOn = _keyTab.IsChosen;
        _filterPage.IsOn = _filterTab.IsChosen;
    }

    public void ShowCounts(int shown, int whole) => _count.Text = $"{shown:#,0}<size=46><color=#7A6F9C>/{whole:#,0}</color></size>";
}
