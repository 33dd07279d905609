/*
 * Uses active skills in real battles and checks what they leave behind: whose turn it is, the held
 * block, the listed effects, the damage noted and the extra conditions. Most tests follow one
 * path: begin with chosen characters, charge the skill to its maximum, wait for the player's turn,
 * use the skill by the member's manageNum, and wait again. The waiting matters, as a skill plays
 * out over many frames.
 */
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.Masters.charaskillmaster_trigger_DEFINE;

namespace Orvel.Game.Tests.Battle;

/// <summary>The active skills of all characters, six in a battle.</summary>
public sealed class SkillTests : BattleTest
{
    /// <summary>
    /// Each row fills one party of six, and all six skills are used one after another in the same
    /// battle.
    /// </summary>
    [Theory]
    [InlineData(10100100, 10100300, 10100400, 10100500, 10200100, 10200200)]
    [InlineData(10200300, 10200400, 10300100, 10300200, 10300300, 10300400)]
    [InlineData(10400100, 10400200, 10400300, 10400400, 10500100, 10500200)]
    [InlineData(10500300, 10500400, 10600100, 10600200, 10600300, 10600400)]
    public void After_every_skill_the_player_goes_on(params int[] characters)
    {
        Begin(BossQuest, characters: characters);
        foreach (var member in Battle.PartyMembersManagerObj.partyCharas)
        {
            member.ChargeSkill(member.GetSpecialAttackCountMax());
            WaitFor(() => IsPlayersTurn);
            Battle.OnActiveSkillUse(member.manageNum);
            WaitFor(() => IsPlayersTurn);
            // The skill has to be counted once, and under the turn in which it was used.
            Assert.Equal((1, Battle.TurnCount), (member.skillUseCount, member.skillUseTurn));
        }
        Drop();
        // Six skills have passed no turn; only the dropped block brings the count to 1.
        Assert.Equal(1, Battle.TurnCount);
    }

    /// <summary>Until the new one is there, nobody holds a block.</summary>
    [Fact]
    public void The_change_of_the_held_block_is_no_landing()
    {
        const int ChangesBlocks = 10500200;
        Begin(characters: [ChangesBlocks]);
        var (before, user) = (Blocks.GeneOrvelObject!, Battle.PartyMembersManagerObj.partyCharas[0]);
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitFor(() => IsPlayersTurn);
        Battle.OnActiveSkillUse(user.manageNum);
        WaitFor(() =>
        {
            // The assertion sits inside the condition so that it holds at every look during the
            // change, not just at its end.
            Assert.False(Blocks.isFall);
            return IsPlayersTurn && user.skillUseCount > 0;
        });
        Assert.NotSame(before, Blocks.GeneOrvelObject);
        // The old block has to be gone from the list as well, so the new one is the only entry.
        Assert.Equal([Blocks.GeneOrvelObject!], Blocks.SpawnorvelObjects);
    }

    /// <summary>
    /// Single is asked twice: exactly one owner may have effects, and that owner exactly one, which
    /// has to be a buff.
    /// </summary>
    [Fact]
    public void What_a_member_does_for_the_field_is_listed_as_its_help()
    {
        const int HoldsBlocksInTheAir = 10200400;
        Begin(characters: [HoldsBlocksInTheAir]);
        var user = Battle.PartyMembersManagerObj.partyCharas[0];
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitFor(() => IsPlayersTurn);
        Battle.OnActiveSkillUse(user.manageNum);
        WaitFor(() => IsPlayersTurn && user.skillUseCount > 0);
        var (owner, effects) = ActiveEffectData.List(Battle).Single(static x => x.Effects.Length > 0);
        Assert.Equal((user.GetCharaSDData.name, true), (owner, effects.Single().IsBuff));
    }

