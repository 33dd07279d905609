namespace Orvel.Game;

public partial class ExtendsScrollView
{
    private bool HasIndexes => _controller != null && _cellCount > 0 && _layout == Layout.Vertical;

    /// <summary>The item at the top; a fraction when it is partly out of sight.</summary>
    public float GetTopIndex => HasIndexes ? Math.Max(0, Scrolled) / Step : 0;

    public void SetFocusTop() => verticalNormalizedPosition = 1;

    /// <summary>
    /// Moves the list until this item is at the top, as far as it goes. The cells come along at once: nobody tells them of a list
    /// that stood there before it was filled anew.
    /// </summary>
    public void SetFocusIndexByTop(float topIndex)
    {
        var hidden = ContentLength - ScrollViewPort.Size.Y;
        if (!HasIndexes || hidden <= 0)
            return;
        verticalNormalizedPosition = Math.Clamp((hidden - Step * topIndex) / hidden, 0, 1);
        Redraw();
    }

    /// <summary>Holds the list at an item while its screen builds itself anew.</summary>
    public ScrollLockHandler GetLockHandler(float focusIndex) => new(this, focusIndex);

    public ScrollLockHandler GetLockHandlerByCurrentIndex() => new(this);
}
