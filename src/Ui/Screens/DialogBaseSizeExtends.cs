/*
 * Gives a dialog's frame its size: a subclass names one through GetDialogSize, and FitDialogSize
 * passes it to the matching OnSelect method, which a subclass may override.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A dialog whose frame has one of three sizes.</summary>
public abstract class DialogBaseSizeExtends : Dialogbase
{
    protected SceneObject dialogRect = null!;

    public abstract DialogSize GetDialogSize { get; }

    /// <summary>
    /// Needs dialogRect to be set and to have a Rectangle. Nothing in this class calls it.
    /// </summary>
    public void FitDialogSize()
    {
        switch (GetDialogSize)
        {
            case DialogSize.Small:
                OnSelectSmall();
                break;
            case DialogSize.Medium:
                OnSelectMedium();
                break;
            case DialogSize.Large:
                OnSelectLarge();
                break;
        }
    }

    protected virtual void OnSelectSmall() => dialogRect.Rectangle!.Size = new Vector2(100, 100);

    /// <summary>
    /// As wide as the large frame; only the height differs, 1250 against 1580.
    /// </summary>
    protected virtual void OnSelectMedium() => dialogRect.Rectangle!.Size = new Vector2(1078, 1250);

    protected virtual void OnSelectLarge() => dialogRect.Rectangle!.Size = new Vector2(1078, 1580);
}
