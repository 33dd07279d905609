using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Zooms the content of a scroll area between two fingers; what lies between them stays there.</summary>
public class PinchUI : Component
{
    protected ScrollArea scrollView = null!;

    /// <summary>The least and the greatest scale during a pinch.</summary>
    protected Vector2 rangeScale = new(1, 2);

    /// <summary>Where the scale goes afterwards.</summary>
    protected Vector2 rangeLimitedScale = new(1, 2);
    protected float rweenSecond = 2;

    private Vector2 _middle;
    private float _distanceAtScaleOne;
    private bool _isPinching;

    public float Scale => scrollView.Content.Scale.X;

    /// <summary>Grows or shrinks the content about the middle of the last pinch.</summary>
    public void UpdateScaling(float scale)
    {
        var content = scrollView.Content;
        var before = content.FromScreen(_middle);
        content.Scale = new Vector2(scale);
        content.Position += (content.FromScreen(_middle) - before) * scale;
    }

    protected override void OnEnabled() => Input.AllowsSecondTouch = Input.ImitatesPinch = true;

    protected override void OnDisabled()
    {
        Input.AllowsSecondTouch = Input.ImitatesPinch = false;
        if (_isPinching)
            End();
    }

    protected override void OnFrame()
    {
        var touches = Input.Touches;
        if (touches.Length < 2)
        {
            if (_isPinching)
                End();
            return;
        }
        var distance = Vector2.Distance(touches[0].Position, touches[1].Position);
        if (_isPinching)
            UpdateScaling(Math.Clamp(distance / _distanceAtScaleOne, rangeScale.X, rangeScale.Y));
        else
            Begin((touches[0].Position + touches[1].Position) / 2, distance);
    }

    private void Begin(Vector2 middle, float distance)
    {
        Tween.StopAll(Object);
        (_middle, _distanceAtScaleOne, _isPinching) = (middle, MathF.Max(distance, 1) / Scale, true);
        scrollView.IsOn = false;
    }

    private void End()
    {
        _isPinching = false;
        scrollView.IsOn = true;
        Tween.Number(Object, Scale, Math.Clamp(Scale, rangeLimitedScale.X, rangeLimitedScale.Y), rweenSecond, UpdateScaling);
    }
}
