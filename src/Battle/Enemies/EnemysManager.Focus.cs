using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// What the cameras do with the enemies. They have a camera of their own; for an attack they change over to the effect camera,
/// which brings the target to the top of the tower.
/// </summary>
public sealed partial class EnemysManager
{
    private const float FadeOutTime = 0.3f, FadeInTime = 0.5f;

    private readonly Camera _enemyCamera = null!;

    /// <summary>An attack has lifted the enemies to the effect camera.</summary>
    internal bool IsOnEffectLayer { get; private set; }

    internal ObjectLayer BodyLayer => ObjectLayer.Named(IsOnEffectLayer ? "Effect3D" : "Enemy");

    private Camera EffectCamera => battlemainobj.effect3DCamera;

    public void ChangeLayerEnemyToEffect(float effectCameraSize)
    {
        if (IsOnEffectLayer)
            return;
        IsOnEffectLayer = true;
        foreach (var enemy in EnemyList)
        {
            enemy.Home = EffectCamera.FromScreen(_enemyCamera.ToScreen(enemy.Home));
            enemy.ViewScale = effectCameraSize / _enemyCamera.Size;
            enemy.PlaceBody();
        }
    }

    public void ChangeLayerEffectToEnemy()
    {
        IsOnEffectLayer = false;
        foreach (var enemy in EnemyList)
            enemy.ReturnHome();
    }

    /// <summary>Hides all but the target.</summary>
    public void TurnOffObjects(EnemyManager focus)
    {
        SetUI(false);
        foreach (var enemy in GetEnemyAliveList().Where(x => x != focus))
            enemy.EnemyForEffectObj?.FadeTo(0, FadeOutTime);
    }

    /// <summary>Brings everybody back to where they stood; who is left of a wave closes up.</summary>
    public void SetToBeforeFocusPos(float duration) => Start(ReturnFromFocus(duration));

    internal Camera CameraOf(EnemyForEffect body) => body.Object.Layer == ObjectLayer.Named("Enemy") ? _enemyCamera : EffectCamera;

    private IEnumerator ReturnFromFocus(float duration)
    {
        if (!isBossWave())
            CloseUp(isSoft: false);
        foreach (var enemy in GetEnemyAliveList())
            enemy.EnemyForEffectObj?.FadeTo(1, FadeInTime);
        var ways = GetEnemyAliveList().ConvertAll(static x => (Enemy: x, From: x.Home));
        for (var time = Clock.RealFrameTime; time < duration || battlemainobj.uimanager.IsShowingDamage; time += Clock.RealFrameTime)
        {
            foreach (var (enemy, from) in ways)
                enemy.Home = Vector2.Lerp(from, OwnPlace(enemy), Math.Min(1, time / duration));
            yield return null;
        }
        foreach (var (enemy, _) in ways)
        {
            enemy.Home = OwnPlace(enemy);
            enemy.SetUI(true);
        }
        battlemainobj.CameraMoveObj.IsFocusCenterProcess = false;
    }

    /// <summary>Where it stands without an attack, as the effect camera sees it, which is on its way back as well.</summary>
    private Vector2 OwnPlace(EnemyManager enemy) => EffectCamera.FromScreen(_enemyCamera.ToScreen(enemy.GetTargetImagePos()));
}
