using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Leads over from the cut-in of a skill to its blow.</summary>
public sealed class CameraCutInManager : Component
{
    private OrvelBattleMain _battle = null!;

    public void SetUpGameSceneObjects(OrvelBattleMain battle) => _battle = battle;

    /// <summary>Told by the clip of the cut-in: behind it the field turns dark and the camera swings over.</summary>
    public void EffectCamera_SPReset()
    {
        _battle.CameraMoveObj.m_EffectCameraMng.SPBlackBG_Start();
        _battle.CameraMoveObj.StartSPAttackCameraShakeAnime("AttackCameraMotion_To_SP");
    }
}
