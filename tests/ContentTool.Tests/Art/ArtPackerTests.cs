/*
 * Tests the art packer from the outside: which sprites and atlases its rules produce, how pixels
 * are shared and blurred, what a second run leaves alone, and how mistakes are reported. Each test
 * fills an ArtFolder of its own, packs it, and then checks either the opened store or the
 * exception. Many expected numbers come from the drawings that ArtFolder writes, so a change there
 * can break tests here.
 */
namespace Orvel.ContentTool.Tests;

public class ArtPackerTests
{
    [Fact]
    public void Rules_make_the_names_that_the_game_asks_for()
    {
        using var art = new ArtFolder();
        art.Write("masters/items.csv", "id,kind,name\n7,1,Nail\n12,2,Hammer\n13,3,Saw\n");
        // The kind filter keeps rows 12 and 13, and each makes an atlas of its own. In Lamps, the
        // lists within one group of "each" advance together, so red goes with #FF0000, while
        // separate groups multiply: two colours by two sizes make four sprites.
        art.Write("art/sprites.json", """
            {
              "Tools_{id}": [{"name": ["tool_{id:4}", "{name}"], "rows": "items kind=2|3", "file": "square"}],
              "Lamps": [{"name": "lamp_{colour}_{size}", "each": [{"colour": ["red", "blue"], "hex": ["#FF0000", "#0000FF"]}, {"size": [1, 2]}],
                         "file": "dot", "colours": {"#00FF00": "{hex}"}, "scale": "{size}"}],
              "Same": [{"like": "Lamps"}]
            }
            """);

        var store = art.Pack();

        // One row gives two sprites because "name" is a list; {id:4} pads 12 to 0012.
        Assert.Equal(["tool_0012", "Hammer"], store.FindAtlas("Tools_12")!.Sprites.Select(sprite => sprite.Name));
        // Nail has kind 1, so the filter leaves no atlas for it.
        Assert.Null(store.FindAtlas("Tools_7"));
        // The later group changes fastest, hence both sizes of red before blue. Asking for Same
        // also shows that "like" takes over the whole rule.
        Assert.Equal(["lamp_red_1", "lamp_red_2", "lamp_blue_1", "lamp_blue_2"], store.FindAtlas("Same")!.Sprites.Select(sprite => sprite.Name));
        var lamp = store.Find("lamp_blue_2")!;
        // The dot is 10 wide with its origin at 5; scale 2 makes that 20 and 10. Blue in the
        // middle shows that {hex} replaced the green.
        Assert.Equal((20, 10, "#0000FFFF"), (lamp.Size.Width, lamp.Origin.X, ArtFolder.Colour(lamp, 10, 10)));
    }

    /// <summary>
    /// The drawing is already a sprite called square, and the rule gives it the second name door.
    /// </summary>
    [Fact]
    public void Equal_pictures_share_their_pixels()
    {
        using var art = new ArtFolder();
        art.Write("art/sprites.json", """{"Atlas": [{"name": "door", "file": "square"}]}""");

        var store = art.Pack();

        // The rectangle alone would not prove sharing, as two pages can have equal rectangles; the
        // page is compared too.
        Assert.Equal(store.Find("square")!.Source, store.Find("door")!.Source);
        Assert.Same(store.Find("square")!.Page, store.Find("door")!.Page);
    }

