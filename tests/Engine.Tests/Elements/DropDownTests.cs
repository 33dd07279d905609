/*
 * Builds a drop-down by hand from a label, a list and one sample row, then opens it, chooses and
 * closes it by touch.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public sealed class DropDownTests : InterfaceTest
{
    private readonly DropDown _down;

    public DropDownTests()
    {
        var place = Make("DropDown", 400, 80);
        // Off until the parts and options are set, so the drop-down starts with them complete.
        place.IsOn = false;
        place.Add<Image>();
        _down = place.Add<DropDown>();
        _down.Label = Make("Text", 300, 60, parent: place).Add<Label>();
        _down.List = Make("List", 400, 240, y: -160, parent: place);
        _down.List.Add<ColumnLayout>();
        _down.Row = Make<Button>("Row", 400, 80, parent: _down.List);
        Make("Text", 300, 60, parent: _down.Row.Object).Add<Label>();
        _down.Options = ["迷惑行為", "放置", "その他"];
        _down.Changed.Add(value => Say($"{value}"));
        place.IsOn = true;
    }

    [Fact]
    public void A_click_opens_the_list_and_a_row_chooses()
    {
        Assert.Equal("迷惑行為", _down.Label.Text);
        Tap(_down);
        Assert.True(_down.IsOpen);

        // From the field's middle 40 down to its lower edge, 80 past the first row and 40 into the
        // second, which is index 1.
        var place = _down.Object.ToScreen(new Vector2(0, -40 - 80 - 40));
        Press(place);
        Lift(place);

        Assert.Equal((1, "放置", false, "1"), (_down.Value, _down.Label.Text, _down.IsOpen, Said()));
    }

    [Fact]
    public void A_touch_beside_closes_the_list()
    {
        Tap(_down);
        // The press alone closes it; no lift is needed, and no value is told.
        Press(new Vector2(20, 20));

        Assert.Equal((false, ""), (_down.IsOpen, Said()));
    }
}
