using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// A button as the game wants it: with sounds, a long tap beside the short one, and parts that change with its being usable.
/// A disabled button still answers a long tap, so that players can read about what they cannot use. Where a long tap means
/// nothing of its own, the button is tapped however long the finger stays.
/// </summary>
[StandsForBase]
public partial class ExtendsButton : Button, IInvokeCancel_Scrollment
{
    private const float CONST_LONGTIME_TAP = 0.4f;

    private ImageSet[] imageSets = [];
    private InteractableObjectSet? objectSet;
    private ColorChangeSet[] colorSets = [];
    private Element[] subGraphics = [];
    private DefineAudio.SE_ID SE_OnPointerDown;
    private DefineAudio.SE_ID SE_OnPointerClick;
    private DefineAudio.SE_ID SE_OnPointerClickNotInteractable = DefineAudio.SE_ID.Cmn_Cancel;
    private DefineAudio.SE_ID SE_OnPointerExit;
    private DefineAudio.SE_ID SE_OnLongTap;

    /// <summary>No lock of the buttons holds this one: somebody may have to answer while the screens wait.</summary>
    private bool _isNeverLocked;

    private double? _longTapTime;
    private IDisposable? _longTapCheck;

    public Signal OnLongTap { get; } = new();

    /// <summary>From a press until the finger is lifted, wherever it is by then.</summary>
    public bool IsHeld => Press != null && IsUsable;

    /// <summary>From a press until the pointer leaves.</summary>
    public bool OnButtonTap { get; private set; }

    public override bool IsInteractable
    {
        get => base.IsInteractable;
        set
        {
            base.IsInteractable = value;
            ShowInteractable(value);
        }
    }

    /// <summary>Adds listeners; either may be missing.</summary>
    public void AddTapEvent(Action? shortTap, Action? longTap = null)
    {
        if (shortTap != null)
            Clicked.Add(shortTap);
        if (longTap != null)
            OnLongTap.Add(longTap);
    }

    /// <summary>The same for listeners that take something along.</summary>
    public void AddTapEvent(Action<object?>? shortTap, object? shotObj, Action<object?>? longTap = null, object? longObj = null) =>
        AddTapEvent(shortTap == null ? null : () => shortTap(shotObj), longTap == null ? null : () => longTap(longObj));

    /// <summary>Puts listeners in the place of all others.</summary>
    public void SetTapEvent(Action? shortTap, Action? longTap = null)
    {
        SetEmpty_TapEvent();
        AddTapEvent(shortTap, longTap);
    }

    /// <inheritdoc cref="SetTapEvent(Action, Action)"/>
    public void SetTapEvent(Action<object?>? shortTap, object? shotObj, Action<object?>? longTap = null, object? longObj = null)
    {
        SetEmpty_TapEvent();
        AddTapEvent(shortTap, shotObj, longTap, longObj);
    }

    public void SetEmpty_TapEvent()
    {
        Clicked.Empty();
        OnLongTap.Empty();
    }

    public override void PointerPressed(Pointer pointer)
    {
        _longTapTime = Clock.RealTime + CONST_LONGTIME_TAP;
        _longTapCheck?.Dispose();
        _longTapCheck = Delay.Call(CheckLongTap, CONST_LONGTIME_TAP, owner: Object);
        Play(SE_OnPointerDown);
        OnButtonTap = true;
        base.PointerPressed(pointer);
    }

    public override void PointerReleased(Pointer pointer)
    {
        _longTapCheck?.Dispose();
        base.PointerReleased(pointer);
    }

    public override void PointerClicked(Pointer pointer)
    {
        var frameBegan = Clock.RealTime - Clock.RealFrameTime; // Of a late frame nobody knows when in it the finger was lifted.
        if (IsLocked || _longTapTime is not { } end || OnLongTap.IsHeard && frameBegan > end)
            return;
        CancelInvoke_Scrolled();
        Play(IsUsable ? SE_OnPointerClick : SE_OnPointerClickNotInteractable);
        base.PointerClicked(pointer);
    }

    public override void PointerLeft(Pointer pointer)
    {
        ForgetPress();
        Play(SE_OnPointerExit);
        OnButtonTap = false;
        base.PointerLeft(pointer);
    }

    /// <summary>Drops a press that the list below the finger has turned into a drag.</summary>
    public void CancelInvoke_Scrolled()
    {
        ForgetPress();
        DropPress();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var set in colorSets)
            set.RememberPosition(IsInteractable);
    }

    protected override void OnDisabled()
    {
        ForgetPress();
        base.OnDisabled();
    }

    protected override void ShowTint(Color tint)
    {
        base.ShowTint(tint);
        foreach (var graphic in subGraphics)
            graphic.Tint = tint;
    }

    private bool IsLocked => IsResting || !_isNeverLocked && TouchGuardManager.InstanceOrNone is { IsButtonFlag: true };

    private static void Play(DefineAudio.SE_ID id)
    {
        if (id != DefineAudio.SE_ID.None)
            AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(id));
    }

    private void CheckLongTap()
    {
        if (IsLocked || _longTapTime == null || !OnLongTap.IsHeard)
            return;
        Play(SE_OnLongTap);
        _longTapTime = null;
        OnLongTap.Raise();
    }

    private void ForgetPress()
    {
        _longTapTime = null;
        _longTapCheck?.Dispose();
        _longTapCheck = null;
    }

    private void ShowInteractable(bool isInteractable)
    {
        foreach (var set in imageSets)
            set.Show(isInteractable);
        objectSet?.Show(isInteractable);
        foreach (var set in colorSets)
            set.Show(isInteractable);
    }
}