    /// <summary>Lands go on beside themselves: where they meet, neither a dark line nor a cut may show.</summary>
    [Fact]
    public void A_picture_out_of_focus_shows_at_its_edges_what_goes_on_beyond_them()
    {
        using var art = new ArtFolder();
        // The stripes run past the view box of 0 to 40: red lies to the left of 20 and again
        // beyond 40, with blue between. A blur that reads beyond the edge therefore mixes red into
        // the right side.
        art.Write("art/drawings/lands/flag.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">
            <path d="M-20 -20H20V60H-20Z" fill="#FF0000"/><path d="M20 -20H40V60H20Z" fill="#0000FF"/><path d="M40 -20H60V60H40Z" fill="#FF0000"/></svg>
            """);
        art.Write("art/sprites.json", """{"Far": [{"like": "lands", "blur": 5}]}""");

        var flag = art.Pack().Find("flag_blurred")!;

        // Nominal width stays 40 while only 10 pixels are stored, a quarter.
        Assert.Equal((40, 10), (flag.Size.Width, flag.Source.Width));
        // Full alpha in the corner shows that no emptiness was blurred in from outside.
        Assert.Equal("#FF0000FF", ArtFolder.Colour(flag, 0, 0));
        // At the seam of red and blue, both channels must lie between 40 and AF in hex, with no
        // green and full alpha.
        Assert.Matches("#[4-9A][0-9A-F]00[4-9A][0-9A-F]FF", ArtFolder.Colour(flag, 20, 20));
        // Blue alone would show here if the picture were cut before blurring; the red can come
        // only from beyond the edge.
        Assert.Matches("#[4-9A][0-9A-F]00[4-9A][0-9A-F]FF", ArtFolder.Colour(flag, 39, 20));
    }

    [Fact]
    public void Only_what_changed_is_packed_anew()
    {
        using var art = new ArtFolder();
        art.Write("art/drawings/dots/spot.svg", ArtFolder.Dot("#FFFF00"));
        var before = art.Pack();
        // Paths are kept from the first run, because the second replaces the page that held the
        // dot.
        var (dots, shapes) = (before.Find("dot")!.Page.Path, before.Find("square")!.Page.Path);
        var written = File.GetLastWriteTimeUtc(shapes);

        art.Write("art/drawings/dots/dot.svg", ArtFolder.Dot("#FF00FF"));
        var after = art.Pack();

        // An unchanged write time shows that the page of shapes was not written again.
        Assert.Equal(written, File.GetLastWriteTimeUtc(after.Find("square")!.Page.Path));
        // The outdated page must be gone, not merely unused.
        Assert.False(File.Exists(dots));
        Assert.Equal("#FF00FFFF", ArtFolder.Colour(after.Find("dot")!, 5, 5));
        // The spot did not change but lies in the same folder as the dot, so it must survive the
        // repacking with its own colour.
        Assert.Equal("#FFFF00FF", ArtFolder.Colour(after.Find("spot")!, 5, 5));
    }

    [Theory]
    [InlineData("art/sprites.json", "{\"Atlas\": [\n{\"name\": \"a\", \"file\": \"sqare\"}]}", "sprites.json(2)", "Did you mean 'square'?")]
    [InlineData("art/sprites.json", "{\"Atlas\": [\n{\"name\": \"a\", \"fil\": \"square\"}]}", "sprites.json(2)", "'fil'")]
    [InlineData("art/sprites.json", "{\"Atlas\": [{\"name\": \"a\", \"file\": \"square\"},\n{\"name\": \"a\", \"file\": \"dot\"}]}", "sprites.json(2)", "another picture")]
    [InlineData("art/sprites.json", "{\"Atlas\": [{\"name\": \"{id}\", \"file\": \"square\"}]}", "sprites.json(1)", "{id}")]
    [InlineData("art/sprites.json", "{\"Atlas\": [{\"name\": \"item_{id}\", \"rows\": \"items\", \"file\": \"{name}\"}]}", "items.csv(3)", "Did you mean 'square'?")]
    [InlineData("art/sprites.json", "{\"Atlas\": [{\"name\": \"a\", \"banner\": \"bad\"}]}", "banners.json(3)", "'red' is not a colour")]
    [InlineData("art/drawings/shapes/hole.svg", "<svg viewBox=\"0 0 1 1\">\n<g></svg>", "hole.svg(2)", "'g'")]
    [InlineData("art/drawings/shapes/dot.svg", "<svg viewBox=\"0 0 1 1\"/>", "dot.svg(1)", "There is another dot")]
    [InlineData("art/sprites.json", "{\"Atlas\": [{\"name\": \"nail_{id}\", \"rows\": \"nails\", \"file\": \"dot\"}]}", "nails.csv(3)", "id: nails.csv(2) has the same")]
    [InlineData("art/enemies.json", "{\n\"8\": {\"name\": \"\", \"colours\": {}, \"icon\": [], \"motions\": [], \"parts\": {}}}", "enemies.json(2)", "Did you mean 'enemy_7'?")]
    [InlineData("art/enemies.json", "{\"7\": {\"name\": \"\", \"colours\": {}, \"icon\": [], \"motions\": [], \"parts\": {\"shel\": {\"pivot\": [0, 0]}}}}", "enemies.json(1)", "Did you mean 'shell'?")]
    [InlineData("art/enemies.json", "{\"snail\": {\"name\": \"\", \"colours\": {}, \"icon\": [], \"motions\": [], \"parts\": {}}}", "enemies.json(1)", "snail: ")]
    [InlineData("art/cast.json", "{\"1\": {\"name\": \"\", \"attribute\": \"\", \"weapon\": \"sword\", \"crop\": {}}}", "cast.json(1)", "chara_sword.svg")]
    public void A_mistake_is_named_with_its_place(string file, string text, string place, string hint)
    {
        using var art = new ArtFolder();
        // Supplies the near matches: key 8 is answered with enemy_7, and the part shel with shell.
        art.Write("art/drawings/enemies/enemy_7.svg", "<svg viewBox=\"0 0 1 1\"><g id=\"shell\"/></svg>");
        art.Write("masters/nails.csv", "id\n1\n1\n");
        art.Write("art/pictures/banners.json", "{\"good\": {\"size\": [9, 9], \"layers\": []},\n\n\"bad\": {\"size\": [9, 9], \"layers\": [{\"fill\": \"red\"}]}}");
        art.Write("masters/items.csv", "id,kind,name\n1,,square\n2,,sqare");
        art.Write(file, text);

        // Throws accepts exactly this type, so a parser's own exception coming through would fail
        // the test.
        var fault = Assert.Throws<ContentException>(art.Pack);

        Assert.Contains(place, fault.Message);
        Assert.Contains(hint, fault.Message);
    }
}
