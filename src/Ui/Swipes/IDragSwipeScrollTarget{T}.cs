namespace Orvel.Game;

/// <summary>Draws what a strip of pages shows.</summary>
public interface IDragSwipeScrollTarget<TDragment>
{
    /// <summary>False while the strip must stand still.</summary>
    bool CanDragingAndSwiping();

    /// <summary>The strip begins to move.</summary>
    void OnBeginDrag();

    /// <summary>This item is on its way to the middle.</summary>
    void OnChosen(int index)
    {
    }

    /// <summary>The strip stands; its middle page shows this item.</summary>
    void OnEndControll(TDragment dragment, int index);

    void SetDraw(TDragment dragment, int index);
}
