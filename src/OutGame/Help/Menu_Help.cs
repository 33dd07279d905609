/*
 * Fills the help menu: Init groups the rows of the help master by category and has Add copy one
 * folding panel for each group. The array of these panels is what BackKey later closes.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>All pages of the help, by category. The way back closes open categories first.</summary>
[Screen(DefineOutGameUI.HELP, IsCurtained = true)]
public sealed class Menu_Help : Menubase
{
    private HelpCategoryPanel _category = null!;

    private HelpCategoryPanel[] _categories = [];

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        // GroupBy yields no empty group, so SetData can rely on pages[0].
        _categories = [.. MasterDataStore.Instance.GetAllHelpMaster().GroupBy(static page => page.category).Select(Add)];
        MenuController.Instance.EndLoading(this);
    }

    public override void BackKey()
    {
        // Only when CloseAll answers false does the press reach base.BackKey and leave the menu.
        if (!FoldingPanel.CloseAll(_categories))
            base.BackKey();
    }

    private HelpCategoryPanel Add(IEnumerable<_SD_HelpMaster> pages)
    {
        var panel = _category.AddCopy();
        panel.SetData([.. pages]);
        return panel;
    }
}
