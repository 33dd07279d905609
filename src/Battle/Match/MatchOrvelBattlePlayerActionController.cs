namespace Orvel.InGame;

/// <summary>The party's strikes at another party: they meet all its members, and what is left of them is little.</summary>
public sealed class MatchOrvelBattlePlayerActionController : OrvelBattlePlayerActionController
{
    public const float MATCH_NORMALDAMAGE_COEFFICIENT = 1 / 38f;

    private MatchPlayOrvelBattleMain Match => (MatchPlayOrvelBattleMain)battleMain;

    protected override float ShareOfBlow => MATCH_NORMALDAMAGE_COEFFICIENT * Match.Opponent.Status.takenDamageRate;

    public override void SkillUseJumpUpStart(PartyMemberCharaManager user)
    {
        Match.SendSkill(user.GetCharaSkillData.skill_icon_id);
        base.SkillUseJumpUpStart(user);
    }

    protected override float CompareAttributes(PartyMemberCharaManager member, EnemyManager target) =>
        Match.OpponentAttributes.Average(x => PlayerAttackAtributeCompati(member.GetCharaSDData.attribute, x));
}
