using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What hangs over the enemy.</summary>
public sealed partial class EnemyManager
{
    private const float BarTime = 37 / 60f, SmallestBar = 0.1f;

    private EnemyUIBase? _ui;
    private float _hpView, _hpForView;

    public EnemyChargeCancelBar? ChargeCancelBar => _ui?.ChargeCancelBar;

    /// <summary>Marks on its bar how much damage breaks its charge off.</summary>
    public void ShowChargeCancelBar(int cancelDamage) => ChargeCancelBar?.Show(_hpmax, _hp, cancelDamage);

    public void HideChargeCancelBar() => ChargeCancelBar?.Hide();

    /// <summary>Its bar has not yet reached what is left; one that is not shown is still.</summary>
    public bool isHPBarMove() => _ui is { IsActive: true } && !_isDefeating && (_hpView != _hpForView || _hpForView != _hp);

    /// <summary>Lets the bar go to what is left.</summary>
    public void HPViewUpdate()
    {
        _hpForView = _hp;
        OnBlowSeenEvent?.Invoke();
    }

    /// <summary>Another player's blow is seen at once; what the own party does at the same time has its own moment.</summary>
    internal void ShowLossForCoop(int damage) => _hpForView = Math.Clamp(_hpForView - damage, _hp, _hpmax);

    public void SetUI(bool on)
    {
        if (_ui != null)
            _ui.Object.IsOn = on && !_isAway && !isHP0() && !IsStandIn;
    }

    private void MoveHpBar()
    {
        if (_hpView == _hpForView || _ui is not { IsActive: true })
            return;
        var step = _hpmax / BarTime * Clock.FrameTime;
        _hpView = MathF.Abs(_hpForView - _hpView) <= step ? _hpForView : _hpView + MathF.CopySign(step, _hpForView - _hpView);
        ShowHp();
    }

    private void ShowHpAtOnce()
    {
        _hpView = _hpForView = _hp;
        ShowHp();
    }

    /// <summary>A living enemy never shows an empty bar.</summary>
    private void ShowHp() => _ui?.ShowHp(_hpView < 1 ? 0 : Math.Max(SmallestBar, _hpView / _hpmax));
}
