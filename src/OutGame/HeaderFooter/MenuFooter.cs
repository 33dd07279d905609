/*
 * Runs the footer: Settle applies the wishes of a screen, from visibility and tappable buttons to
 * the current tab, and then looks for new marks. Tabs pairs each button with its highlight, and
 * its order ties it to ACTIVE_FOOTER_MENU. Taps go through AfterScreen before a menu opens; shop
 * and gacha first store the visit if their mark is on.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.InitMenuData;

namespace Orvel.OutGame;

/// <summary>The bar at the bottom of the screens: five tabs and the way back.</summary>
public partial class MenuFooter : MenuBar
{
    private const string PREFIX = "[Footer] ";

    private ExtendsButton _backButton = null!;
    private ExtendsButton _formationButton = null!;
    private ExtendsButton _buildUpButton = null!;
    private ExtendsButton _homeButton = null!;
    private ExtendsButton _shopButton = null!;
    private ExtendsButton _gachaButton = null!;
    private SceneObject _formationButtonSelect = null!;
    private SceneObject _buildUpButtonSelect = null!;
    private SceneObject _homeButtonSelect = null!;
    private SceneObject _shopButtonSelect = null!;
    private SceneObject _gachaButtonSelect = null!;

    public bool BackButtonActive
    {
        set => _backButton.Object.IsOn = value;
    }

    public bool BackButtonInteractive
    {
        set => _backButton.IsInteractable = value;
    }

    /// <summary>
    /// The order has to follow ACTIVE_FOOTER_MENU, because SetSelectButton takes the menu's value
    /// less one as the index. Each access builds a new array.
    /// </summary>
    private (ExtendsButton Button, SceneObject Select)[] Tabs =>
    [
        (_formationButton, _formationButtonSelect), (_buildUpButton, _buildUpButtonSelect), (_homeButton, _homeButtonSelect),
        (_shopButton, _shopButtonSelect), (_gachaButton, _gachaButtonSelect),
    ];

    public override void Settle(InitMenuData data)
    {
        Object.IsOn = !data.m_DisplayOffFooter;
        AllButtonSetActive(!data.m_DisplayOffFooter);
        BackButtonActive = !data.m_DisplayOffBackKey;
        BackButtonInteractive = !data.m_DisableBackKeyButton;
        // Has to come before SetSelectButton, or it would make the current tab tappable again.
        AllButtonInteractable(!data.m_DisableFooterButton);
        SetSelectButton(data.m_ActiveFooterMenu);
        // Runs whenever a screen settles, so something that has begun in the meantime gets its
        // mark with the next screen.
        CheckBadge();
        base.Settle(data);
    }

    public void AllButtonSetActive(bool isActive)
    {
        foreach (var (button, _) in Tabs)
            button.Object.IsOn = isActive;
    }

    public void AllButtonInteractable(bool isInteractable)
    {
        foreach (var (button, _) in Tabs)
            button.IsInteractable = isInteractable;
    }

    /// <summary>Marks where the player is; that tab cannot be tapped.</summary>
    public void SetSelectButton(ACTIVE_FOOTER_MENU menu)
    {
        var tabs = Tabs;
        // A menu with the value 3 lights index 2, the home tab. A value that fits no tab lights
        // none.
        for (var i = 0; i < tabs.Length; i++)
            tabs[i].Select.IsOn = i == (int)menu - 1;
        // The range keeps the index inside the array. This only switches a button off; the tab
        // left behind becomes tappable again through AllButtonInteractable.
        if (menu is >= ACTIVE_FOOTER_MENU.FORMATION and <= ACTIVE_FOOTER_MENU.GACHA)
            tabs[(int)menu - 1].Button.IsInteractable = false;
    }

    public void OnClickFormationButton() => AfterScreen(() => OpenMenu<OutGame_FormationUI>());

    public void OnClickPowerUpButton() => AfterScreen(() => OpenMenu<OutGame_BuildUpUI>());

    public void OnClickHomeButton() => AfterScreen(() => OpenMenu<OutGame_Home>());

    public void OnClickShopButton() => AfterScreen(() =>
    {
        // Without a mark the older visit stays stored. Something that has begun since the last
        // CheckBadge, and that the player wasn't told of, can then still get its mark.
        if (DispShopBadge)
        {
            SavePref(DefinePlayerInfo.PREF_KEY_SHOP, ServerClock.Instance.GetNowUnixSeconds());
            SetActive_ShopBadge(false);
        }
        OpenMenu<OutGame_ShopUI>();
    });

    public void OnClickGachaButton() => AfterScreen(() =>
    {
        if (DispGachaBadge)
        {
            SavePref(DefinePlayerInfo.PREF_KEY_GACHA, ServerClock.Instance.GetNowUnixSeconds());
            // The type doesn't matter when switching off; -1 is neither mark nor banner.
            SetActive_GachaBadge(false, -1);
        }
        OpenMenu<OutGame_GachaTop>();
    });

    /// <summary>
    /// The controller is looked up at the tap, not when AfterScreen makes the call.
    /// </summary>
    public void OnClickBackButton() => AfterScreen(MenuController.Instance.CallBackKey);
}
