/*
 * Drags a finger a short way on many screens and checks that the page turns. Screens holds, by
 * name, how a screen is opened, which steps lead to its pages, how the present page is read and
 * where the finger begins. Names hands the keys to the theory, which plays the game once for each
 * and drags from every place to the left and to the right. A further screen needs no more than
 * another entry.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public sealed class SwipeTests
{
    private const int Event = 1, CoopArea = 501, Chapter = 101;

    /// <summary>
    /// The places are "x y" as the drag step takes them and belong to the layout of their screen,
    /// so they have to move with it. The functions run within the test, when the screen is open.
    /// </summary>
    private static readonly Dictionary<string, Pages> Screens = new()
    {
        ["banners"] = new(static _ => { }, [], static () => Scenes.Find<DragSwipeScroll_HomeBanner>()!.currentIndex, "100 220", "200 300"),
        ["parties"] = new(static x => x.CreateMenu<OutGame_FormationUI>(), ["wait place1"], Party, "190 600", "366 600", "6 740", "540 848"),
        ["parties before a quest"] = new(Open(Chapter), ["sleep 1", "tap 540 600", "wait Menu_Briefing"], Party, "366 700", "540 862"),
        ["gachas"] = new(static x => x.CreateMenu<OutGame_GachaTop>(), ["wait こんな特典が！", "sleep 1", "tap Button_ok", "tap Button_right", "wait こんな特典が！", "sleep 1", "tap Button_ok", "tap Button_left"], Page, "60 170", "540 260", "540 360"),
        ["friends of a gacha"] = new(static x => x.CreateMenu<OutGame_CharacterDetailUI>(static x => x.SetDataNoneMyCharacter_MaxStatus([10100100, 10100400, 10200100])), ["wait swiper"], Page, "540 800", "200 400"),
        ["shops"] = new(static x => x.CreateMenu<OutGame_ShopUI>(static x => x.EnableShop(DefineMasterID.SHOP_EXCHANGE_MILEAGE)), ["wait banner"], Text("single"), "540 400", "40 300", "540 270", "540 1200"),
        ["boxes"] = new(static x => x.CreateDialog<BoxContentsDialog>(static x => x.SetData(new(MasterDataStore.Instance.GetEventBoxGachaByEventId(Event)!))), ["sleep 1", "tap page2"], Text("current"), "60 480", "540 900", "100 1640"),
        ["clubs"] = new(static x => x.CreateDialog<DialogClubTutorial>(), ["wait つぎへ"], Text("buttons"), "540 940", "540 700", "100 1300"),
        ["explanations"] = new(static x => x.CreateDialog<Dialog_TutorialCommon>(static x => x.SetData(["03", "04"], isKnown: false)), ["wait つぎへ"], Text("doubleButtonRoot"), "540 800", "100 1480"),
        ["parties for a friend"] = new(static x => x.CreateMenu<OutGame_FriendMatchTop>(), ["tap Button_create", "wait Menu_FriendMatchRoom"], Party, "540 1420", "300 1120", "540 1620"),
        ["parties for a raid"] = new(Open(CoopArea), ["tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", "wait Button_ready"], Party, "540 1450", "300 1180", "540 1640"),
        ["heroes"] = new(static x => x.CreateMenu<OutGame_TutorialSelectPlayerCharacter>(), ["wait この子にする"], Text("heroes"), "540 1000", "540 300", "100 1600"),
    };

    /// <summary>
    /// The theory gets names and looks the entry up itself, so a failing case is reported under the
    /// name of its screen.
    /// </summary>
    public static TheoryData<string> Names => [.. Screens.Keys];

    /// <summary>On a picture, in the gap beside it, or at the edge.</summary>
    [Theory, MemberData(nameof(Names))]
    public void Pages_turn_wherever_the_finger_begins(string name) => ScreenHere.Play(Veteran.Arrange, async screens =>
    {
        // Kept until the test ends, since two of the entries create a room with Button_create.
        using var rooms = new RoomsHere();
        var (open, steps, page, places) = Screens[name];
        open(screens);
        await GameHere.Run([.. steps, "sleep 1"]);
        foreach (var place in places)
            foreach (var way in new[] { -120, 120 })
            {
                // Read anew for each drag, because the one before has turned the page.
                var before = page();
                var (x, y) = (int.Parse(place.Split(' ')[0], null), place.Split(' ')[1]);
                // The height stays and x moves by 120: "190 600" gives a drag to 70 600, then one
                // to 310 600. From "6 740" the first ends at -114, beyond the edge.
                await GameHere.Run($"drag {place} {x + way} {y} 0.1", "sleep 1");
                // Equals compares the values; != on two objects would compare references and find
                // two boxes of the same number different.
                Assert.False(page().Equals(before), $"A finger that begins at {place} and goes {way} leaves it at {before}.");
            }
    });

    /// <summary>
    /// Ignores the manager it is given, as QuestList_Base finds its own way. The area is looked up
    /// when the action runs, not while the table is built.
    /// </summary>
    private static Action<Manager_MenuAndDialog> Open(int area) => _ => QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(area)!);

    private static object Page() => Scenes.Find<SwipeScroll>()!.current;

    private static object Party() => Scenes.Find<DragSwipeScroll_Formation>()!.currentIndex;

    /// <summary>
    /// Returns a function, so the text is searched for at each reading. First throws when nothing
    /// of that name is on the screen.
    /// </summary>
    private static Func<object> Text(string name) => () => ScreenReader.TextOf(ScreenReader.Find(name).First());

    /// <param name="Shown">Something that differs from page to page.</param>
    private sealed record Pages(Action<Manager_MenuAndDialog> Open, string[] Steps, Func<object> Shown, params string[] Places);
}
