using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Darkens what lies behind a dialog. A tap on it is that dialog's back key.</summary>
public class BlackoutBackScreen : Component
{
    private Button button = null!;
    private Canvas? canvas;

    public Action? ClickScreenAction { get; set; }

    public bool SetInteractive
    {
        set => button.IsInteractable = value;
    }

    public void OnClickScreen() => ClickScreenAction?.Invoke();

    /// <summary>Lifts the screen to where the dialog's own canvas lies.</summary>
    public void CanvasSetting(int order)
    {
        if (canvas == null)
            return;
        canvas.IsOn = true;
        canvas.SortingLayer = SortingLayer.Named(DefineLayers.CONST_LAYER_UI);
        canvas.Order = order;
    }

    protected override void OnEnabled()
    {
        if (canvas != null)
            canvas.IsOn = false;
    }
}
