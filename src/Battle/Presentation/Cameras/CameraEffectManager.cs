using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// The effect camera, which shows an attack. The strike's clips play here: they move this object, and their events hide the
/// displays, darken the field and end the focus.
/// </summary>
public sealed partial class CameraEffectManager : Component
{
    private const float SizeOfClose = 2.8f, FocusEndTime = 0.3f, FramesPerSecond = 60;

    private readonly ClipPlayer _clips = null!, _shakes = null!, _hitShakes = null!;
    private readonly Camera _camera = null!;

    private readonly CameraMoveSPAtk _jolts = null!;

    private OrvelBattleMain _battle = null!;
    private MiniCharaSkelForEffect? _attacker;
    private EnemyForEffect? _target;
    private bool _isFocusCalled;
    private FinishStatus _finish;

    private enum FinishStatus
    {
        None,
        Enemies,
        Boss,
    }

    /// <summary>The way from the first size to the last one; the clips lead it.</summary>
    private float SizeRate { get; set; }

    public bool IsPlaying => _clips.IsPlaying;

    public void SetBattleMain(OrvelBattleMain driver) => _battle = driver;

    public SceneObject GetCameraMovePositionObject() => Object;

    internal void SetFighters(MiniCharaSkelForEffect attacker, EnemyForEffect target) => (_attacker, _target) = (attacker, target);

    internal void StartCameraAnime_NormalAttackStart() => StartCameraAnime(_attacker!.UseNormalAttackStartAnimationName);

    /// <summary>An attack that ends before it has moved the camera leaves it where it is.</summary>
    internal void StartCameraAnime_NormalAttackEnd()
    {
        if (_attacker is { } attacker)
            StartCameraAnime(attacker.UseNormalAttackEndAnimationName);
    }

    internal void StartCameraAnime_SPAttackStart() => StartCameraAnime(_attacker!.UseSPAttackStartAnimationName);

    internal void StartCameraShake(string clip) => _shakes.Play(clip);

    /// <summary>A blow of a member shakes only what the effect camera shows.</summary>
    public void CameraHitShakeOnly(string clip) => _hitShakes.Play(clip);

    /// <summary>Told by the clips of skills.</summary>
    internal void MoveCameraSPAttack(int move) => _jolts.MoveCameraSPAttack(move);

    /// <summary>From now on attacks bring enemies to the middle, so that there is somebody to send back.</summary>
    public void FocusCallSet() => _isFocusCalled = true;

    /// <summary>Told by the clips: the target goes back to its place.</summary>
    public void FocusEndProcess(int frames)
    {
        if (_isFocusCalled)
            _battle.CameraMoveObj.FocusCenterEnd(frames <= 0 ? FocusEndTime : frames / FramesPerSecond);
        if (CheckEnemyStatus() == FinishStatus.Boss)
            SetFocusEnd();
    }

    /// <summary>Told by the clips: goes from here to a size.</summary>
    public void SetFocusSize(float size) => Start(Resize(size, _camera.Size));

    public void StartSPCameraAnime(string clip)
    {
        _clips.Play(clip);
        Start(Resize(SizeOfClose, _camera.Size));
    }

    private void SetFocusEnd() => Start(Resize(_camera.Size, _battle.mainCamera.Size));

    private void StartCameraAnime(string clip)
    {
        SetCameraMoveNoUse();
        _clips.Play(clip);
    }

    private IEnumerator Resize(float from, float to)
    {
        while (_clips.IsPlaying)
        {
            _camera.Size = float.Lerp(from, to, Math.Clamp(SizeRate, 0, 1));
            yield return null;
        }
    }

    /// <summary>Whether the last wave has fallen; once it has, that stays.</summary>
    private FinishStatus CheckEnemyStatus()
    {
        if (_finish == FinishStatus.None && !_battle.isMatchMode && _battle.EnemysManagerObj.IsDefeatLastWave())
            _finish = _battle.EnemysManagerObj.IsDefeatBossWave() ? FinishStatus.Boss : FinishStatus.Enemies;
        return _finish;
    }
}
