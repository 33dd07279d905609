/*
 * Dresses a home button with the picture and words of a running promotion. ShowEvent and ShowMatch
 * differ only in the master they read and in where the picture comes from; both end in Show, or in
 * Hide when nothing is running.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A button that a promotion decorates with a picture and a few words.</summary>
public sealed class Home_PromotedButton : Component
{
    private Image picture = null!;
    private Image words = null!;

    private static Moment Now => ServerClock.Instance.GetNowUnixSeconds();

    public Task ShowEvent()
    {
        // Read once, so that each row is held against the same moment.
        var now = Now;
        // Where periods overlap the highest ID wins, 7 before 3; without a running row MaxBy gives
        // null.
        var row = MasterDataStore.Instance.GetAllEventButtonPromotion().Where(row => now.IsWithin(row.start_at, row.end_at)).MaxBy(static row => row.ID);
        return row == null ? Hide() : Show(row.text_id, new(DefineTexture.GetHome_ButtonImage_SpriteName(row.image_id), DefineTexture.CA_HOME_BUTTON));
    }

    public Task ShowMatch()
    {
        var now = Now;
        var row = MasterDataStore.Instance.GetAllMatchButtonPromotion().Where(row => now.IsWithin(row.start_at, row.end_at)).MaxBy(static row => row.ID);
        return row == null ? Hide() : Show(row.text_id, ItemIcon.ItemSource(row.image_id));
    }

    private Task Show(int wordsID, ItemIcon.IconPathSet source) => Task.WhenAll(
        words.ShowSprite(DefineTexture.CA_HOME_BUTTON, DefineTexture.GetHome_ButtonText_SpriteName(wordsID)),
        picture.ShowSprite(source.m_SpriteAtlas, source.m_Icon));

    private Task Hide()
    {
        picture.Object.IsOn = words.Object.IsOn = false;
        return Task.CompletedTask;
    }
}
