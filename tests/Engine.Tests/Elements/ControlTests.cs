/*
 * Drives buttons, toggles and sliders with imitated fingers and checks their look, value and
 * notices. Changes are written down with Say and read with Said, which also empties the list, so a
 * check sees just what came since the last one. Silent setters must leave that list empty.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public sealed class ControlTests : InterfaceTest
{
    [Fact]
    public void A_button_shows_its_state_in_real_time_also_while_the_game_stands_still()
    {
        var button = Make<Button>("Button", 100, 100);
        button.Colors.FadeTime = 0.1f;
        // Game time stands still from here, so the fade has to move on in real time.
        Clock.Factor("pause").Value = 0;

        Press(Middle(button));
        Assert.NotEqual(Color.White, button.Face!.Tint);
        Assert.NotEqual(button.Colors.Pressed, button.Face.Tint);
        // A fade of 0.1 seconds takes three frames of 1/30 second.
        Frames(3);
        Assert.Equal(button.Colors.Pressed, button.Face.Tint);

        button.DropPress();
        Assert.Equal(button.Colors.Normal, button.Face.Tint);
    }

    [Fact]
    public void Of_a_group_one_toggle_is_chosen_and_all_changes_are_told()
    {
        var group = Root.Add<ToggleGroup>();
        var toggles = Enumerable.Range(0, 3).Select(i => Make<Toggle>($"{i}", 80, 80, x: i * 100)).ToArray();
        foreach (var toggle in toggles)
        {
            toggle.Group = group;
            toggle.Changed.Add(isChosen => Say($"{toggle.Object.Name}{(isChosen ? '+' : '-')}"));
        }

        toggles[0].IsChosen = true;
        Tap(toggles[1]);
        // A second tap on the chosen toggle says nothing, since the group does not yet allow none.
        Tap(toggles[1]);
        Assert.Equal("0+ 0- 1+", Said());

        toggles[2].ChooseSilently(true);
        Assert.Equal(("", toggles[2], false), (Said(), group.Chosen, toggles[1].IsChosen));

        group.AllowsNone = true;
        Tap(toggles[2]);
        Assert.Equal(("2-", null), (Said(), group.Chosen));
    }

    [Fact]
    public void A_slider_follows_the_finger_in_whole_steps()
    {
        var slider = Make<Slider>("Slider", 400, 60);
        (slider.Least, slider.Most, slider.IsWhole) = (10, 14, true);
        slider.Knob = Make("Knob", 40, 40, parent: slider.Object);
        slider.Changed.Add(value => Say($"{value}"));

        Press(Middle(slider));
        // Four steps lie on 400 units: 90 to the right is 12 + 0.9, rounded to 13. The height is
        // ignored, and 900 stops at 14.
        Move(Middle(slider) + new Vector2(90, 500));
        Move(Middle(slider) + new Vector2(900, 0));
        Lift(Middle(slider) + new Vector2(900, 0));
        Assert.Equal("12 13 14", Said());
        Assert.Equal(200, slider.Knob.Position.X);

        slider.SetSilently(-3);
        Assert.Equal((10, ""), (slider.Value, Said()));
    }

    [Fact]
    public void A_slider_takes_its_fields_in_any_order()
    {
        var place = Make("Slider", 400, 60);
        // Value comes before the Most that allows it, so the slider must keep 50 until it is
        // switched on.
        place.IsOn = false;
        var slider = place.Add<Slider>();
        (slider.Value, slider.Most) = (50, 100);
        place.IsOn = true;

        Assert.Equal(50, slider.Value);
    }
}
