/*
 * Drives the gallery's menus and some of the game's own within the test process, by scripts alone
 * or by calls to the menu manager with steps run in between. Some tests only take pictures, others
 * compare printed lines, and the rest ask shared managers whether a curtain, touch cover or button
 * lock is still there. Where a test opens the gallery itself, it waits for Menu_Gallery before
 * going on, as the opening takes some frames. Short waits and checks without a wait are
 * deliberate: they catch a state in passing.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Gallery;

public class GalleryTests
{
    /// <summary>
    /// Wild_tapping_breaks_nothing picks from these by index, so adding, removing or moving an
    /// entry changes what each seed plays.
    /// </summary>
    private static readonly string[] Places =
    [
        "160 1370", "500 1370", "840 1370", "160 1510", "500 1510", // buttons of the menu
        "340 1150", "740 1150", "540 1150", "540 600", // answers of dialogs, beside them
        "750 1830", "100 1660", // footer, but for what leaves the gallery
        "100 60", "480 60", "900 60", // header
        "150 250", "450 250", "850 250", "250 700", "800 1250", // order of the list, and its dialog
    ];

    /// <summary>
    /// Nothing here compares the pictures; they are for looking at. The last tap needs a menu that
    /// takes touches again after the retry has released the cover and lock of OnError.
    /// </summary>
    [Fact]
    public void Pictures() => GalleryScene.Play(
        "wait Menu_Gallery", "sleep 1", "shot artifacts/gallery/menu.png",
        "drag 500 1000 500 300 0.2", "sleep 2", "shot artifacts/gallery/list.png",
        "tap Button_question", "sleep 1", "shot artifacts/gallery/question.png", "tap はい", "sleep 1", "shot artifacts/gallery/answer.png",
        "key Back", "tap Button_others", "sleep 1", "shot artifacts/gallery/others.png",
        "key Back", "sleep 1", "tap Button_quit", "sleep 1", "shot artifacts/gallery/quit.png",
        "key Back", "sleep 1", "tap sorting/filter", "sleep 1", "tap 武器", "shot artifacts/gallery/filter.png",
        "key Back", "sleep 1", "tap Button_error", "sleep 1", "shot artifacts/gallery/error.png", "tap Button_retry", "sleep 1", "tap Button_count");

    /// <summary>
    /// Follows the order in OnRewards. The detail view opened by "tap picture" lies over the first
    /// dialog and has to be closed before OK can be reached; after that, each Back leads to the
    /// next dialog.
    /// </summary>
    [Fact]
    public void Rewards() => GalleryScene.Play(
        "wait Menu_Gallery", "tap Button_rewards", "sleep 1", "shot artifacts/gallery/reward.png", "tap picture", "sleep 1", "shot artifacts/gallery/item.png",
        "key Back", "sleep 1", "tap OK", "sleep 1.5", "shot artifacts/gallery/rewards.png", "key Back", "sleep 1.5", "shot artifacts/gallery/souls.png",
        "key Back", "sleep 1.5", "shot artifacts/gallery/titles.png", "key Back", "sleep 1.5", "shot artifacts/gallery/equipment.png", "key Back", "sleep 1", "tap Button_count");

    /// <summary>
    /// The waits add up to pictures at about 0.2, 0.8, 2.2 and 5.2 seconds after the tap, to show
    /// the stages of the first announcement. The tap then moves on, and the count starts again.
    /// </summary>
    [Fact]
    public void New_characters() => GalleryScene.Play(
        "wait Menu_Gallery", "tap Button_friends", "sleep 0.2", "shot artifacts/gallery/friend_1.png", "sleep 0.6", "shot artifacts/gallery/friend_2.png",
        "sleep 1.4", "shot artifacts/gallery/friend_3.png", "sleep 3", "shot artifacts/gallery/friend_4.png", "tap 540 900", "sleep 0.5", "shot artifacts/gallery/friend_5.png",
        "sleep 1.5", "shot artifacts/gallery/friend_6.png", "sleep 3", "shot artifacts/gallery/friend_7.png", "key Back", "sleep 0.5", "tap Button_count");

    /// <summary>
    /// The names are read only after leaving the menu and opening it again. The menu joins them
    /// with line breaks, but they are printed on one line with spaces. ミネリ before トルニ is the
    /// descending order, which comes from the tap on the direction.
    /// </summary>
    [Fact]
    public void A_list_remembers_how_it_was_sorted_and_filtered() => Assert.Equal(["ミネリ 57 トルニ 62"], GalleryScene.Play(
        "wait Menu_Gallery", "tap Button_others",
        "tap sorting/filter", "tap 風", "tap 土", "tap ならべかえ", "tap 名前", "tap 決定", "sleep 1", "tap sorting/direction",
        "tap Button_back", "tap Button_others", "text names"));

    /// <summary>From the press on, the curtain included.</summary>
    [Fact]
    public void A_menu_can_be_used_after_400_milliseconds()
    {
        // Index 1 is the second "stats" line, printed once the button can be used. Twelve frames
        // are 400 milliseconds at 30 frames a second; the lower bound of 1 rejects a count in
        // which nothing was measured.
        var frames = GalleryScene.Play("wait Menu_Gallery", "sleep 1", "stats", "tap Button_others", "wait Button_again", "stats")[1];
        Assert.InRange(int.Parse(frames.Split(' ', ',')[1]), 1, 12);
    }

    /// <summary>Otherwise it opens on relics without their light.</summary>
    [Fact]
    public void The_curtain_waits_for_the_pictures_of_a_menu() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        screens.CreateMenu<OutGame_RelicLabo>();
        // The images are checked as soon as the loading view reports its fade-out. After a longer
        // wait, late pictures would have arrived by themselves and the test would prove nothing.
        await Delay.Until(static () => FadeManager.Instance.IsFadeOut_Loading);
        Assert.DoesNotContain(Scenes.Find<OutGame_RelicLabo>()!.AllBelow<Image>(), static image => image.IsAwaitingSprite());
    });

    /// <summary>The rows of a list show one thing after the other.</summary>
    [Fact]
    public void An_image_never_shows_one_thing_for_another() => ScreenHere.Play(Veteran.Arrange, static async _ =>
    {
        var image = new SceneObject("icon").Add<Image>();
        await image.ShowSprite(DefineTexture.CA_ITEM_ICON, DefineTexture.GetItemIcon_SpriteName(2));
        var crystal = DefinePaths.LABO_CRYSTAL_SPRITE_NAME(2);
        // Not awaited yet on purpose: the check below needs the moment in which the new picture is
        // still loading. Even then the image must already carry the new name instead of that of
        // the icon loaded before.
        var coming = image.ShowSprite(DefinePaths.LABO_BACKGROUND_PATH, crystal);
        Assert.Equal((false, crystal), (coming.IsCompleted, image.Sprite?.Name));
        await coming;
    });

    /// <summary>Where a menu is never ready, the player still gets out from behind the curtain.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void The_curtain_waits_for_no_menu_that_has_gone_or_failed(bool hasFailed) => ScreenHere.Play(Veteran.Arrange, async screens =>
    {
        GalleryScene.Open(screens);
        await GameHere.Run("wait Menu_Gallery");
        // Init reads Mishap, so it has to be set in this callback, before the menu is set up. With
        // a Mishap, Init never calls EndLoading, and the curtain has to open for another reason:
        // the exception, or the menu being taken away.
        screens.CreateMenu<CurtainedMenu>(menu => menu.Mishap = () =>
        {
            if (hasFailed)
                throw new InvalidDataException("A picture is missing.");
            MenuController.Instance.BackCashe(menu);
        });
        // After a failure the broken menu itself stays usable; after going back, the gallery below
        // it does.
        await GameHere.Run(hasFailed ? "wait Button_again" : "wait Button_others");
        Assert.False(FadeManager.Instance.IsActive_Loading);
    }, expectsErrors: hasFailed);

    [Fact]
    public void The_curtain_opens_again_for_a_dialog_that_comes_while_a_menu_opens() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        GalleryScene.Open(screens);
        await GameHere.Run("wait Menu_Gallery");
        screens.CreateMenu<CurtainedMenu>();
        // Two frames let the opening begin without letting it finish, so the dialog comes in the
        // middle of it.
        await Delay.Frames(2);
        screens.DummyDialog("お知らせ", "これは お知らせです。");
        await GameHere.Run("tap 閉じる", "tap Button_count");
    });

    [Fact]
    public void A_menu_that_replaces_another_ones_opening_comes_behind_the_same_curtain() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        GalleryScene.Open(screens);
        await GameHere.Run("wait Menu_Gallery");
        screens.CreateMenu<OutGame_GameMenuTop>();
        await Delay.Frames(2);
        // Taken while the first menu is still opening. If the second one brought a curtain of its
        // own, the count would have risen by the end.
        var curtains = FadeManager.Instance.LoadingCount;
        screens.CreateMenu<CurtainedMenu>();
        await GameHere.Run("wait Button_again");
        Assert.Equal(curtains, FadeManager.Instance.LoadingCount);
    });

    /// <summary>As home does at each return.</summary>
    [Fact]
    public void The_curtain_waits_also_for_a_menu_that_was_open_already() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        CurtainedMenu? busy = null;
        GalleryScene.Open(screens);
        await GameHere.Run("wait Menu_Gallery");
        screens.CreateMenu<CurtainedMenu>();
        await GameHere.Run("wait Button_again");
        // An empty Mishap is enough to keep Init from ending the loading. The menu thus stays busy
        // until the test calls EndLoading for it below, and the curtain must still be closed after
        // two seconds.
        screens.CreateMenu<CurtainedMenu>(menu => (busy = menu).Mishap = static () => { });
        await GameHere.Run("sleep 2");
        Assert.True(FadeManager.Instance.IsDisplay_Loading);
        MenuController.Instance.EndLoading(busy!);
        await GameHere.Run("wait Button_again");
    });

    /// <summary>A second tap is kept away besides, but not as long as it leaves.</summary>
    [Fact]
    public void A_dialog_takes_no_touch_while_it_leaves() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        screens.DummyDialog("お知らせ", "これは お知らせです。");
        await GameHere.Run("wait 閉じる", "key Back");
        // The dialog must still exist here, or the next check would pass merely because there is
        // nothing left to touch.
        Assert.NotNull(Scenes.Find<DialogCommon>());
        Assert.Null(ScreenReader.PlaceToTouch("閉じる"));
    });

    /// <summary>Whatever lies hidden below the menu.</summary>
    [Fact]
    public void A_menu_stays_covered_until_the_dialog_over_it_has_gone() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        GalleryScene.Open(screens);
        await GameHere.Run("tap Button_message", "wait 閉じる");
        screens.CreateMenu<CurtainedMenu>();
        await GameHere.Run("wait Button_again");
        screens.DummyDialog("お知らせ", "これは お知らせです。");
        await GameHere.Run("wait 閉じる", "key Back");
        // Checked right after Back, while the dialog is leaving. The wait that follows shows that
        // the place was only covered and can be touched later.
        Assert.Null(ScreenReader.PlaceToTouch("sorting/filter"));
        await GameHere.Run("wait sorting/filter");
    });

    [Fact]
    public void A_menu_that_cannot_be_had_leaves_the_player_where_he_was() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        // The path names no screen, so a dialog comes up instead. After cancelling it, the quest
        // button of the screen that was open before must still work.
        screens.CreateMenu<OutGame_ShopUI>(path: "Gallery/Menu_Missing");
        await GameHere.Run("tap Button_cancel", "tap Button_quest", "wait Menu_QuestArea");
    });

    /// <summary>The request that has failed never ends, and holds whatever it held.</summary>
    [Fact]
    public void An_error_that_leads_to_the_title_leaves_nothing_behind() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        GalleryScene.Open(screens);
        await GameHere.Run("wait Menu_Gallery", "tap Button_error", "sleep 1", "tap Button_title", "wait title", "sleep 2", "shot artifacts/gallery/title.png");
        // OnError still hangs in its await, so its scopes are never disposed. Going to the title
        // has to clear the connecting view, the cover and the lock by itself.
        Assert.False(LoadingConnecting.IsViewing || TouchGuardManager.Instance.IsGuardScreen || TouchGuardManager.Instance.IsButtonFlag || FadeManager.Instance.IsActive_Loading);
    });

    /// <summary>
    /// The short wait of 0.15 seconds after "tap next" catches the parties while they slide; the
    /// longer one after it shows them at rest.
    /// </summary>
    [Fact]
    public void Parties() => GalleryScene.Play(
        "wait Menu_Gallery", "tap Button_parties", "wait Menu_Parties", "sleep 2", "shot artifacts/gallery/parties.png",
        "tap next", "sleep 0.15", "shot artifacts/gallery/parties_moving.png", "sleep 1", "shot artifacts/gallery/parties_2.png",
        "tap Button_low", "sleep 1", "shot artifacts/gallery/parties_low.png",
        "tap Button_characters", "sleep 1", "shot artifacts/gallery/characters.png");

    [Fact]
    public void Parties_follow_the_finger_and_take_a_name()
    {
        // The start that the two short drags share. Both go 70 to the left and differ only in
        // time: 0.6 seconds is about 117 a second and stays, 0.1 seconds is 700 a second and turns
        // the page.
        const string Strip = "drag 800 900";

        var shown = GalleryScene.Play(
            "wait Menu_Gallery", "tap Button_parties", "wait Menu_Parties", "sleep 1", "text number",
            $"{Strip} 730 900 0.6", "sleep 1", "text number", // too short and too slow
            $"{Strip} 730 900 0.1", "sleep 1", "text number", // a flick
            "drag 200 900 700 900 0.6", "sleep 1", "tap previous", "sleep 1", "text number", "text power",
            "tap Menu_Parties/name", "type ひるね隊", "key Enter", "tap next", "sleep 1", "text Menu_Parties/name", "tap previous", "sleep 1", "text Menu_Parties/name");

        // Party 1 at first, still 1 after the slow drag, 2 after the flick. The long drag to the
        // right leads back to 1, and "previous" wraps around from there to 10. The fifth line is
        // the power, which is not compared.
        Assert.Equal(["1", "1", "2", "10"], shown[..4]);
        Assert.Equal(["みんなでてっぺん", "ひるね隊"], shown[5..]);
        // The index counts from zero. The script ends on party 10, having gone on to 1 and back
        // once more.
        Assert.Equal(9, FormationSet.LastSelectSoloIndex);
    }

    /// <summary>Whatever a player does, and however quickly, the screens stay usable.</summary>
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void Wild_tapping_breaks_nothing(int seed) => ScreenHere.Play(Veteran.Arrange, async screens =>
    {
        // A fixed seed repeats the same steps, so a failure can be played again. Of eight draws,
        // two are Back, one is a pause of 0 to 29/30 seconds, and five are taps. The query is
        // lazy: enumerating it twice would draw different steps, so it is spread into the script
        // just once.
        var random = new Random(seed);
        var steps = Enumerable.Range(0, 300).Select(_ => random.Next(8) switch
        {
            0 or 1 => "key Back",
            2 => $"sleep {random.Next(30) / 30.0}",
            _ => $"tap {Places[random.Next(Places.Length)]}",
        });
        // Taps through announcements of characters that the wild steps may have left running; the
        // pauses give each one time to come up.
        var greetFriends = Enumerable.Repeat(new[] { "sleep 3", "tap 540 600" }, 4).SelectMany(static x => x);
        // Closes what is still open. On the bare gallery Back opens the question whether to quit,
        // so one Back too many leaves that dialog, and the tap beside it at the end of the script
        // is there for this.
        var calmDown = Enumerable.Repeat(new[] { "sleep 1", "key Back" }, 4).SelectMany(static x => x);

        GalleryScene.Open(screens);
        await GameHere.Run(["wait Menu_Gallery", .. steps, .. greetFriends, .. calmDown, "sleep 1", "tap 540 600", "sleep 1"]);
        // A fresh gallery, from which one more way there and back must work before the managers
        // are examined.
        screens.CreateMenu<GalleryMenu>();
        await GameHere.Run(["tap Button_others", "wait Button_again", "tap Button_back", "wait Button_count"]);

        // Compares counts, not just flags, so that a cover or lock released once too often shows
        // up as well as one never released.
        Assert.Equal((0, 0), (TouchGuardManager.Instance.CoverCount, TouchGuardManager.Instance.ButtonFlagCount));
        Assert.False(FadeManager.Instance.IsActive_ManagedFadeManager || MenuController.Instance.IsLoadEndWait || MenuController.Instance.HeaderFooterLock);
    });
}
