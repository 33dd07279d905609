using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Moves the cameras of a battle. The main one shows the structure and rises with it; the effect camera shows what an attack
/// lifts onto its layer. Each hangs below an object that shakes, and that below one that carries it.
/// </summary>
public sealed partial class CameraMoveManager : Component
{
    private readonly SceneObject _mainRig = null!;

    public OrvelBattleMain _battlemainobj { get; set; } = null!;
    public CameraMainManager m_MainCameraMng { get; set; } = null!;
    public CameraUIManager m_UICameraMng { get; set; } = null!;
    public CameraEnemyManager m_EnemyCameraMng { get; set; } = null!;
    public CameraEffectManager m_EffectCameraMng { get; set; } = null!;

    public bool IsPlayingCameraEffect => m_EffectCameraMng.IsPlaying;

    public void SetCameraSizeALL(float size) => _battlemainobj.SettedMainCameraSize = _battlemainobj.mainCamera.Size = size;

    /// <summary>Places the main camera; a quake adds to the place without changing it.</summary>
    public void SetCameraPositionALL(Vector2 position)
    {
        _battlemainobj.mainCameraPositionBase = position;
        _mainRig.WorldPosition = position + _battlemainobj.inGameMainQuakeControllerObj.cameraQuakePostion;
    }

    /// <summary>Tells the effect camera who strikes whom.</summary>
    public void CameraAnimeSetting(MiniCharaSkelForEffect body, EnemyForEffect target) => m_EffectCameraMng.SetFighters(body, target);

    public void NormalAttackCameraAnimeStart() => m_EffectCameraMng.StartCameraAnime_NormalAttackStart();

    public void EndAttackCameraAnime() => m_EffectCameraMng.StartCameraAnime_NormalAttackEnd();

    public void StartSPAttackCameraAnime2() => m_EffectCameraMng.StartCameraAnime_SPAttackStart();

    public void StartSPAttackCameraShakeAnime(string clip) => m_EffectCameraMng.StartCameraShake(clip);
}
