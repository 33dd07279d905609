/*
 * Switches one screen between the list of shops and the goods of a single shop; _shop is null
 * while the list is shown. EnableShop or EnableEventExchangePage leaves a wish in _wanted, which
 * Open, started by Init, uses up. Tabs, swipes and the back key lead to ShowList or ShowShop,
 * which set the state before they draw. A tap on goods goes to Exchange, which checks that they
 * are still sold, leaves the rest to ShopExchange and then redraws from new data.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>All shops on two pages, and the goods of each.</summary>
[Screen(DefineOutGameUI.SHOP, IsCurtained = true, IsRoot = true)]
public sealed class OutGame_ShopUI : Menubase
{
    private TabButtonGroup TabGroup = null!;
    private SceneObject _list = null!;
    private ShopListView _shops = null!;
    private SceneObject _single = null!;
    private ShopScript_Banner Banner = null!;
    private ShopGoodsList _goods = null!;
    private readonly List<SceneObject> SwipeButton = [];

    private bool _isLimited;
    private Shop? _shop;
    private Func<Shop, bool>? _wanted;

    private Shop[] Shops => _isLimited ? Shop.Limited() : Shop.Standing();

    /// <summary>Opens one shop instead of the list.</summary>
    public void EnableShop(int shopId) => (_isLimited, _wanted) = (false, shop => shop.ID == shopId);

    /// <summary>Opens the shop of an event, or the list of such shops when it is closed.</summary>
    public void EnableEventExchangePage(int eventId)
    {
        // For an unknown event the id is null, which equals no shop's ID, so Open finds nothing
        // and shows the limited list.
        var id = MasterDataStore.Instance.GetEventMaster(eventId)?.event_shop_group_master_id;
        (_isLimited, _wanted) = (true, shop => shop.ID == id);
    }

    public void OnClickTab(int tab)
    {
        if (!CanNotAction)
            ShowList(isLimited: tab == 1).Forget(this);
    }

    public void OnClickSwipeButton(int way)
    {
        var shops = Shops;
        // Gives -1 while the list is shown, or when the shop has closed since, and then the swipe
        // is dropped.
        var place = Array.FindIndex(shops, shop => shop.ID == _shop?.ID);
        if (CanNotAction || place < 0 || shops.Length < 2)
            return;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_SWIPE);
        // Adding the length keeps the remainder from going below zero: from the first of 4 shops,
        // -1 gives (0 - 1 + 4) % 4 = 3, the last one.
        ShowShop(shops[(place + way + shops.Length) % shops.Length]).Forget(this);
    }

    /// <summary>From a shop back to the list.</summary>
    public override void BackKey()
    {
        if (_shop == null)
            base.BackKey();
        else
            ShowList(_isLimited).Forget(this);
    }

    public override void Init()
    {
        SetDisplayBackKey(false);
        _ = new KpiAccessPage("shop");
        Open().Forget(this);
    }

    private async Task Open()
    {
        // Searches only the page that _isLimited names, which is why both are set together.
        var wanted = _wanted == null ? null : Array.Find(Shops, x => _wanted(x));
        _wanted = null;
        await Show(wanted);
        MenuController.Instance.EndLoading(this);
        // What was drawn before the conversion is old, so the page is drawn again; a null _shop
        // gives the list.
        if (await CheckItemConverter.ConvertExpiredMileage())
            await Show(_shop);
    }

    private Task Show(Shop? shop) => shop == null ? ShowList(_isLimited) : ShowShop(shop);

    private void SetDisplayBackKey(bool isShown) => MenuController.Instance.InitHeaderFooter(this, new InitMenuData
    {
        m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.SHOP,
        m_BackGroundData = InitMenuData.PlainBackground,
        m_DisplayOffBackKey = !isShown,
    });

    private Task ShowList(bool isLimited)
    {
        (_isLimited, _shop) = (isLimited, null);
        SetDisplayBackKey(false);
        TabGroup.SelectTab(isLimited ? 1 : 0);
        (_list.IsOn, _single.IsOn) = (true, false);
        return _shops.SetData(Shops, shop =>
        {
            MenuController.Instance.SpareSecondTap();
            ShowShop(shop).Forget(this);
        });
    }

    private Task ShowShop(Shop shop)
    {
        _shop = shop;
        SetDisplayBackKey(true);
        TabGroup.SelectTab(shop.IsOfEvent ? 1 : 0);
        (_list.IsOn, _single.IsOn) = (false, true);
        foreach (var button in SwipeButton)
            button.IsOn = Shops.Length > 1;
        Banner.SetData(shop);
        return _goods.SetData(shop.Goods(), goods => Exchange(goods).Forget(this), goods => Exchange(goods, isLookedAt: true).Forget(this));
    }

    private async Task Exchange(ShopGoods goods, bool isLookedAt = false)
    {
        // The shop is held in a local, because _shop can change while the dialogs are awaited.
        if (CanNotAction || _shop is not { } shop)
            return;
        if (!Sells(shop, goods))
            await ShopExchange.TellOver();
        else if (await ShopExchange.Ask(goods, isLookedAt))
            Banner.SetData(shop);
        // Done after a refusal too, as that may have reloaded the player. Contains compares whole
        // records, since Shops builds new ones at each call.
        if (Shops.Contains(shop))
            _goods.Refresh(shop.Goods());
        else
            await ShowList(_isLimited);
    }

    /// <summary>A sale may have ended, or the whole shop have closed, since the player came.</summary>
    private bool Sells(Shop shop, ShopGoods goods) => Shops.Contains(shop) && Array.Exists(shop.Goods(), line => line.ID == goods.ID);
}
