using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Darkens what lies behind a dialog. A tap on it is that dialog's back key.</summary>
public class BlackoutBackScreen : Component
{
    private Button button = null!;
    private const float ComingTime = 4 / 30f, LeavingTime = 0.2f;

    private Canvas? canvas;
    private Tween? _fade;
    private double _closedAt;

    public Action? ClickScreenAction { get; set; }

    public bool SetInteractive
    {
        set
        {
            button.IsInteractable = value;
            if (!value)
                _closedAt = Clock.RealTime;
        }
    }

    /// <summary>It lies nearly everywhere: whoever has tapped on there since before the dialog came does not mean it.</summary>
    public void OnClickScreen()
    {
        if (!Input.IsTapFrom(_closedAt))
            ClickScreenAction?.Invoke();
    }

    /// <summary>Lifts the screen to where the dialog's own canvas lies.</summary>
    public void CanvasSetting(int order)
    {
        if (canvas == null)
            return;
        canvas.IsOn = true;
        canvas.SortingLayer = SortingLayer.Named(DefineLayers.CONST_LAYER_UI);
        canvas.Order = order;
    }

    /// <summary>Goes along with the last dialog, which is on its way out.</summary>
    public void Leave() => FadeTo(0, LeavingTime);

    /// <summary>Another dialog has come meanwhile.</summary>
    public void Stay()
    {
        if (_fade != null)
            FadeTo(1, ComingTime);
    }

    protected override void OnEnabled()
    {
        if (_fade != null)
            FadeTo(1, 0);
        _fade = null;
        if (canvas != null)
            canvas.IsOn = false;
    }

    private void FadeTo(float alpha, float seconds)
    {
        Tween.StopAll(Object);
        _fade = Tween.Fade(Object, alpha, seconds);
    }
}
