/*
 * Turns SDL events into calls on the engine's own input classes, with mouse and finger positions
 * led through _toScreen first. Prepare sets its hints before SDL starts; after that Take handles
 * one event at a time, and FollowTextField steers the input method from the text field being
 * edited. The left mouse button acts as a touch under the id TouchSource.Mouse, unless
 * PinchImitation has taken hold of it. Losing the focus ends whatever the mouse holds and the word
 * being composed.
 */
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Orvel.Engine;

/// <summary>Translates the input events of a window. Its owner fetches them at the rate of the display, or quick typing loses letters.</summary>
internal sealed unsafe class WindowInput
{
    private readonly SDL_Window* _window;
    private readonly Func<Vector2, Vector2> _toScreen;
    /// <summary>
    /// The field that the input method was last set up for, compared with TextField.Edited to
    /// notice a change.
    /// </summary>
    private TextField? _field;
    /// <summary>
    /// The area last reported to SDL, in screen pixels; null makes FollowTextField report the next
    /// one it finds.
    /// </summary>
    private Area? _textArea;

    /// <param name="toScreen">Leads from a point of the window to pixels of the <see cref="Screen"/>, also beside the picture.</param>
    public WindowInput(SDL_Window* window, Func<Vector2, Vector2> toScreen)
    {
        _window = window;
        _toScreen = toScreen;
        // These hooks are static and capture nothing of this instance, so they don't keep it
        // alive.
        Device.GetClipboard = static () => SDL_GetClipboardText() ?? "";
        Device.SetClipboard = static text => SDL_SetClipboardText(text);
    }

    /// <summary>To be called before the window system starts.</summary>
    public static void Prepare()
    {
        // The game itself shows a word that is being composed.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        // A pen is a mouse already: as a finger beside it, it would pinch.
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0"u8);
    }

