using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The show of a disturbance; its clip tells when something is due.</summary>
public class DisturbEffectControllerBase : Component
{
    private const float HideTime = 0.5f, ShowTime = 1, Afterglow = 1;

    private readonly Dictionary<DisturbMoment, Action> _due = [];

    /// <summary>Covers the picture, however far the camera looks.</summary>
    private readonly bool _fillsView;
    private OrvelBattleMain _battle = null!;
    private Action? _whenOver;
    private bool _isOneShot;
    private float _shown = 1;

    /// <summary>Mirrored, for what comes from the other side.</summary>
    public bool IsFlipped { get; set; }

    /// <summary>Its own size; what hangs over the field shrinks away meanwhile.</summary>
    public float Size { get; set; } = 1;

    /// <summary>Makes way while the party attacks.</summary>
    public bool isHiddenWhilePlayerAttack { get; set; }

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
    public virtual void EnemyDisturb_BlackBGEnd()
    {
        TellOver();
        if (_isOneShot)
            Object.Destroy(after: Afterglow);
    }

    internal void Init(OrvelBattleMain battle, bool isOneShot, Action? whenOver) => (_battle, _isOneShot, _whenOver) = (battle, isOneShot, whenOver);

    /// <summary>Nobody waits for the show any more.</summary>
    protected void TellOver()
    {
        var whenOver = _whenOver;
        _whenOver = null;
        whenOver?.Invoke();
    }

    protected override void OnDisabled() => TellOver();

    protected override void OnLateFrame()
    {
        var isAway = _battle.isDisturbHideMode() || (isHiddenWhilePlayerAttack && _battle.playerActionController.isPlayerAttackAction);
        _shown = _battle.isOrvelViewMode ? 0 : Math.Clamp(_shown + (isAway ? -Clock.FrameTime / HideTime : Clock.FrameTime / ShowTime), 0, 1);
        var scale = _shown * Size * (_fillsView ? _battle.mainCamera.Size / _battle.BaseCameraSize : 1);
        Object.Scale = new(IsFlipped ? -scale : scale, scale);
    }
}
