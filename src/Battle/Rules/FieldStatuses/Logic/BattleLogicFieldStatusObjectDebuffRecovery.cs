using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Takes from the party what enemies have weakened it with: the work of one effect, or of all.</summary>
public sealed class BattleLogicFieldStatusObjectDebuffRecovery(bool isFull) : BattleLogicFieldStatusCondition(ConditionType.Buff)
{
    private static readonly int[] AllDebuffs =
    [
        enemygimmick_skilleffectmaster_effecttype_DEFINE.ATTACKDOWN,
        enemygimmick_skilleffectmaster_effecttype_DEFINE.DEBUFF_DAMAGEUP,
        enemygimmick_skilleffectmaster_effecttype_DEFINE.DEBUFF_TAKEN_DAMAGE_UP,
        enemygimmick_skilleffectmaster_effecttype_DEFINE.DEBUFF_DAMAGE_DOWN,
        enemygimmick_skilleffectmaster_effecttype_DEFINE.TRICK_ATTACK_DOWN,
        enemygimmick_skilleffectmaster_effecttype_DEFINE.DEBUFF_RECOVERDOWN,
        enemygimmick_skilleffectmaster_effecttype_DEFINE.DEBUFF_FORCEDAMAGE_DOWN,
    ];

    public override RecoverKind RecoverKind => RecoverKind.Status;

    public override void RunFieldStatus_Recover(FieldStatusManager manager, FieldStatusManager.FieldStatus status) =>
        manager.FieldViewRemoveByEnemyGimmicEffectType(isFull ? AllDebuffs : [(int)status.SettedEffectPower]);
}
