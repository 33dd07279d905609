/*
 * Takes the dark and light times from the first two values, records the status, then shows the
 * laser and sets up its run.
 */
namespace Orvel.InGame;

/// <summary>Lightning that runs across the field by the clock.</summary>
public sealed class BattleLogicEnemyGimmickObjectHorizonLaser : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        (status.DarkTime, status.LightTime) = (effect.Value(0), effect.Value(1));
        Statuses.FieldStatusAdd(status);
        // If no effect is played, the assignment is skipped and the position is not even asked
        // for.
        Play(EnemyDisturbEffectManager.EnemyDisturb.Laser)?.Object.WorldPosition = Statuses.GetHorizonLaserPosition();
        Statuses.DisturbHorizonLaser_InitSet(status);
        ShakeCamera(CameraMainManager.CAMERASHAKEANIME_NAME_DISTURB_LASER);
    }
}
