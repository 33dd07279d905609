using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using static Orvel.InGame.FieldStatusManager;

namespace Orvel.InGame;

/// <summary>What attacks and skills bring to the other party besides their blows.</summary>
public sealed partial class MatchPlayOrvelBattleMain
{
    /// <summary>Longest wait, in scaled seconds, for the show of an attack to come to its blow.</summary>
    private const float MAX_DAMAGE_WAIT_TIME = 4;

    private const int HelpsTheStrong = 1, HelpsTheWeak = 2;
    private const float BonusShare = 0.25f;

    public override void OnActiveSkill_ActTurnCountAdd_ToEnemy(PartyMemberCharaManager user, EnemyManager enemy, int skillid, int turnupnum) =>
        Line.Send(new ShareGameData_MatchPlayDirectSkillTurnCountAddData(turnupnum));

    public override void OnActiveSkillEffectToMatchPlayer(FieldStatus status) =>
        Line.Send(new ShareGameData_MatchPlaySkillEffect(status.skillEffectID, status.EffectSourceID));

    /// <summary>She has no time to come by: the block is marked, and her button flashes.</summary>
    protected override IEnumerator ShowBeginnerSupport()
    {
        yield return null;
        SetOperateBlockSupportBlock(true);
        BeginnerSupportManagerObj.PlayPushEffect();
    }

    /// <summary>
    /// Draws the disturbance that comes with an attack; 0 in a turn that has sent one. High towers send worse ones, and each kind is
    /// likelier where it helps whom it is meant to help.
    /// </summary>
    private int ChoiceMatchDisturbAttack()
    {
        if (_turnOfDisturbance == TurnCount)
            return 0;
        _turnOfDisturbance = TurnCount;
        var isHigh = LineManagerObj.GetHeightMeter_Attack() >= Use_RankMatchData.randomgimmick_switching;
        if (MasterDataStore.Instance.GetRandomGimmickData(isHigh ? Use_RankMatchData.randomgimmick_s : Use_RankMatchData.randomgimmick_w) is not { } table)
            return 0;
        var weights = table.gimmick_per.Zip(table.gimmick_strength, Weigh).ToArray();
        var drawn = RandomSource.Shared.Next(0, Math.Max(1, weights.Sum()));
        for (var i = 0; i < weights.Length; drawn -= weights[i++])
            if (drawn < weights[i])
                return table.gimmickeffect_id[i];
        return table.gimmickeffect_id[0];
    }

    private int Weigh(int weight, int strength)
    {
        var lead = PartyMembersManagerObj.GetNowHP() / (float)PartyMembersManagerObj.GetMaxHP() - Opponent.Status.hp / (float)Opponent.Status.maxHp;
        return (strength == HelpsTheStrong && lead > 0) || (strength == HelpsTheWeak && lead < 0) ? weight + (int)(weight * BonusShare) : weight;
    }

    private void Weaken(ShareGameData_MatchPlaySkillEffect weakening)
    {
        if (MasterDataStore.Instance.GetCharaSkillEffectData(weakening.skill_effect_id) is not { } effect)
            return;
        var status = fieldStatusManagerObj.SetUpFieldStatusByActiveSkillForMatch(weakening.skill_id, effect);
        foreach (var weakened in PartyMembersManagerObj.partyCharas.Where(x => fieldStatusManagerObj.TargetCheckCharaByFieldStatus(x, status)))
            weakened.ShowEffect(CharacterEffect.Debuff);
        PartyMembersManagerObj.UpdateBuffIconViewAll();
    }
}
