using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Something that the player can use. It shows its state by the colour of its face, or by a drawing for each state.
/// What it does with the pointer can be replaced; sounds and motions of the game hang there.
/// </summary>
public abstract class Control : Component, IPointerTarget
{
    private bool _isInteractable = true;
    private Element? _face;
    private Pointer? _press;
    private ControlState _state;
    private Color _tint = Color.White, _fadeFrom = Color.White;
    private float _fadeShare = 1;
    private bool _isLowered;

    /// <summary>Off, the control is shown as disabled and does nothing; it still hears of the pointer.</summary>
    public virtual bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            _isInteractable = value;
            if (IsAwake)
                Refresh(atOnce: false);
        }
    }

    /// <summary>Interactable, like all groups above.</summary>
    public bool IsUsable => _isInteractable && !IsResting;

    /// <summary>A group above lets nothing be used at the moment, whatever this control would do.</summary>
    protected bool IsResting
    {
        get
        {
            for (var at = Object; at != null; at = at.Parent)
                if (at.Get<Group>() is { IsInteractable: false, IsAwake: true })
                    return true;
            return false;
        }
    }

    /// <summary>The element that shows the state; the first one on the same object unless another is named.</summary>
    public Element? Face
    {
        get => _face ??= Object.Get<Element>();
        set => _face = value;
    }

    public StateColors Colors { get; set; } = new();

    /// <summary>Where there are drawings for the states, they show them, and the colours do nothing.</summary>
    public StateSprites? Sprites { get; set; }

    /// <summary>What lies on the face and goes down with it.</summary>
    public SceneObject? Caption { get; set; }

    /// <summary>How far the caption goes down while the control is pressed.</summary>
    public float PressDepth { get; set; }

    public ControlState State => _state;

    /// <summary>The pointer that presses the control, wherever it is by now.</summary>
    protected Pointer? Press => _press;

    /// <summary>Whether typed text goes here.</summary>
    protected virtual bool HasKeyboard => false;

    /// <summary>The drawings that count at the moment.</summary>
    protected virtual StateSprites? PresentSprites => Sprites;

    /// <summary>Forgets a press without a click, and shows so at once: for cells of a list that has begun to move.</summary>
    public void DropPress()
    {
        _press?.DropClick();
        _press = null;
        Refresh(atOnce: true);
    }

    public void PointerEntered(Pointer pointer) { }

    public virtual void PointerLeft(Pointer pointer) { }

    public virtual void PointerPressed(Pointer pointer)
    {
        _press = pointer;
        Refresh(atOnce: false);
    }

    public virtual void PointerReleased(Pointer pointer)
    {
        _press = null;
        Refresh(atOnce: false);
    }

    public virtual void PointerClicked(Pointer pointer) { }

    protected override void OnEnabled() => Refresh(atOnce: true);

    protected override void OnDisabled()
    {
        _press = null;
        Refresh(atOnce: true);
    }

    protected override void OnLateFrame()
    {
        Refresh(atOnce: false);
        if (_fadeShare >= 1)
            return;
        _fadeShare = MathF.Min(1, Colors.FadeTime <= 0 ? 1 : _fadeShare + Clock.RealFrameTime / Colors.FadeTime);
        ShowTint(Color.Blend(_fadeFrom, Colors[_state], _fadeShare));
    }

    /// <summary>Called at each change of state, and once when the control appears.</summary>
    protected virtual void OnStateChanged(ControlState state, bool atOnce) { }

    /// <summary>Colours the face; further elements may follow it.</summary>
    protected virtual void ShowTint(Color tint)
    {
        _tint = tint;
        if (Face is { } face)
            face.Tint = tint;
    }

    /// <summary>Shows the drawing of the present state; to be called when another set of drawings counts.</summary>
    protected void ShowSprite()
    {
        if (Face is Image face && PresentSprites?[_state] is { } sprite)
            face.Sprite = sprite;
    }

    private void Refresh(bool atOnce)
    {
        var state = FindState();
        if (state == _state && !atOnce)
            return;
        _state = state;
        Lower(state == ControlState.Pressed);
        if (PresentSprites != null)
            ShowSprite();
        else if (atOnce || Colors.FadeTime <= 0)
        {
            _fadeShare = 1;
            ShowTint(Colors[state]);
        }
        else
            (_fadeFrom, _fadeShare) = (_tint, 0);
        OnStateChanged(state, atOnce);
    }

    private ControlState FindState() =>
        !_isInteractable ? ControlState.Disabled
        : IsResting ? ControlState.Normal
        : _press?.Over == Object ? ControlState.Pressed
        : HasKeyboard ? ControlState.Selected
        : PointerRouter.Hovered == Object ? ControlState.Highlighted
        : ControlState.Normal;

    private void Lower(bool isPressed)
    {
        if (isPressed == _isLowered || Caption == null || PressDepth == 0)
            return;
        _isLowered = isPressed;
        Caption.Position += new Vector2(0, isPressed ? -PressDepth : PressDepth);
    }
}
