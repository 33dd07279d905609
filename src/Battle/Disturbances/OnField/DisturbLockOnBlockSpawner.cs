using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Sights that an enemy has set on the structure. At the end of the turn a block falls from there.</summary>
public sealed class DisturbLockOnBlockSpawner : DisturbObject
{
    private const float OpenTime = 3;

    private readonly SceneObject? ViewBaseObj;
    private DisturbEffectControllerBase? _sights;

    public override int StatusType => FieldStatusManager.FieldStatus.FIELDSTATUS_LOCKON_FALLBLOCK;

    public Vector2 GetSpawnPos() => Object.WorldPosition;

    /// <summary>The way down hides in a pause; the sights stay.</summary>
    public void ViewPause(bool isPaused) => ViewBaseObj?.IsOn = !isPaused;

    protected override void Appear(Action? whenThere)
    {
        isAppeared = true;
        _sights = Effects.Play(EnemyDisturbEffectManager.EnemyDisturb.Lockon, isOneShot: false, whenThere);
        _sights.isHiddenWhilePlayerAttack = true;
        _sights.Object.Position = basePos;
    }

    protected override void Restore() { }

    protected override void Leave()
    {
        if (_sights.IsAlive())
        {
            _sights.Object.Destroy();
            var open = Effects.Play(EnemyDisturbEffectManager.EnemyDisturb.Lockon_02, isOneShot: false, null);
            open.Object.Position = basePos;
            open.Object.Destroy(after: OpenTime);
        }
        Object.Destroy();
    }
}
