using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Two bars: the front one jumps to what is left, the one behind holds for a moment and then drains, so that a blow leaves a
/// trace. Healing fills the front bar softly. The last third blinks.
/// </summary>
public sealed class PartyHPGauge : Component, IForShow
{
    private const float HoldTime = 1 / 3f, DrainTime = 1 / 3f, RecoveryTime = 2 / 3f, BlinkShare = 0.3f, SmallestBar = 0.03f;

    private readonly Image _greenGauge = null!, _redGauge = null!, _blinkGauge = null!;
    private readonly Label _text = null!;
    private int _greenhp, _redhp, _hpmax = 1;
    private int _largestGap, _beforeRecoveryHP;
    private float _time;
    private bool _isRecovering;

    public bool isGaugeMove => _greenhp != _redhp;

    public bool IsBlinking => _blinkGauge.Object.IsOn;

    public void SetHPGaugeAll(int hp, int max)
    {
        _hpmax = Math.Max(1, max);
        _greenhp = _redhp = hp;
        _isRecovering = false;
        _time = 0;
        Show();
    }

    public void SetHPGaugeByDamageOrRecovery(int hp)
    {
        if (hp > _greenhp)
        {
            (_isRecovering, _beforeRecoveryHP, _redhp, _time) = (true, _greenhp, hp, 0);
            return;
        }
        if (!isGaugeMove)
            _time = 0;
        _isRecovering = false;
        _greenhp = hp;
        _largestGap = Math.Max(_largestGap, _redhp - hp);
    }

    protected override void OnFrame()
    {
        if (!isGaugeMove)
            return;
        _time += Clock.FrameTime;
        if (_isRecovering)
        {
            _isRecovering = _time < RecoveryTime;
            _greenhp = _isRecovering ? (int)Math.Ceiling(float.Lerp(_beforeRecoveryHP, _redhp, _time / RecoveryTime)) : _redhp;
        }
        else if (_time >= HoldTime)
            _redhp -= Math.Clamp((int)Math.Ceiling(Clock.FrameTime / DrainTime * _largestGap), 1, _redhp - _greenhp);
        Show();
    }

    private void Show()
    {
        _text.Text = $"{_redhp} / {_hpmax}";
        _greenGauge.FillAmount = Share(_greenhp);
        _redGauge.FillAmount = Share(_redhp);
        _blinkGauge.Object.IsOn = _greenGauge.FillAmount <= BlinkShare;
        _blinkGauge.FillAmount = _greenGauge.FillAmount;
    }

    /// <summary>As long as anything is left, some of the bar is seen.</summary>
    private float Share(int hp) => hp < 1 ? 0 : MathF.Max(SmallestBar, (float)hp / _hpmax);
}
