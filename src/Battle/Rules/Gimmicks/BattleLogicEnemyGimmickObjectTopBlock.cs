/*
 * Picks the highest blocks at once but changes them only when the show reaches its block moment.
 * Fire also carries a damage power and shakes the camera from the show; freezing starts its camera
 * and snowstorm effects directly. The turns and power are stored in the status first and read from
 * it when the blocks change.
 */
using Orvel.Engine;
using static Orvel.InGame.EnemyDisturbEffectManager;

namespace Orvel.InGame;

/// <summary>Freezes the highest block, or sets it on fire.</summary>
public sealed class BattleLogicEnemyGimmickObjectTopBlock(bool isFire) : BattleLogicEnemyGimmickObjectBase
{
    private const int Range = 1;

    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        status.SettedEffectTurn = effect.Data.extend_turn;
        if (isFire)
            status.SettedEffectPower = Statuses.CalcDamageSkillToPlayerChara(effect.RateType(0), effect.Value(0));
        Statuses.FieldStatusAdd(status);
        var targets = OrvelBattleMainObj.blockController.GetOrvelMaxYBlockObjectByRange(Range);
        var show = Play(isFire ? EnemyDisturb.Fire : EnemyDisturb.Rain);
        // The status is already added; without a show no block is changed.
        if (show == null)
            return;
        // With no block in reach the show plays at the ground.
        show.Object.WorldPosition = targets.Count > 0 ? targets[0].Object.WorldPosition : OrvelBattleMainObj.baseGroundManager.Object.WorldPosition;
        show.At(isFire ? DisturbMoment.BlockChange_Flame : DisturbMoment.BlockChange_Slip, () =>
        {
            // Blocks chosen earlier may be gone by this moment.
            foreach (var block in targets.Where(static x => x.IsAlive()))
                if (isFire)
                    block.SetOnFire((int)status.SettedEffectTurn, (int)status.SettedEffectPower, OrvelBattleMainObj);
                else
                    block.SetFreeze((int)status.SettedEffectTurn);
        });
        // Only the snow branch asks for the mode: in a match its camera and storm effects are left
        // out.
        if (isFire)
            show.At(DisturbMoment.Dstb_Shake_start, OrvelBattleMainObj.CameraShake);
        else if (!OrvelBattleMainObj.isMatchMode)
        {
            OrvelBattleMainObj.CameraMoveObj.m_UICameraMng.PlayForDisturbRain();
            OrvelBattleMainObj.inGameMainQuakeControllerObj.StartSnowStormQuake();
        }
    }
}
