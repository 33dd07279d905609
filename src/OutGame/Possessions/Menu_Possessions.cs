/*
 * Sets up its pages once, then shows one of them at a time. _pages and _tabs run in parallel, so
 * tab i belongs to page i.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player owns, on four pages.</summary>
[Screen(DefineOutGameUI.POSSESSIONS, IsCurtained = true)]
public sealed class Menu_Possessions : Menubase
{
    private PossessionsPage[] _pages = [];
    private ExtendsTabButton[] _tabs = [];

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        foreach (var page in _pages)
            page.Setup();
        Select(0);
        MenuController.Instance.EndLoading(this);
    }

    public void Select(int page)
    {
        // With page 1 chosen, only that page is on and only its tab can't be pressed.
        for (var i = 0; i < _pages.Length; i++)
            _tabs[i].IsInteractable = !(_pages[i].Object.IsOn = i == page);
    }
}
