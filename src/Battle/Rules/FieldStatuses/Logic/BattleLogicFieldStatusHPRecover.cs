/*
 * Heals the party by a share of maximum hit points, for one member or for all. The share is
 * reduced by the manager's recovery debuffs, credited to the party and then shown by an animation,
 * which a subclass can replace through Play.
 */
namespace Orvel.InGame;

/// <summary>A share of hit points for the party: of one member's own, or of everybody's.</summary>
public class BattleLogicFieldStatusHPRecover(bool isForAll, int buffIconId = BuffIconViewManager.BUFFICON_NUM_HP_Heal_Up) : BattleLogicFieldStatusCondition(ConditionType.Buff, buffIconId)
{
    public override RecoverKind RecoverKind => RecoverKind.Hp;

    public override void RunFieldStatus_Recover(FieldStatusManager manager, FieldStatusManager.FieldStatus status)
    {
        var party = OrvelBattleMainObj.PartyMembersManagerObj;
        var recovered = isForAll ? RecoverAll(manager, party, status) : RecoverOne(manager, party, status);
        // Credited before the animation starts; the callback only shows the amount.
        party.RecoverHP(recovered);
        Play(OrvelBattleMainObj.uimanager.PlayerSkillEffectAnimManager, () => party.ShowRecovery(recovered));
        if (status.SourceType == FieldStatusManager.FieldStatus.FIELD_SOURCETYPE_PLAYER)
            OrvelBattleMainObj.AbilityActivateCheck_HPRecoverFromSkill();
    }

    protected virtual void Play(PlayerSkillEffectAnimManager effects, Action show) => effects.PlayRecoveryAnimation(show);

    private static int RecoverAll(FieldStatusManager manager, PartyMembersManager party, FieldStatusManager.FieldStatus status) =>
        (int)manager.debuffRecoverDownByCharaAll(party, Share(status, party.GetMaxHP()));

    /// <summary>
    /// A missing member gives 0, and the remaining steps still run with it.
    /// </summary>
    private static int RecoverOne(FieldStatusManager manager, PartyMembersManager party, FieldStatusManager.FieldStatus status) =>
        party.GetMember(status.TargetNum) is { } member ? (int)manager.debuffRecoverDownByChara(member, Share(status, member.GetCharaHPMax(false))) : 0;

    /// <summary>
    /// A power of 2500 on 800 hit points gives 200. Fractions last until the callers cut them off
    /// after the debuffs.
    /// </summary>
    private static float Share(FieldStatusManager.FieldStatus status, int of) => status.SettedEffectPower * of / FieldStatusManager.Whole;
}
