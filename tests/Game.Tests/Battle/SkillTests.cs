using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>The active skills of all characters, six in a battle.</summary>
public sealed class SkillTests : BattleTest
{
    [Theory]
    [InlineData(10100100, 10100300, 10100400, 10100500, 10200100, 10200200)]
    [InlineData(10200300, 10200400, 10300100, 10300200, 10300300, 10300400)]
    [InlineData(10400100, 10400200, 10400300, 10400400, 10500100, 10500200)]
    [InlineData(10500300, 10500400, 10600100, 10600200, 10600300, 10600400)]
    public void AfterEverySkillThePlayerGoesOn(params int[] characters)
    {
        Begin(BossQuest, characters: characters);
        foreach (var member in Battle.PartyMembersManagerObj.partyCharas)
        {
            member.ChargeSkill(member.GetSpecialAttackCountMax());
            WaitFor(() => IsPlayersTurn);
            Battle.OnActiveSkillUse(member.manageNum);
            WaitFor(() => IsPlayersTurn);
            Assert.Equal((1, Battle.TurnCount), (member.skillUseCount, member.skillUseTurn));
        }
        Drop();
        Assert.Equal(1, Battle.TurnCount);
    }

    /// <summary>Before the blow, and although no skill has struck anybody yet.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void AnExtraAsksWhomTheSkillWillStrike(int boss)
    {
        const int StrongerAgainstBosses = 10100400;
        Begin(characters: [StrongerAgainstBosses]);
        foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.GetEnemyData.bossflag = boss;
        var user = Battle.PartyMembersManagerObj.partyCharas[0];
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitFor(() => IsPlayersTurn);
        Battle.OnActiveSkillUse(user.manageNum);
        WaitFor(() => Battle.uimanager.isSkillCutinView());
        Assert.Equal(boss > 0, Battle.fieldStatusManagerObj.IsUnder(user, FieldStatusManager.FieldStatus.FIELDSTATUS_SKILL_ATTACK_UP));
    }
}
