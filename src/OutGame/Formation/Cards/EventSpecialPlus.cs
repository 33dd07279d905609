/*
 * Shows an event bonus in per cent and tells whether it enters a sum. The Draw methods set look,
 * number and support flag together and turn the mark on; AnDraw hides it. SumEffectingValue later
 * reads this state back, partly from the scene objects themselves, so switching those objects
 * elsewhere changes the sum too.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The bonus of a character in an event: a look for one that counts and one for one that does not.</summary>
public sealed class EventSpecialPlus : Component
{
    private const float SupportRate = 0.5f;

    private Label m_pointValueText = null!;
    private SceneObject m_effectingObj = null!;
    private SceneObject m_noteffectingObj = null!;
    private int m_currentPoint;

    /// <summary>Somebody else's character counts in every sum.</summary>
    private bool isAddTarget;

    /// <summary>In per cent.</summary>
    public int CurrentPoint
    {
        get => m_currentPoint;
        set
        {
            m_currentPoint = value;
            // The sign is written apart in its own size, hence Math.Abs: -5 gives a minus and then
            // 5%, and 0 gets a plus.
            m_pointValueText.Text = $"<size=44>{(value < 0 ? '-' : '+')}</size>{Math.Abs(value)}%";
        }
    }

    public bool IsEffecting
    {
        get => m_effectingObj.IsOn;
        set
        {
            (m_effectingObj.IsOn, m_noteffectingObj.IsOn) = (value, !value);
            m_pointValueText.Color = DefineFontColor.GetFontColor(value ? DefineFontColor.FontColor.ORVEL_WHITE : DefineFontColor.FontColor.ORVEL_BLACK).Color;
        }
    }

    public bool IsView { get => Object.IsOn; set => Object.IsOn = value; }

    /// <summary>
    /// Hiding is enough to leave the sum, although the number stays; a shown support bonus counts
    /// even when it is not effecting.
    /// </summary>
    public bool IsSumPointTarget => IsView && (isAddTarget || IsEffecting);

    /// <summary>
    /// The cast cuts towards zero: 15 gives 7 and -15 gives -7.
    /// </summary>
    public static int GetSupportPoint(int basePoint) => (int)(basePoint * SupportRate);

    public static int SumEffectingValue(IEnumerable<EventSpecialPlus?>? marks) =>
        (marks ?? []).Sum(mark => mark is { IsSumPointTarget: true } ? mark.CurrentPoint : 0);

    /// <summary>
    /// OfType drops null items, so the selector never gets one; a null list comes out as 0.
    /// </summary>
    public static int SumEffectingValue<T>(IEnumerable<T?>? items, Func<T, EventSpecialPlus?>? selector) where T : class =>
        selector == null ? 0 : SumEffectingValue(items?.OfType<T>().Select(selector));

    public void DrawValue(bool isEffecting, int plusValue) => Draw(isEffecting, plusValue, isSupport: false);

    /// <summary>Shows half of the bonus.</summary>
    public void DrawValueSupport(bool isEffecting, int plusValue) => Draw(isEffecting, GetSupportPoint(plusValue), isSupport: true);

    /// <summary>Hides a bonus of 0; false when it does.</summary>
    public bool TryDrawValue(bool isEffecting, int plusValue)
    {
        DrawValue(isEffecting, plusValue);
        // Must follow DrawValue, which turns the mark on whatever the number.
        return IsView = plusValue != 0;
    }

    /// <inheritdoc cref="TryDrawValue"/>
    public bool TryDrawValueSupport(bool isEffecting, int plusValue)
    {
        DrawValueSupport(isEffecting, plusValue);
        return IsView = plusValue != 0;
    }

    public void AnDraw() => IsView = isAddTarget = false;

    private void Draw(bool isEffecting, int value, bool isSupport)
    {
        (IsEffecting, CurrentPoint, isAddTarget) = (isEffecting, value, isSupport);
        IsView = true;
    }
}
