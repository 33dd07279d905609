/*
 * Draws the shared fever gauge and passes a tap on only when it is full and not resting. Show
 * either drops to a lower value at once or starts a tween that moves the gauge through Draw and
 * ends in ShowRisen. SetEnable is called each frame and switches between resting and inviting a
 * tap.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What all have filled together. Full, it can be pressed.</summary>
public sealed class CoopFeverButtonView : Component
{
    private const float FEVER_GAUGE_AMOUNT_DURATION = 0.5f, Swell = 0.2f;

    private readonly InMainGameButton button = null!;
    private readonly ClipPlayer feverButtonAnimation = null!, feverGaugeAnimation = null!;
    private readonly Image feverGaugeFills = null!;
    private readonly Label feverGaugeValueLabel = null!;
    private readonly Dimmer _dimmer = null!;

    /// <summary>
    /// _amount is the last value told, _shown the one drawn, which lags behind while the gauge
    /// rises.
    /// </summary>
    private float _amount, _shown;
    private bool _isResting;
    private Tween? _rise;

    public bool IsPressed => button.onButtonDown;

    public void SetUp(Action pressed) => button.SetUpPointerUpCheck(() =>
    {
        // Goes by the drawn value, so a gauge still counting up to 100 cannot be pressed yet.
        if (_shown < 1 || _isResting)
            return;
        feverButtonAnimation.Play("UI_FeverButton_PushEffect");
        pressed();
    });

    /// <summary>Full, it waits until the player holds a block again.</summary>
    public void SetEnable(bool on)
    {
        _dimmer.IsLit = on || _shown < 1;
        // _isResting is the opposite of the last on, so equal values mean a change; otherwise the
        // clip would restart each frame.
        if (_isResting != on)
            return;
        _isResting = !on;
        ShowFull();
    }

    public void Release() => button.onButtonDown = false;

    /// <param name="percent">It counts up, but falls at once.</param>
    public void Show(int percent)
    {
        var amount = percent / 100f;
        if (amount == _amount)
            return;
        _amount = amount;
        _rise?.Cancel();
        // Compared with what is drawn: told 40 on the way to 80 with 60 drawn, it falls to 40.
        if (amount < _shown)
        {
            feverGaugeAnimation.Play("UI_FeverButton_Charge_Reset");
            Draw(amount);
            return;
        }
        feverGaugeAnimation.Play("UI_FeverButton_Charge_Start");
        var before = _shown;
        // Runs from -0.2 / 0.5 = -0.4 to 1 in 0.7 seconds. The negative part is clamped to 0, so
        // the gauge stands still for 0.2 seconds and then fills in 0.5.
        _rise = Tween.Number(Object, -Swell / FEVER_GAUGE_AMOUNT_DURATION, 1, Swell + FEVER_GAUGE_AMOUNT_DURATION, share => Draw(float.Lerp(before, amount, Math.Max(0, share))))
            .With(Ease.Linear).Then(() => ShowRisen().Forget(this));
    }

    private async Task ShowRisen()
    {
        feverGaugeAnimation.Play(_shown < 1 ? "UI_FeverButton_Charge_End" : "UI_FeverButton_Charge_Full");
        await feverGaugeAnimation.WaitForEnd();
        ShowFull();
    }

    /// <summary>It asks for a tap only while it hears one.</summary>
    private void ShowFull()
    {
        // The gauge may have dropped while ShowRisen waited for its clip.
        if (_shown < 1)
            return;
        if (_isResting)
            feverGaugeAnimation.Show("UI_FeverButton_Charge_Reset", float.MaxValue);
        else
            feverGaugeAnimation.Play("UI_FeverButton_Charge_Full_loop");
    }

    private void Draw(float amount)
    {
        _shown = amount;
        feverGaugeFills.FillAmount = amount;
        feverGaugeValueLabel.Text = $"{(int)MathF.Round(amount * 100)}";
    }
}
