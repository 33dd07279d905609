/*
 * Sends touches through the interface and writes down which events reach which component, in
 * order. PointerSpeaker, DragSpeaker and FrameSpeaker turn the callbacks they get into words, and
 * Said joins and clears them. Press and Lift run frames themselves, so the test that needs a whole
 * flick between two frames goes to TouchSource directly. Some tests turn to the waits of Input,
 * which hold back clicks and the back key until something new can have been seen.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public sealed class PointerTests : InterfaceTest
{
    [Fact]
    public void A_press_reaches_the_nearest_listener_above_the_topmost_element()
    {
        var behind = Listen("behind", 300, 300);
        var front = Listen("front", 200, 200);
        // The icon lies on top but has no listener, so the press climbs to its parent.
        Make("icon", 50, 50, parent: front.Object).Add<Image>();

        Tap(front);
        Assert.Equal("front entered front pressed front released front clicked front left", Said());

        // 140 is outside the front, which reaches to 100, and inside the one behind, which reaches
        // to 150.
        Press(Middle(behind) + new Vector2(140, 0));
        Assert.Equal("behind entered behind pressed", Said());
    }

    [Fact]
    public void Events_come_before_the_callbacks_of_the_same_frame()
    {
        var button = Make<Button>("Button", 100, 100);
        button.Clicked.Add(() => Say("click"));
        button.Object.Add<FrameSpeaker>().Say = Say;
        Press(Middle(button));
        Said();

        Lift(Middle(button));

        Assert.Equal("click frame", Said());
    }

    [Fact]
    public void A_release_elsewhere_or_under_a_new_cover_is_no_click()
    {
        var button = Listen("button", 100, 100);
        Press(Middle(button));
        Move(Middle(button) + new Vector2(80, 0));
        Lift(Middle(button) + new Vector2(80, 0));
        Assert.Equal("button entered button pressed button left button released", Said());

        Press(Middle(button));
        // Made last, the cover lies on top, and the lift finds it instead of the button.
        Make("cover", 500, 500).Add<Image>();
        Lift(Middle(button));
        Assert.Equal("button entered button pressed button left button released", Said());
    }

    [Fact]
    public void A_drag_goes_to_the_nearest_parent_that_takes_it_and_takes_the_press_over()
    {
        var list = Make<DragSpeaker>("list", 500, 500);
        list.Say = Say;
        var button = Listen("button", 100, 100, list.Object);

        Press(Middle(button));
        // Ten units are not yet a drag: the list was told to await one, and the button keeps its
        // press.
        Move(Middle(button) + new Vector2(0, 10));
        Assert.Equal("button entered awaited button pressed", Said());

        // Now the drag begins. The button is released without a click, and the list hears the rest
        // of the movement.
        Move(Middle(button) + new Vector2(0, 30));
        Lift(Middle(button) + new Vector2(0, 40));
        Assert.Equal("button released begin drag drag end button left", Said());
    }

    [Fact]
    public void A_flick_between_two_frames_is_still_a_drag()
    {
        var list = Make<DragSpeaker>("list", 500, 500);
        list.Say = Say;
        var from = Middle(list);
        TouchSource.Begin(0, from);
        TouchSource.Move(0, from + new Vector2(90, 0));
        TouchSource.End(0, from + new Vector2(90, 0));

        // The end waits for the second frame, so the drag has one to begin in.
        Frames(2);

        Assert.Equal("awaited begin drag end", Said());
    }

    /// <summary>Something comes up under his finger that he has not read.</summary>
    [Theory]
    [InlineData(9, 0, 0)]
    [InlineData(15, 0, 1)]
    [InlineData(9, 400, 1)]
    public void Who_taps_on_clicks_again_after_a_pause_or_elsewhere(int frames, float aside, int expected)
    {
        // Wide enough that both places, 200 left and 200 right of the middle, lie on it.
        var button = Make<Button>("Button", 1000, 100);
        var clicks = 0;
        button.Clicked.Add(() => clicks++);
        var place = Middle(button) - new Vector2(200, 0);
        Press(place);
        // From here the lift of the present press no longer clicks.
        Input.ListenAnew();
        Lift(place);
        // The lift before and the press after run frames of their own, hence two fewer: 9 frames
        // are 0.3 seconds, 15 are 0.5.
        Frames(frames - 2);
        Press(place + new Vector2(aside, 0));
        Lift(place + new Vector2(aside, 0));

        Assert.Equal(expected, clicks);
    }

    /// <summary>Where he can lose nothing, he is heard as soon as he can have seen it; a question beside it still goes unanswered.</summary>
    [Theory]
    [InlineData(false, Input.SecondsToSee)]
    [InlineData(true, 10)]
    public void Who_taps_on_and_on_is_kept_as_long_as_he_must_be(bool isAsked, double seconds)
    {
        var button = Make<Button>("Button", 100, 100);
        var clicks = 0;
        button.Clicked.Add(() => clicks++);
        Press(Middle(button));
        if (isAsked)
            Input.ListenAnew();
        Input.LetSee();
        Lift(Middle(button));
        var shownAt = Clock.RealTime;
        // Rounds of about 0.3 seconds go on until a click or for ten seconds, so an expected 10 is
        // the loop's own limit.
        while (clicks == 0 && Clock.RealTime < shownAt + 10)
        {
            Frames(7);
            Press(Middle(button));
            Lift(Middle(button));
        }
        Assert.Equal(seconds, Clock.RealTime - shownAt, tolerance: 0.4);
    }

    /// <summary>He has always paused, so nothing else keeps his next tap away.</summary>
    [Fact]
    public void What_comes_only_once_stays_until_it_can_have_been_seen()
    {
        var button = Make<Button>("Button", 100, 100);
        button.Clicked.Add(() => Say("click"));
        Frames(30);
        Input.LetSeeOnce();
        // One second is too short, for the tap and the back key alike; the 15 frames further down
        // make up the rest.
        Frames(30);
        TapAndGoBack();
        Assert.Equal("", Said());

        Frames(15);
        TapAndGoBack();
        Assert.Equal("click back", Said());

        void TapAndGoBack()
        {
            Tap(button);
            KeySource.Press(Key.Back);
            // The key shows in the next frame, and BackWentDown must be read in that one.
            Frames(1);
            if (Input.BackWentDown)
                Say("back");
        }
    }

    [Fact]
    public void Groups_and_canvases_can_let_touches_pass()
    {
        var behind = Listen("behind", 100, 100);
        var cover = Make("cover", 300, 300);
        // The image has no listener and still stops the touch, as it lies over the one behind.
        Make("part", 300, 300, parent: cover).Add<Image>();
        Tap(behind);
        Assert.Equal("", Said());

        var group = cover.Add<Group>();
        group.IsTouchable = false;
        Tap(behind);
        Assert.Contains("behind clicked", Said());

        (group.IsTouchable, cover.Add<Canvas>().IsTouchable) = (true, false);
        // The group takes touches again, so it is the canvas that lets this one pass.
        Tap(behind);
        Assert.Contains("behind clicked", Said());
    }

    /// <summary>One that only rests does not look disabled.</summary>
    [Theory]
    [InlineData(false, ControlState.Disabled), InlineData(true, ControlState.Normal)]
    public void A_disabled_button_hears_the_pointer_but_does_not_click(bool isForGroup, ControlState look)
    {
        var button = Make<Button>("Button", 100, 100);
        button.Clicked.Add(() => Say("click"));
        // On the same object as the button, it hears the very click on which the button stays
        // silent.
        var ears = button.Object.Add<PointerSpeaker>();
        (ears.Name, ears.Say) = ("button", Say);
        if (isForGroup)
            button.Object.Parent!.Add<Group>().IsInteractable = false;
        else
            button.IsInteractable = false;

        Tap(button);

        Assert.Equal("button entered button pressed button released button clicked button left", Said());
        Assert.Equal(look, button.State);
    }

    [Fact]
    public void An_object_that_goes_away_under_the_finger_hears_no_more()
    {
        var button = Listen("button", 100, 100);
        Press(Middle(button));
        Said();
        // Neither a leave nor a release is told to the destroyed object.
        button.Object.Destroy();
        Lift(Screen.Size / 2);

        Assert.Equal("", Said());
    }

    /// <summary>
    /// Name and Say are set after the component was made; until then its defaults hold, so an early
    /// event says nothing.
    /// </summary>
    private PointerSpeaker Listen(string name, float width, float height, SceneObject? parent = null)
    {
        var made = Make<PointerSpeaker>(name, width, height, parent: parent);
        (made.Name, made.Say) = (name, Say);
        return made;
    }

    private sealed class PointerSpeaker : Component, IPointerTarget
    {
        public string Name = "";
        public Action<string> Say = static _ => { };

        public void PointerEntered(Pointer pointer) => Say($"{Name} entered");

        public void PointerLeft(Pointer pointer) => Say($"{Name} left");

        public void PointerPressed(Pointer pointer) => Say($"{Name} pressed");

        public void PointerReleased(Pointer pointer) => Say($"{Name} released");

        public void PointerClicked(Pointer pointer) => Say($"{Name} clicked");
    }

    private sealed class DragSpeaker : Component, IDragTarget
    {
        public Action<string> Say = static _ => { };

        /// <summary>
        /// Comes with the press, before it is known whether a drag follows.
        /// </summary>
        public void DragAwaited(Pointer pointer) => Say("awaited");

        public void DragBegan(Pointer pointer) => Say("begin");

        public void Dragged(Pointer pointer) => Say("drag");

        public void DragEnded(Pointer pointer) => Say("end");
    }

    private sealed class FrameSpeaker : Component
    {
        public Action<string> Say = static _ => { };

        protected override void OnFrame() => Say("frame");
    }
}
