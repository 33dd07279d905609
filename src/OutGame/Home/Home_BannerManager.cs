/*
 * Runs the banner strip at home. Show picks the banners of the moment and has the scroll redraw,
 * which calls back into SetDraw for the picture of an index. OnFrame counts the seconds since the
 * last turn or touch and moves the strip on; the drag callbacks set that count back, so a banner
 * is not pulled away from under the player's finger.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Banners that follow one another by themselves; each leads to a page.</summary>
public sealed class Home_BannerManager : Component, IDragSwipeScrollTarget<Image>
{
    private const float ShownSeconds = 5;

    private DragSwipeScroll_HomeBanner scroll = null!;

    private _SD_BannerMaster[] _banners = [];
    private float _rested;

    /// <summary>Shows the banners of today; nothing without any. Ends when the first ones are to be seen.</summary>
    public Task Show()
    {
        var now = ServerClock.Instance.GetNowUnixSeconds();
        // Sorted before it is cut, so the lowest display_order survives the limit.
        _banners = [.. MasterDataStore.Instance.GetAllBanner()
            .Where(banner => DefineDateTime.IsBetweenTime(now, banner.start_at, banner.end_at))
            .OrderBy(static banner => banner.display_order)
            .Take(DefineEtc.HOME_BANNER_MAX)];
        Object.IsOn = _banners.Length > 0;
        scroll.maxDataCount = _banners.Length;
        scroll.ReDrawCall();
        return Manager_SpriteAtlas.Instance.GetSpriteAtlasAsync(DefineTexture.CA_HOME_INFO_BANNER, EndToken);
    }

    public void OnTap()
    {
        // While the strip moves, currentIndex may not be the banner the player means.
        if (!scroll.IsSwiping && !scroll.IsAnimating && _banners.Length > 0)
            Dialog_WebView.Open(_banners[scroll.currentIndex].url, DefineTexts.INFO_TITLE);
    }

    public bool CanDragingAndSwiping() => true;

    public void OnBeginDrag() => _rested = 0;

    public void OnEndControll(Image dragment, int index) => _rested = 0;

    public void SetDraw(Image dragment, int index) =>
        dragment.ShowSprite(DefineTexture.CA_HOME_INFO_BANNER, DefineTexture.GetHome_InfoBanner_SpriteName(_banners[index].asset_id)).Forget(this);

    protected override void OnFrame()
    {
        _rested += Clock.RealFrameTime;
        // A single banner has nothing to turn to.
        if (_rested < ShownSeconds || _banners.Length < 2)
            return;
        _rested = 0;
        scroll.ToRight();
    }
}
