/*
 * Packs a small art folder for each way a layer can be written and reads two pixels of the sprite
 * that comes out. The layer's JSON goes alone into a sprite with a view of 100 by 100, so the
 * points of a row are coordinates in that view. The files written beside it hold what a layer
 * refers to by name: palettes, icons, banners and forms.
 */
namespace Orvel.ContentTool.Tests;

public class LayerTests
{
    private const string Red = "#FF0000FF";
    private const string Blue = "#0000FFFF";
    private const string Nothing = "#00000000";

    /// <summary>
    /// Unmoved, the square is red at (10, 10) and blue at (30, 10), and the rows with a square
    /// build on that. Flipped at x 50, red lands on 50 - 10 = 40 and blue on 50 - 30 = 20. A wash
    /// of 0.2 white lifts an empty channel to 0.2 * 255 = 51, hex 33. Fitted into 100 by 60, the
    /// square is 60 wide and centred, so x 10 stays empty. A cut keeps its offset: x 18 of the
    /// square shows at 28.
    /// </summary>
    [Theory]
    [InlineData("""{"file": "square", "at": [50, 50]}""", 60, 60, Red, 80, 60, Blue)]
    [InlineData("""{"file": "square", "at": [50, 0], "flip": true}""", 40, 10, Red, 20, 10, Blue)]
    [InlineData("""{"file": "square", "at": [50, 50], "turn": 90}""", 30, 60, Red, 30, 80, Blue)]
    [InlineData("""{"file": "square", "scale": 2}""", 30, 70, Red, 50, 70, Blue)]
    [InlineData("""{"file": "square", "colours": {"#FF0000": "#00FF00"}}""", 10, 10, "#00FF00FF", 30, 10, Blue)]
    [InlineData("""{"file": "square", "colours": "night"}""", 10, 10, "#111111FF", 30, 10, "#222222FF")]
    [InlineData("""{"file": "square", "wash": ["#FFFFFF", 0.2]}""", 10, 10, "#FF3333FF", 30, 10, "#3333FFFF")]
    [InlineData("""{"file": "square", "alpha": 0.4}""", 10, 10, "#FF000066", 30, 10, "#0000FF66")]
    [InlineData("""{"file": "square", "cut": [15, 0, 10, 10], "at": [10, 0]}""", 28, 5, Red, 23, 5, Nothing)]
    [InlineData("""{"file": "square", "into": [0, 20, 100, 60]}""", 25, 50, Red, 10, 50, Nothing)]
    [InlineData("""{"file": "square", "into": [0, 0, 100, 100], "corners": 15}""", 40, 50, Red, 60, 50, Blue)]
    [InlineData("""{"file": "square", "into": [0, 0, 80, 80], "round": 40}""", 20, 40, Red, 3, 3, Nothing)]
    [InlineData("""{"layers": [{"file": "square"}, {"file": "dot", "at": [10, 10]}], "at": [50, 0]}""", 60, 10, "#00FF00FF", 60, 30, Red)]
    [InlineData("""{"fill": ["#FF0000", [0.5, "#FF0000"], [0.5, "#0000FF"], "#0000FF"], "to": "right"}""", 40, 50, Red, 60, 50, Blue)]
    [InlineData("""{"path": "M10 10H30V30H10Z", "fill": "#0000FF80"}""", 20, 20, "#0000FF80", 5, 5, Nothing)]
    [InlineData("""{"path": "M10 50H90", "line": "#FF0000", "width": 10}""", 50, 53, Red, 50, 58, Nothing)]
    [InlineData("""{"banner": "flag", "into": [0, 0, 100, 100]}""", 20, 50, Red, 80, 50, Blue)]
    [InlineData("""{"banner": "flag/tip", "into": [0, 0, 100, 100]}""", 20, 50, Blue, 80, 50, Blue)]
    [InlineData("""{"icon": "items/7", "at": [20, 20]}""", 20, 20, "#111111FF", 40, 40, Nothing)]
    public void A_layer_looks_as_it_is_written(string layer, int x, int y, string colour, int otherX, int otherY, string otherColour)
    {
        using var art = new ArtFolder();
        // The dot is green, so the icon row needs night to turn #00FF00 into #111111 too.
        art.Write("art/palettes.json", """{"night": {"#FF0000": "#111111", "#0000FF": "#222222", "#00FF00": "#111111"}}""");
        art.Write("art/icons.json", """{"items": {"7": "dot night"}}""");
        art.Write("art/pictures/banners.json", """{"flag": {"size": [40, 40], "layers": [{"file": "square"}]}}""");
        art.Write("art/forms.json", """{"fl": {"tip": {"box": [20, 0, 20, 20]}}}""");
        art.Write("art/sprites.json", $$"""{"Atlas": [{"name": "picture", "view": [0, 0, 100, 100], "layers": [{{layer}}]}]}""");

        var sprite = art.Pack().Find("picture")!;

        Assert.Equal((colour, otherColour), (ArtFolder.Colour(sprite, x, y), ArtFolder.Colour(sprite, otherX, otherY)));
    }
}
