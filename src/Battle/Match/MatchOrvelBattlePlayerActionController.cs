using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Call = Orvel.InGame.MatchPlayerAttackEffectController.AttackType;

namespace Orvel.InGame;

/// <summary>The party's strikes at another party: they meet all its members, and what is left of them is little.</summary>
public sealed class MatchOrvelBattlePlayerActionController : OrvelBattlePlayerActionController
{
    public const float MATCH_NORMALDAMAGE_COEFFICIENT = 1 / 12f;

    /// <summary>Seconds until somebody stands beside the window, and between two who strike together.</summary>
    private const float WayToWindow = 0.5f, Stagger = 0.15f;

    /// <summary>So much earlier than the strike its effect begins; then both land together.</summary>
    private const float WayOfSkill = 0.1f;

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
        Match.SendSkill(user.GetCharaSkillData.ID);
        base.SkillUseJumpUpStart(user);
    }

    protected override bool ActiveSkillUseImpl(int num)
    {
        var isUsed = base.ActiveSkillUseImpl(num);
        if (!isUsed)
            battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_SYSTEM_BTNCANCEL);
        return isUsed;
    }

    /// <summary>Nobody has a turn to lead: chance decides.</summary>
    private protected override MiniCharaSkelController.DamageData ChooseLeader(List<MiniCharaSkelController.DamageData> records) =>
        records[RandomSource.Shared.Next(0, records.Count)];

    /// <summary>Only the goal line brings everybody.</summary>
    private protected override void SendOff(Strike strike, MiniCharaSkelController.DamageData leader)
    {
        Match.CallStrike(battleMain.isGoalTurnForAttack ? Call.All : Call.Normal, leader.attacker);
        battleMain.Start(GoOnToNextLine());
        var followers = battleMain.isGoalTurnForAttack ? strike.Records.FindAll(x => x != leader) : [];
        foreach (var (place, record) in followers.Index())
        {
            record.attackcount = place;
            record.attacker.MatchWarpAttackMotionStart(record, attack_app_Rand, isLastAttacker: false, WayToWindow + place * Stagger);
        }
        if (followers.Count == 0)
            leader.damage = strike.TotalAttackDamage;
        leader.attackcount = followers.Count;
        leader.attacker.MatchWarpAttackMotionStart(leader, attack_app_Rand, isLastAttacker: true, WayToWindow + followers.Count * Stagger);
    }

    /// <summary>No cut-in: the strike begins with the flash of the icon.</summary>
    protected override IEnumerator CallSkill(PartyMemberCharaManager member)
    {
        member.MatchSkillUseCountAnimation();
        while (member.IsWaitingForMatchSPAnimation_Start)
            yield return null;
        SkillUseJumpUpStart(member);
    }

    protected override void SendSkillUser(MiniCharaSkelController.DamageData record)
    {
        Match.CallStrike(Call.Skill, record.attacker);
        record.attacker.MatchWarpAttackMotionStart(record, attack_app_Rand, isLastAttacker: true, WayOfSkill);
    }

    protected override float CompareAttributes(PartyMemberCharaManager member, EnemyManager target) =>
        Match.OpponentAttributes.Average(x => PlayerAttackAtributeCompati(member.GetCharaSDData.attribute, x));

    public override float ShareOfBlow(PartyMemberCharaManager member, bool isSkill)
    {
        var abilities = member.abilityEffectManagerObj;
        return MATCH_NORMALDAMAGE_COEFFICIENT * Match.Opponent.Status.TakenDamageRate(member.GetCharaSDData.attribute)
            * (1 + abilities.CalcMatchWeaponDamageUpRate(isSkill)) * Math.Max(FieldStatusManager.SmallestShare, 1 + abilities.CalcMatchWeaponDamageDownRate(isSkill));
    }

    /// <summary>The camera does not wait for the strike.</summary>
    private IEnumerator GoOnToNextLine()
    {
        yield return Wait.Seconds(WayToWindow);
        battleMain.LineManagerObj.PosUpdate();
        battleMain.CameraMoveObj.MoveToAttackLineAsyncStart(0);
    }
}
