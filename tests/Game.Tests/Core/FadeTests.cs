/*
 * Steps through fades and loading views frame by frame and checks what covers the screen at each
 * point. The fade manager and the touch guard work together: a running fade takes a cover that
 * blocks touches and gives it back when it ends. The numbers of frames follow from the lengths of
 * the fades, so changing those lengths means changing the numbers here.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests;

public class FadeTests : GameTest
{
    private readonly FadeManager _fades;
    private readonly TouchGuardManager _touches;

    /// <summary>
    /// xUnit makes a new instance for each test, so every test starts with its own manager and with
    /// counters at 0.
    /// </summary>
    public FadeTests()
    {
        _touches = new SceneObject("touches").Add<TouchGuardManager>();
        _fades = TestFades.Make();
    }

    [Fact]
    public void A_loading_view_covers_the_screen_and_counts_as_shown_until_it_has_gone()
    {
        var look = _fades.Object.Child("long/look")!;
        _fades.StartLoading(FadeManager.LoadingType.LongLoading);
        Assert.True(look.IsActive && _fades.IsFadeIn_Loading && _touches.IsGuardScreen);
        Frames(3);
        // After three frames the curtain is closed and touches are free again, although the view
        // is still shown.
        Assert.Equal((true, 1f, false), (_fades.IsDisplay_Loading, look.Child("curtain")!.Get<Curtain>()!.Share, _touches.IsGuardScreen));

        // While one loading view is up, asking for another is ignored.
        _fades.StartLoading(FadeManager.LoadingType.shortLoading);
        Assert.False(_fades.Object.Child("short/look")!.IsActive);

        _fades.EndLoading();
        Frames(4);
        // The fade out is still running after four frames and over after the fifth, when the view,
        // the cover and the activity all end together.
        Assert.True(_fades.IsActive_Loading && _touches.IsGuardScreen);
        Frames(1);
        Assert.False(_fades.IsActive_ManagedFadeManager || _touches.IsGuardScreen || look.IsActive);
        _fades.StartLoading(FadeManager.LoadingType.shortLoading);
        Assert.True(_fades.IsFadeIn_Loading);
    }

    [Fact]
    public void A_fade_out_asked_for_too_early_follows_the_fade_in_and_tells_its_end_once()
    {
        var white = _fades.Object.Child("white")!.Get<FadeBase>()!;
        var ends = 0;
        white.Start_FadeIn();
        // Asked for while the fade in has only begun, the fade out must wait: after six frames it
        // starts from full alpha instead of cutting the fade in short.
        white.Start_FadeOut(() => ends++);
        Frames(6);
        Assert.True(white.IsFadeOut && white.Object.Child("look")!.Get<Group>()!.Alpha == 1);
        Frames(30);
        Assert.Equal((false, 1, 0), (white.IsShown, ends, _touches.CoverCount));
    }

    [Fact]
    public void Only_a_long_wait_gets_company()
    {
        var company = _fades.Object.Child("long/look/company")!;
        _fades.StartLoading(FadeManager.LoadingType.LongLoading);
        // The border lies between 14 and 16 frames, about half a second.
        Frames(14);
        Assert.False(company.IsOn);
        Frames(2);
        Assert.True(company.IsOn);
    }

    [Fact]
    public void Overlays_survive_a_pause_of_the_game_and_a_change_of_scene()
    {
        // The maker builds nothing, so the change of scene needs no title screen.
        Scenes.Maker = static _ => { };
        // A factor of 0 halts the game's clock, yet the view must be complete after the same three
        // frames as without a pause.
        Clock.Factor("pause").Value = 0;
        _fades.StartLoading(FadeManager.LoadingType.LongLoading);
        Frames(3);
        Scenes.Load("TitleScene");
        Frames(1);
        Assert.Same(_fades, FadeManager.Instance);
        Assert.True(_fades.IsDisplay_Loading);
    }

    [Fact]
    public void A_reset_voids_the_covers_that_were_taken_before()
    {
        var scope = new TouchGuardScope(buttonFlag: true);
        _fades.BlackFadeIn();
        _touches.ResetGuardScreen();
        _touches.ResetFlagCounter();
        // This scope and the black fade took their covers before the reset. Giving them back now
        // must not push the counters below 0, or a later cover would fail to guard; Hide shows
        // that it still does.
        scope.Dispose();
        Frames(10);
        Assert.Equal((0, 0), (_touches.CoverCount, _touches.ButtonFlagCount));
        _touches.Hide();
        Assert.True(_touches.IsGuardScreen);
    }
}
