/*
 * Leads from the top of the game menu to its other screens. Each button handler makes a single
 * call: menus go through CreateMenu, dialogs through CreateDialog, and web pages through
 * Dialog_WebView. The class keeps no state of its own.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player owns and has seen, and everything about the game itself.</summary>
[Screen(DefineOutGameUI.GAME_MENU_TOP, IsCurtained = true)]
public sealed class OutGame_GameMenuTop : Menubase
{
    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        // There is nothing to wait for, so loading ends in the same call.
        MenuController.Instance.EndLoading(this);
    }

    public void ToPossessions() => Screens.CreateMenu<Menu_Possessions>();

    public void ToScenarioRecollections() => Screens.CreateMenu<Menu_ScenarioRemember>();

    public void ToOptions() => Screens.CreateMenu<OutGame_OptionSetting>();

    public void ToHelp() => Screens.CreateMenu<Menu_Help>();

    public void ToEtcetera() => Screens.CreateMenu<Menu_Others>();

    public void ToOrbs() => Screens.CreateDialog<Dialog_HaveOrb>();

    public void ToDataLinkage() => Screens.CreateDialog<Dialog_DataLinkage>();

    /// <summary>
    /// A bare path is given here, while the contact page takes an address that already carries its
    /// query.
    /// </summary>
    public void ToFAQ() => Dialog_WebView.Open("/webview/faq", "よくある質問");

    public void ToContact() => Dialog_WebView.Open(DefineURL.GetInquiryUrlAndQuery(), "お問い合わせ");
}
