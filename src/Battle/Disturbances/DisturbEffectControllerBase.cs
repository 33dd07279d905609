using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The show of a disturbance; its clip tells when something is due.</summary>
public class DisturbEffectControllerBase : Component
{
    private readonly Dictionary<DisturbMoment, Action> _due = [];

    /// <summary>Covers the picture, however far the camera looks.</summary>
    private readonly bool _fillsView;
    private OrvelBattleMain _battle = null!;
    private Action? _whenOver;
    private bool _isOneShot;

    /// <summary>Mirrored, for what comes from the other side.</summary>
    internal bool IsFlipped { get; set; }

    /// <summary>Does something at a moment of the show, once.</summary>
    public DisturbEffectControllerBase At(DisturbMoment moment, Action action)
    {
        _due.Add(moment, action);
        return this;
    }

    /// <summary>Told by the clip.</summary>
    public void Reach(DisturbMoment moment)
    {
        if (_due.Remove(moment, out var action))
            action();
    }

    /// <summary>Told by the clip: the field lights up again.</summary>
    public void EnemyDisturb_BlackBGEnd()
    {
        var whenOver = _whenOver;
        _whenOver = null;
        whenOver?.Invoke();
        if (_isOneShot)
            Object.Destroy();
    }

    internal void Init(OrvelBattleMain battle, bool isOneShot, Action? whenOver) => (_battle, _isOneShot, _whenOver) = (battle, isOneShot, whenOver);

    protected override void OnLateFrame()
    {
        if (!_fillsView)
            return;
        var scale = _battle.isDisturbHideMode() ? 0 : _battle.mainCamera.Size / _battle.BaseCameraSize;
        Object.Scale = new(IsFlipped ? -scale : scale, scale);
    }
}
