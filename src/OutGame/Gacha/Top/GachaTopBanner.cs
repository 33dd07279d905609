/*
 * Shows the banners of the current gacha and its two neighbours, with the list treated as a ring.
 * SetData stores the list and the callback before it draws; a swipe comes in through
 * Callback_BannerSwiped, which redraws the banners and then tells the owner the new index.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Leafs through the gachas: the chosen one's banner between those of its neighbours.</summary>
public sealed class GachaTopBanner : Component
{
    private Image _before = null!, _shown = null!, _after = null!;
    private SwipeScroll swipeScroll = null!;
    private readonly List<SceneObject> swiperObjects = [];

    private _SD_GachaCoreMaster[] _gachas = [];
    private Action<int> _chosen = static _ => { };

    public static InitMenuData.BackGroundData BackgroundOf(_SD_GachaCoreMaster gacha) =>
        new(DefinePaths.GACHA_BACKGROUND_PATH(gacha.bg_id), IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION);

    public void SetData(_SD_GachaCoreMaster[] gachas, int index, Action<int> chosen)
    {
        (_gachas, _chosen) = (gachas, chosen);
        swipeScroll.SetCurrent(index);
        swipeScroll.m_max_data = gachas.Length;
        foreach (var part in swiperObjects)
            part.IsOn = gachas.Length > 1;
        Show(index);
    }

    /// <summary>The player has leafed on.</summary>
    public void Callback_BannerSwiped(int index)
    {
        Show(index);
        _chosen(index);
    }

    protected override void OnCreated() => swipeScroll.OnChangeEvent.Add(Callback_BannerSwiped);

    private void Show(int index)
    {
        // With a single gacha both neighbours would be that same gacha, so they are hidden.
        _before.IsOn = _after.IsOn = _gachas.Length > 1;
        Show(_before, index - 1);
        Show(_shown, index);
        Show(_after, index + 1);
    }

    /// <summary>
    /// Adding the length before the remainder keeps index -1 in range: with 4 gachas, -1 becomes 3
    /// and 4 becomes 0. The list must not be empty, or the remainder would divide by zero.
    /// </summary>
    private void Show(Image image, int index) => image.ShowSprite(
        DefineTexture.CA_HOME_INFO_BANNER, DefineTexture.GetHome_InfoBanner_SpriteName(_gachas[(index + _gachas.Length) % _gachas.Length].bg_id)).Forget(this);
}
