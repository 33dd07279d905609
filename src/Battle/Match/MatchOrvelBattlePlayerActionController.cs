namespace Orvel.InGame;

/// <summary>The party's strikes at another party: they meet all its members, and what is left of them is little.</summary>
public sealed class MatchOrvelBattlePlayerActionController : OrvelBattlePlayerActionController
{
    public const float MATCH_NORMALDAMAGE_COEFFICIENT = 1 / 38f;

    /// <summary>How the last strike's number looks to whom it meets.</summary>
    public int StrikeTextType { get; private set; }

    private MatchPlayOrvelBattleMain Match => (MatchPlayOrvelBattleMain)battleMain;

    public override CalcData EvaluateAttack(PartyMemberCharaManager? skilluser)
    {
        var data = base.EvaluateAttack(skilluser);
        StrikeTextType = data.DamageTextType;
        return data;
    }

    public override void SkillUseJumpUpStart(PartyMemberCharaManager user)
    {
        Match.SendSkill(user.GetCharaSkillData.skill_icon_id);
        base.SkillUseJumpUpStart(user);
    }

    protected override bool ActiveSkillUseImpl(int num)
    {
        var isUsed = base.ActiveSkillUseImpl(num);
        if (!isUsed)
            battleMain.PlaySEMain("se_cmn_dialog_close");
        return isUsed;
    }

    protected override float CompareAttributes(PartyMemberCharaManager member, EnemyManager target) =>
        Match.OpponentAttributes.Average(x => PlayerAttackAtributeCompati(member.GetCharaSDData.attribute, x));

    protected override float ShareOfBlow(PartyMemberCharaManager member, bool isSkill)
    {
        var abilities = member.abilityEffectManagerObj;
        return MATCH_NORMALDAMAGE_COEFFICIENT * Match.Opponent.Status.TakenDamageRate(member.GetCharaSDData.attribute)
            * (1 + abilities.CalcMatchWeaponDamageUpRate(isSkill)) * Math.Max(FieldStatusManager.SmallestShare, 1 + abilities.CalcMatchWeaponDamageDownRate(isSkill));
    }
}
