using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Keeps touches from the screens while something is under way. Covers catch every touch, locks make buttons do nothing;
/// both are counted. Prefer a <see cref="TouchGuardScope"/> to counting by hand.
/// </summary>
public sealed class TouchGuardManager : PersistentSingleton<TouchGuardManager>
{
    private SceneObject? objTouchCover;

    public int CoverCount { get; private set; }

    public bool IsGuardScreen => CoverCount > 0;

    public int ButtonFlagCount { get; private set; }

    public bool IsButtonFlag => ButtonFlagCount > 0;

    /// <summary>How often the covers were reset; what was taken before a reset is not given back after it.</summary>
    internal int CoverResets { get; private set; }

    /// <inheritdoc cref="CoverResets"/>
    internal int ButtonFlagResets { get; private set; }

    /// <summary>Hides the screens from touches: one cover more.</summary>
    public void Hide() => CoverCount++;

    /// <summary>One cover less.</summary>
    public void Show() => CoverCount--;

    public void ResetGuardScreen()
    {
        CoverCount = 0;
        CoverResets++;
    }

    public void AddFlagCounter() => ButtonFlagCount++;

    public void SubFlagCounter() => ButtonFlagCount--;

    public void ResetFlagCounter()
    {
        ButtonFlagCount = 0;
        ButtonFlagResets++;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        UpdateTouchCover();
    }

    /// <summary>Late enough to see all changes of this frame, early enough for the touches of the next.</summary>
    protected override void OnLateFrame() => UpdateTouchCover();

    private void UpdateTouchCover()
    {
        if (objTouchCover == null || objTouchCover.IsOn == IsGuardScreen)
            return;
        objTouchCover.IsOn = IsGuardScreen;
        if (IsGuardScreen)
            TextField.Edited?.Release();
    }
}
