using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// An overlay that fades in over the whole screen and out again, and holds touches off meanwhile. It runs on unscaled time,
/// so no pause can get it stuck.
/// </summary>
public partial class FadeBase : Component
{
    /// <summary>Given as a duration, it keeps the present one.</summary>
    public const float DEFAULT_SET_FADETIME = -1;

    private const float Tolerance = 1e-4f;

    private SceneObject _hideObject = null!;
    private Group _canvasGroup = null!;
    private float _MaxAlpha = 1;
    private float _FadeInTime = 0.2f;
    private float _FadeOutTime = 0.2f;
    private float _MinFadeInAfterTime;

    private float _setFadeInTime, _setFadeOutTime;
    private float _fadeTimer, _shownTimer;
    private bool _unloadsResources, _fadesOutNext;
    private Action? _afterFadeOutAction;
    private TouchGuardScope? _touchGuard;

    public FADE_STATE FadeState { get; private set; }

    public bool IsFadeIn => FadeState == FADE_STATE.FADE_IN;

    public bool IsFadeOut => FadeState == FADE_STATE.FADE_OUT;

    /// <summary>Fully shown.</summary>
    public bool IsActiveFade => FadeState == FADE_STATE.ACTIVE;

    /// <summary>The frame in which it has last covered the whole screen.</summary>
    public long CoveredFrame { get; private set; }

    /// <summary>Shown at all.</summary>
    public bool IsShown => FadeState != FADE_STATE.NOT_ACTIVE;

    /// <param name="UnloadResource">Lets go of unused resources as soon as the overlay covers the screen.</param>
    public void Start_FadeIn(bool UnloadResource = false)
    {
        if (IsShown)
        {
            RefuseFadeIn();
            return;
        }
        _unloadsResources = UnloadResource;
        _touchGuard = new TouchGuardScope();
        _hideObject.IsOn = true;
        FadeState = FADE_STATE.FADE_IN;
        FadeInStart();
    }

    /// <summary>The same with the durations that the overlay came with.</summary>
    public void Start_FadeIn_Unload()
    {
        (_setFadeInTime, _setFadeOutTime) = (_FadeInTime, _FadeOutTime);
        Start_FadeIn(UnloadResource: true);
    }

    /// <summary>Asked for while the overlay fades in, the fade-out follows that.</summary>
    /// <param name="afterFadeOutAction">Called once, when the overlay has gone.</param>
    public void Start_FadeOut(Action? afterFadeOutAction = null)
    {
        if (!IsFadeIn && !IsActiveFade)
        {
            RefuseFadeOut();
            return;
        }
        _touchGuard ??= new TouchGuardScope();
        _afterFadeOutAction = afterFadeOutAction;
        if (IsActiveFade)
            FadeState = FADE_STATE.FADE_OUT;
        else
            _fadesOutNext = true;
    }

    /// <summary>Covers the screen at once.</summary>
    public void SetActiveFade()
    {
        (_fadeTimer, _shownTimer, CoveredFrame) = (0, 0, Clock.Frame);
        ShowShare(1);
        _hideObject.IsOn = true;
        FadeState = _fadesOutNext ? FADE_STATE.FADE_OUT : FADE_STATE.ACTIVE;
        if (!_fadesOutNext)
            ReleaseTouches();
        if (_unloadsResources)
            UnusedResources.Release();
        (_fadesOutNext, _unloadsResources) = (false, false);
    }

    public void SetActiveFade_Unload()
    {
        _unloadsResources = true;
        SetActiveFade();
    }

    /// <summary>Holds for all later fade-ins; <see cref="DEFAULT_SET_FADETIME"/> changes nothing.</summary>
    public void SetFadeInTime(float t) => _setFadeInTime = t == DEFAULT_SET_FADETIME ? _setFadeInTime : t;

    /// <summary>Holds for all later fade-outs; <see cref="DEFAULT_SET_FADETIME"/> changes nothing.</summary>
    public void SetFadeOutTime(float t) => _setFadeOutTime = t == DEFAULT_SET_FADETIME ? _setFadeOutTime : t;

    /// <summary>Hides the overlay at once, whatever it was doing.</summary>
    public void ForceEnd()
    {
        (_fadeTimer, _shownTimer) = (0, 0);
        (_fadesOutNext, _unloadsResources) = (false, false);
        ReleaseTouches();
        ShowShare(0);
        _hideObject.IsOn = false;
        FadeState = FADE_STATE.NOT_ACTIVE;
        var after = _afterFadeOutAction;
        _afterFadeOutAction = null;
        after?.Invoke();
    }

    protected override void OnCreated()
    {
        (_setFadeInTime, _setFadeOutTime) = (_FadeInTime, _FadeOutTime);
        ForceEnd();
    }

    protected override void OnFrame()
    {
        if (IsFadeIn)
            StepFadeIn();
        else if (IsShown)
            StepShown();
    }

    protected override void OnDestroyed() => ReleaseTouches();

    protected virtual void FadeInStart()
    {
    }

    /// <summary>Shows the overlay covering the screen by this share, from 0 to 1.</summary>
    protected virtual void ShowShare(float share) => _canvasGroup.Alpha = share * _MaxAlpha;

    private void StepFadeIn()
    {
        _fadeTimer += Clock.RealFrameTime;
        if (_fadeTimer >= _setFadeInTime - Tolerance)
            SetActiveFade();
        else
            ShowShare(_fadeTimer / _setFadeInTime);
    }

    /// <summary>An overlay stays at least as long as it took to come, or it would only flicker.</summary>
    private void StepShown()
    {
        _shownTimer += Clock.RealFrameTime;
        if (!IsFadeOut || _shownTimer < _setFadeInTime + _MinFadeInAfterTime - Tolerance)
            return;
        _fadeTimer += Clock.RealFrameTime;
        if (_fadeTimer >= _setFadeOutTime - Tolerance)
            ForceEnd();
        else
            ShowShare(1 - _fadeTimer / _setFadeOutTime);
    }

    private void ReleaseTouches()
    {
        _touchGuard?.Dispose();
        _touchGuard = null;
    }
}
