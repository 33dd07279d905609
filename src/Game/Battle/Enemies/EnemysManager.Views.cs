using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// What the cameras do with the enemies. They have a camera of their own; for an attack they change over to the effect camera,
/// which brings the target to the top of the tower.
/// </summary>
public sealed partial class EnemysManager
{
    private const float FadeOutTime = 0.3f, FadeInTime = 0.5f, TimeOfReturn = 0.5f;
    private const float WhiteOutStart = 0.5f, WhiteOutStill = 1, WhiteOutEnd = 1.5f;
    private const int EarliestRun = 2, LatestRun = 5;

    private readonly Camera _enemyCamera = null!;
    private readonly Prefab _landing = null!;
    private readonly ClipPlayer _whiteFlash = null!;

    /// <summary>The player may see whom the party aims at.</summary>
    public bool IsTargetCursorShown { get; set; } = true;

    /// <summary>An attack has lifted the enemies to the effect camera.</summary>
    internal bool IsOnEffectLayer { get; private set; }

    internal ObjectLayer BodyLayer => ObjectLayer.Named(IsOnEffectLayer ? "Effect3D" : "Enemy");

    private Camera EffectCamera => battlemainobj.effect3DCamera;

    public bool isHPBarMove() => Enemies().Any(static x => x.isHPBarMove());

    public bool isTargetButtonDown() => Enemies().Any(static x => x.isTargetButtonDown);

    public void targetButtonDownReflesh()
    {
        foreach (var enemy in Enemies())
            enemy.targetButtonDownReflesh();
    }

    public void SetUI(bool on)
    {
        foreach (var enemy in Enemies())
            enemy.SetUI(on);
    }

    public void SetVisibleForPlaying(bool visible)
    {
        Object.Scale = visible ? Vector2.One : Vector2.Zero;
        foreach (var enemy in Enemies())
            if (!enemy.isHP0())
                enemy.EnemyForEffectObj?.Object.IsOn = visible;
    }

    public void AllUnvisible() => SetVisibleForPlaying(false);

    public void PlayEffectAll(EnemyEffect effect)
    {
        foreach (var enemy in GetEnemyAliveList())
            enemy.EnemyForEffectObj?.PlayEffect(effect);
    }

    /// <summary>Runs from the growing tower, and is there again when the camera has followed.</summary>
    public void StartRunAwayEffect()
    {
        battlemainobj.CameraMoveObj.IsMainCameraCorrection = GetEnemyAliveCount() == 0;
        battlemainobj.PlaySEMain("se_enemy_appear");
        battlemainobj.enemyActionController.EnemyRunAwayEffectStart();
        foreach (var enemy in GetEnemyAliveList())
            Start(RunAway(enemy));
    }

    public void ChangeLayerEnemyToEffect(float effectCameraSize)
    {
        if (IsOnEffectLayer)
            return;
        IsOnEffectLayer = true;
        foreach (var enemy in Enemies())
        {
            enemy.Home = EffectCamera.FromScreen(_enemyCamera.ToScreen(enemy.Home));
            enemy.ViewScale = effectCameraSize / _enemyCamera.Size;
            enemy.PlaceBody();
        }
    }

    internal Camera CameraOf(EnemyForEffect body) => body.Object.Layer == ObjectLayer.Named("Enemy") ? _enemyCamera : EffectCamera;

    public void ChangeLayerEffectToEnemy()
    {
        IsOnEffectLayer = false;
        foreach (var enemy in Enemies())
            enemy.ReturnHome();
    }

    /// <summary>Hides all but the target.</summary>
    public void TurnOffObjects(EnemyManager focus)
    {
        SetUI(false);
        foreach (var enemy in GetEnemyAliveList().Where(x => x != focus))
            enemy.EnemyForEffectObj?.FadeTo(0, FadeOutTime);
    }

    /// <summary>Brings everybody back to where they stood.</summary>
    public void SetToBeforeFocusPos(float duration) => Start(ReturnFromFocus(duration));

    internal void FlashWhite() => _whiteFlash.Play();

    /// <summary>A boss vanishes in the light.</summary>
    internal void WhiteOut()
    {
        if (FadeManager.InstanceOrNone is { } fades)
            Start(WhiteOut(fades));
    }

    /// <summary>A column of light where a beaten enemy has left the picture.</summary>
    internal void ShowLanding(EnemyForEffect body) => _landing.Make().WorldPosition = body.Object.WorldPosition;

    /// <summary>Nobody stays without the boss, and with the last wave the field is cleared for the result.</summary>
    internal void EnemyDefeated()
    {
        if (!isDefeatWave())
            return;
        foreach (var enemy in Enemies())
            enemy.GiveUpWithBoss();
        if (!isLastWave())
            return;
        battlemainobj.fieldStatusManagerObj.ClearedReset();
        battlemainobj.blockController.RockBlockAllForResultOrvelView(true);
    }

    /// <summary>If the battle is won with it, the result takes the white away when it is ready.</summary>
    private IEnumerator WhiteOut(FadeManager fades)
    {
        fades.WhiteFadeIn(WhiteOutStart);
        yield return Wait.Seconds(WhiteOutStart + WhiteOutStill);
        if (!battlemainobj.uimanager.isWinUIView)
            fades.WhiteFadeOut(WhiteOutEnd);
    }

    /// <summary>Not all at once.</summary>
    private IEnumerator RunAway(EnemyManager enemy)
    {
        for (var frames = battlemainobj.RandamRangeForMultiInt(EarliestRun, LatestRun + 1, enemy.manageNum); frames > 0; frames--)
            yield return null;
        enemy.RunAway();
        yield return Wait.Seconds(TimeOfReturn * 2);
        if (!enemy.isHP0())
            enemy.Appear();
    }

    private IEnumerator ReturnFromFocus(float duration)
    {
        foreach (var enemy in GetEnemyAliveList())
            enemy.EnemyForEffectObj?.FadeTo(1, FadeInTime);
        var ways = GetEnemyAliveList().ConvertAll(x => (Enemy: x, From: x.Home, To: EffectCamera.FromScreen(_enemyCamera.ToScreen(x.GetTargetImagePos()))));
        for (var time = Clock.RealFrameTime; time < duration; time += Clock.RealFrameTime)
        {
            foreach (var (enemy, from, to) in ways)
                enemy.Home = Vector2.Lerp(from, to, time / duration);
            yield return null;
        }
        foreach (var (enemy, _, to) in ways)
        {
            enemy.Home = to;
            enemy.SetUI(true);
        }
        battlemainobj.CameraMoveObj.IsFocusCenterProcess = false;
    }
}
