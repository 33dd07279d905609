using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A bar that runs to its value, as fast as it would fill in the given time. What goes beyond its most, a second bar shows.</summary>
public class UIGauge : Slider
{
    private const float Unnoticeable = 1e-6f;

    protected UIGauge? extends;
    protected Label? valueText;
    protected Label? maxText;
    protected bool text_attach_gauge;
    protected float attach_dulation;
    protected SceneObject? gauge;
    protected SceneObject? num;

    private float _secondsForAll;
    private Action? _onFinished;
    private bool _isFinished = true;

    public float GetMaxValue { get; private set; } = float.MaxValue;

    /// <summary>The value that is shown.</summary>
    public float GetNowValue { get; private set; }

    /// <summary>The value to which the bar runs.</summary>
    public float GetToValue { get; private set; }

    public bool isPlaying => MathF.Abs(GetNowValue - GetToValue) > Unnoticeable;

    public void SetMAX(float in_max)
    {
        GetMaxValue = in_max;
        maxText?.Text = $"/{in_max}";
        extends?.SetMAX(in_max);
    }

    /// <param name="duration">Seconds in which the whole bar would fill; 0 shows the value at once and calls nothing.</param>
    public void SetValue(float in_value, float duration = 0, Action? onFinished = null)
    {
        (_secondsForAll, GetToValue, _onFinished, _isFinished) = (duration, in_value, onFinished, duration == 0);
        if (_isFinished)
            GetNowValue = in_value;
        valueText?.Text = $"{GetNowValue}";
        if (_isFinished)
            ShowNow();
    }

    /// <summary>Shows a value without its fraction; a run goes on from there.</summary>
    public void SetValueTextParamFloor(float in_value)
    {
        GetNowValue = in_value;
        valueText?.Text = $"{MathF.Floor(in_value)}";
        ShowNow();
    }

    /// <summary>Ends a run where it is.</summary>
    public void Stop() => GetToValue = GetNowValue;

    public void Show() => Fill?.IsOn = true;

    public void Hide() => Fill?.IsOn = false;

    protected override void OnFrame()
    {
        if (_isFinished)
            return;
        if (isPlaying)
        {
            var step = GetMaxValue * Clock.FrameTime / _secondsForAll;
            GetNowValue = GetNowValue < GetToValue ? MathF.Min(GetNowValue + step, GetToValue) : MathF.Max(GetNowValue - step, GetToValue);
            ShowNow();
        }
        if (isPlaying)
            return;
        _isFinished = true;
        _onFinished?.Invoke();
    }

    private void ShowNow()
    {
        PlaceNumber();
        Fill?.IsOn = GetNowValue > 0;
        Share = Math.Clamp(GetNowValue / GetMaxValue, 0, 1);
        extends?.SetValue(GetNowValue > GetMaxValue ? GetNowValue % GetMaxValue : 0);
    }

    private void PlaceNumber()
    {
        if (text_attach_gauge && gauge?.Rectangle is { } bar && num != null)
            num.Position = num.Position with { X = bar.Size.X / 2 + gauge.Position.X + attach_dulation + (valueText?.OwnSize.X ?? 0) };
    }
}