    /// <summary>The result, missions and bombs count all of it. Under an ailment only a part of what the target loses comes back.</summary>
    [Fact]
    public void What_a_skill_does_to_all_enemies_is_noted()
    {
        const int ThreeEnemies = 13000910, StrikesAllThree = 10200300, AnySkill = 1;
        Begin(ThreeEnemies, characters: [StrikesAllThree]);
        var (user, dealt, told) = (Battle.PartyMembersManagerObj.partyCharas[0], new List<int>(), 0);
        foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.OnDamageHpEvent += dealt.Add;
        Battle.playerActionController.OnSkillAttackStartEvent += damage => told = damage;
        // A rate of 1000 gives back a tenth, as the last assertion shows.
        var reflection = new _SD_BadStatusMaster { refrect_skill_damage_rate = 1000, effect_turn_num = 2, reset_rule = badstatusmaster_reset_rule_DEFINE.TURN_ONLY };
        user.badStatusEffectManagerObj.AddEffect(reflection, turnCount: -1, AnySkill);
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitFor(() => IsPlayersTurn);
        Battle.OnActiveSkillUse(user.manageNum);
        // The event that tells the sum ends this wait, so the log is taken before the skill is
        // over.
        WaitFor(() => told > 0);
        Assert.Equal(3, dealt.Count);
        Assert.Equal((dealt.Sum(), dealt.Sum()), (told, Battle.uimanager.TakeLog().total_damage));
        WaitFor(() => IsPlayersTurn && user.skillUseCount > 0);
        // The party loses a tenth of what one enemy lost, rounded down, and not of the sum: with
        // 500 dealt to each of three it would be 50, not 150.
        Assert.Equal(dealt[0] / 10, Battle.PartyMembersManagerObj.totalDamageReceived);
    }

    /// <summary>At the first block, before one enemy of the wind: conditions that no character has yet.</summary>
    [Fact]
    public void Extras_also_know_what_is_few()
    {
        const int Human = 1, Scaly = 16, Wind = 1, Fire = 4, Bow = 4, Healer = 3;
        Begin();
        var user = Battle.PartyMembersManagerObj.partyCharas[0];
        // Each row holds the trigger, its limit, the kind it counts and whether it holds. The
        // limit itself still counts as under: with one enemy on the field ENEMY_NUM_UNDER holds
        // for 1, and with no trick yet TRICKCOMBOUNDER holds for 0. WAVE_NUM_UNDER fails for 0,
        // because the first wave is already more than that.
        foreach (var (trigger, param, kind, holds) in new[]
        {
            (CommonTrigger.TRICKCOMBOUNDER, 0, 0, true), (CommonTrigger.ELAPSEDTIMEOVER, 60, 0, false), (SKILLUSE_RACE_COUNTUNDER, 0, Human, true),
            (PARTY_ATTRIBUTE_COUNTUNDER, 0, Fire, false), (PARTY_RACE_COUNTUNDER, 1, Human, false), (PARTY_WEAPON_COUNTUNDER, 1, Bow, true), (PARTY_ROLE_COUNTUNDER, 0, Healer, false),
            (ENEMY_ATTRIBUTE_COUNTUNDER, 0, Wind, false), (ENEMY_RACE_COUNTUNDER, 0, Scaly, true),
            (ENEMY_NUM_UNDER, 1, 0, true), (WAVE_NUM_UNDER, 0, 0, false), (IF_NOT_BOSS, 0, 0, true),
        })
        {
            var skill = new _SD_CharaSkillMaster { add_skill_trigger = trigger, add_skill_trigger_param = param, add_skill_trigger_paramkind = kind };
            // The trigger stands on both sides only so that a failure names the row it comes from.
            Assert.Equal((trigger, holds), (trigger, Battle.fieldStatusManagerObj.ActiveSkillAddEffectTriggerCheck(skill, user)));
        }
    }

    /// <summary>Before the blow, and although no skill has struck anybody yet.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void An_extra_asks_whom_the_skill_will_strike(int boss)
    {
        const int StrongerAgainstBosses = 10100400;
        Begin(characters: [StrongerAgainstBosses]);
        foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.GetEnemyData.bossflag = boss;
        var user = Battle.PartyMembersManagerObj.partyCharas[0];
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitFor(() => IsPlayersTurn);
        Battle.OnActiveSkillUse(user.manageNum);
        // Waiting stops at the cut-in, when the extra has been decided but the skill has not
        // struck; waiting for the next turn would test a later moment.
        WaitFor(() => Battle.uimanager.isSkillCutinView());
        Assert.Equal(boss > 0, Battle.fieldStatusManagerObj.IsUnder(user, FieldStatusManager.FieldStatus.FIELDSTATUS_SKILL_ATTACK_UP));
    }
}