    /// <summary>
    /// Events without a case here are dropped, as are mouse buttons other than the left.
    /// </summary>
    public void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            // SDL can also report a touch as a mouse, marked with SDL_TOUCH_MOUSEID. The finger
            // cases below handle touches, so without this test one finger would count twice.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when e.motion.which != SDL_TOUCH_MOUSEID:
                MoveMouse(_toScreen(new Vector2(e.motion.x, e.motion.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
                when e.button.which != SDL_TOUCH_MOUSEID && e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                PressMouse(_toScreen(new Vector2(e.button.x, e.button.y)), e.button.down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                PointerRouter.Turn(_toScreen(new Vector2(e.wheel.mouse_x, e.wheel.mouse_y)), new Vector2(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                TouchSource.Begin((long)e.tfinger.fingerID, FingerPosition(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                TouchSource.Move((long)e.tfinger.fingerID, FingerPosition(e.tfinger));
                break;
            // Both ways a touch can end share one path; the last argument tells a cancelled touch
            // from a lifted finger.
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                TouchSource.End((long)e.tfinger.fingerID, FingerPosition(e.tfinger), e.Type == SDL_EventType.SDL_EVENT_FINGER_CANCELED);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                // A plain A gives Key.None and is dropped here, since its letter arrives as a text
                // event; control and A gives Key.SelectAll.
                if (KeyOf(e.key) is var key and not Key.None)
                    KeySource.Press(key, (e.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, e.key.repeat);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                KeySource.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                KeySource.Compose(e.edit.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                LetGo();
                break;
        }
    }

    /// <summary>The player has turned to another window: the mouse holds nothing any more, and no word is being written.</summary>
    public void LetGo()
    {
        // The focus event carries no pointer position, so SDL is asked for it.
        float x, y;
        SDL_GetMouseState(&x, &y);
        LiftMouse(_toScreen(new Vector2(x, y)), isCancelled: true);
        // The input method drops its unfinished word first, then KeySource gets an empty one, so
        // both sides agree that nothing is being composed.
        SDL_ClearComposition(_window);
        KeySource.Compose("");
    }

    /// <summary>After each logic frame: tells the input method whether and where text is written.</summary>
    public void FollowTextField(Func<Vector2, Vector2> toWindow)
    {
        // A change of field stops text input and forgets the area. Otherwise a new field at the
        // very place of the old one would pass for already reported, and input would not start
        // again.
        if (TextField.Edited != _field)
        {
            SDL_StopTextInput(_window);
            (_field, _textArea) = (TextField.Edited, null);
        }
        // Nothing is left to do without a field, without an area, or while the area stays where it
        // was.
        if (_field?.AreaOnScreen is not { } written || written == _textArea)
            return;
        _textArea = written;
        // An Area starts at its lower left corner but an SDL_Rect at its upper left, so the
        // corners are taken crosswise: Min.X with Max.Y, then Max.X with Min.Y.
        var corner = toWindow(new Vector2(written.Min.X, written.Max.Y));
        var opposite = toWindow(new Vector2(written.Max.X, written.Min.Y));
        var rectangle = new SDL_Rect
        {
            x = (int)corner.X,
            y = (int)corner.Y,
            w = (int)(opposite.X - corner.X),
            h = (int)(opposite.Y - corner.Y),
        };
        // The area is set before input starts, so the input method knows its place when it opens.
        // If the field only moves, input is already active and just the area changes.
        SDL_SetTextInputArea(_window, &rectangle, 0);
        if (!SDL_TextInputActive(_window))
            SDL_StartTextInput(_window);
    }

    /// <summary>Control, or the command key of a Mac. With the alternative key beside it, control writes letters.</summary>
    private static bool IsCommand(SDL_Keymod keys) =>
        (keys & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 && (keys & SDL_Keymod.SDL_KMOD_ALT) == 0;

    private static void MoveMouse(Vector2 position)
    {
        if (!PinchImitation.Drag(position))
            TouchSource.Move(TouchSource.Mouse, position);
    }

    /// <summary>
    /// The command key matters only at the press. Letting it go before the button does no harm,
    /// because the release asks PinchImitation and not the keyboard.
    /// </summary>
    private static void PressMouse(Vector2 position, bool isDown)
    {
        if (isDown && Input.ImitatesPinch && IsCommand(SDL_GetModState()))
            PinchImitation.Hold(position);
        else if (isDown)
            TouchSource.Begin(TouchSource.Mouse, position);
        else
            LiftMouse(position);
    }

    /// <summary>
    /// A mouse that was imitating a pinch has no touch of its own to end, so TouchSource hears of
    /// the release only when PinchImitation had nothing to let go.
    /// </summary>
    private static void LiftMouse(Vector2 position, bool isCancelled = false)
    {
        if (!PinchImitation.Release())
            TouchSource.End(TouchSource.Mouse, position, isCancelled);
    }

    private Vector2 FingerPosition(SDL_TouchFingerEvent finger)
    {
        // SDL gives finger positions as shares of the window: 0.5 in a window 800 wide becomes
        // 400, the unit that mouse events use and _toScreen takes.
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        return _toScreen(new Vector2(finger.x * width, finger.y * height));
    }

    /// <summary>
    /// The modifiers choose the table: with a command key held, arrows and Enter give Key.None, and
    /// without one the letters do.
    /// </summary>
    private static Key KeyOf(SDL_KeyboardEvent e) => !IsCommand(e.mod)
        ? e.key switch
        {
            SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Back,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
            SDL_Keycode.SDLK_TAB => Key.Tab,
            SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
            SDL_Keycode.SDLK_DELETE => Key.Delete,
            SDL_Keycode.SDLK_LEFT => Key.Left,
            SDL_Keycode.SDLK_RIGHT => Key.Right,
            SDL_Keycode.SDLK_UP => Key.Up,
            SDL_Keycode.SDLK_DOWN => Key.Down,
            SDL_Keycode.SDLK_HOME => Key.Home,
            SDL_Keycode.SDLK_END => Key.End,
            _ => Key.None,
        }
        : e.key switch
        {
            SDL_Keycode.SDLK_A => Key.SelectAll,
            SDL_Keycode.SDLK_C => Key.Copy,
            SDL_Keycode.SDLK_X => Key.Cut,
            SDL_Keycode.SDLK_V => Key.Paste,
            _ => Key.None,
        };
}
