using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A button that a badge can hang on.</summary>
public class ExtendsBadgeButton : ExtendsButton
{
    private SceneObject m_badgeObj = null!;

    public virtual void SetBadge(bool isOn) => m_badgeObj.IsOn = isOn;

    /// <summary>
    /// Earlier listeners of both kinds go, since SetTapEvent empties them first; without longTap
    /// the button has no long tap.
    /// </summary>
    public void SetBageAndEvent(bool isOn, Action? shortTap, Action? longTap = null)
    {
        SetBadge(isOn);
        SetTapEvent(shortTap, longTap);
    }

    /// <summary>
    /// Goes through the virtual SetBadge, so overrides hear of it.
    /// </summary>
    public void SetEmpty_TapEvent_Badge()
    {
        SetBadge(false);
        SetEmpty_TapEvent();
    }
}
