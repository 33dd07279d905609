/*
 * Checks when the pixels of a sprite page are held, let go and read again. LoadHere gives the
 * loaded page, whose Handle is 0 once it has been released, so the tests compare handles or count
 * how often the path is asked for. LoadedPages is shared static state, and what it may release
 * depends on Clock.Frame, which Frames moves on.
 */
namespace Orvel.Engine.Tests;

public sealed class LoadedPagesTests : EngineTest
{
    /// <summary>A menu that lies hidden below another comes back at once, so its pictures have to stay.</summary>
    [Fact]
    public void Only_pictures_of_which_nothing_lives_are_released_and_they_come_back()
    {
        using SampleSprite hidden = new(static (_, _) => 0xFFFF0000), unseen = new(static (_, _) => 0xFF00FF00), fresh = new(static (_, _) => 0xFF0000FF);
        new SceneObject("menu") { IsOn = false }.Add<Image>().Sprite = hidden.Sprite;
        // Both are loaded one frame before covered, and only hidden has an Image in the scene.
        // With a limit of 0 unseen has to go, while hidden stays for its Image and fresh because
        // it was loaded in frame covered itself.
        var (kept, released) = (hidden.Sprite.Page.LoadHere(), unseen.Sprite.Page.LoadHere());
        Frames(1);
        var covered = Clock.Frame;
        var loadedSince = fresh.Sprite.Page.LoadHere();
        Frames(1);

        LoadedPages.MakeRoom(covered, limit: 0);

        Assert.Equal((true, false, true), (kept.Handle != 0, released.Handle != 0, loadedSince.Handle != 0));
        Assert.NotEqual(0, unseen.Sprite.Page.LoadHere().Handle);
    }

    [Fact]
    public void A_picture_that_is_let_go_comes_back_when_it_is_shown_again()
    {
        using SampleSprite sample = new(static (_, _) => 0xFFFF0000);
        Resources.Release(sample.Sprite);
        var (shown, shownSmall) = (sample.Sprite.Page.LoadHere(), sample.Sprite.Page.Half.LoadHere());

        Resources.Release(sample.Sprite);
        // By now nothing is loaded any more, and a repeated release has to pass without an error.
        Resources.Release(sample.Sprite);

        Assert.Equal((0, 0), (shown.Handle, shownSmall.Handle));
        Assert.NotEqual(0, sample.Sprite.Page.LoadHere().Handle);
    }

    /// <summary>The line to a server may be gone for a moment.</summary>
    [Fact]
    public void A_page_that_could_not_be_had_comes_when_it_is_wanted_again()
    {
        using SampleSprite sample = new(static (_, _) => 0xFFFF0000);
        var tries = 0;
        // The first try throws and the second succeeds. Reading Image must not start that second
        // try, so tries is still 1 after FramesPerSecond frames, and LoadHere then makes it 2.
        var page = new SpritePage("far", _ => ++tries == 2 ? Task.FromResult(sample.Sprite.Page.Path) : throw new IOException("out of reach"));
        Assert.Throws<IOException>(page.LoadHere);

        // Who only draws it does not ask in every frame.
        for (var frame = 0; frame < Clock.FramesPerSecond; frame++, Frames(1))
            Assert.Null(page.Image);
        Assert.Equal(1, tries);
        Assert.NotEqual(0, page.LoadHere().Handle);
    }

    [Fact]
    public void A_page_whose_window_changes_while_it_is_read_is_read_for_the_new_one()
    {
        using SampleSprite sample = new(static (_, _) => 0xFFFF0000);
        LoadedPages.Clear();
        var readings = 0;
        var page = new SpritePage("page", _ =>
        {
            // Renewing in the middle of the first read makes that read out of date, so a single
            // LoadHere has to read twice.
            if (++readings == 1)
                LoadedPages.Renew();
            return Task.FromResult(sample.Sprite.Page.Path);
        });
        Assert.NotEqual(0, page.LoadHere().Handle);
        Assert.Equal(2, readings);
    }
}
