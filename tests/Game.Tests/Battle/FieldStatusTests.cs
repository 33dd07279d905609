/*
 * Checks when statuses on the field run out, which of them a line or a new wave removes, and that
 * their end is reported. Most tests place statuses directly and call the manager's turn updates
 * themselves, so that one moment can be looked at without the rest of a turn. The others use a
 * skill or play a strike to see the same in a running battle.
 */
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager.FieldStatus;

namespace Orvel.Game.Tests.Battle;

/// <summary>How long statuses last.</summary>
public sealed class FieldStatusTests : FightersTest
{
    private const int Turns = 3;

    [Fact]
    public void Skills_strengthen_as_many_strikes_as_they_say()
    {
        Begin(BossQuest);
        Leader.ChargeSkill(int.MaxValue);
        // The gauge has to stand still before the skill is used. After that both are awaited, the
        // player's turn and the status, so that the count starts with the first full strike.
        WaitFor(() => !Party.isSPGaugeMove());
        Battle.OnActiveSkillUse(Leader.manageNum);
        WaitFor(() => IsPlayersTurn && Statuses.IsUnder(Leader, FIELDSTATUS_ATTACKUP));
        var strikes = 0;
        for (; Statuses.IsUnder(Leader, FIELDSTATUS_ATTACKUP); strikes++)
            Drop();
        Assert.Equal(Turns, strikes);
    }

    [Fact]
    public void Next_wave_is_free_of_what_struck_the_last()
    {
        // Three targets are tried together. Only what was placed on the whole party may reach the
        // next wave.
        Place(FIELDSTATUS_ATTACKUP, 1000, EffectTarget.CHARAALL, Turns);
        Place(FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP, 1000, EffectTarget.ENEMYALL, Turns);
        Place(FIELDSTATUS_NEWBUFF_DAMAGEUP, 1000, EffectTarget.SELF, Turns);
        Statuses.WaveClearRemoveFieldStatus();
        Assert.Equal([FIELDSTATUS_ATTACKUP], Statuses.FieldStatusList.Select(static x => x.StatusType));
    }

    [Fact]
    public void A_line_that_is_reached_clears_the_way()
    {
        // With 99 turns neither can run out, so only the line that is reached can take the laser
        // away.
        Place(FIELDSTATUS_HORIZON_LASER, 0, EffectTarget.CHARAALL, turns: 99);
        Place(FIELDSTATUS_FOG, 0, EffectTarget.CHARAALL, turns: 99);
        Strike();
        Assert.Equal([FIELDSTATUS_FOG], Statuses.FieldStatusList.Select(static x => x.StatusType));
    }

    /// <summary>The last turn ends at the moment that counts for the status; some don't outlive a line or a wave.</summary>
    [Theory]
    [InlineData(FIELDSTATUS_FOG, "stable")]
    [InlineData(FIELDSTATUS_BLOCKCHANGE, "block")]
    [InlineData(FIELDSTATUS_SKILL_ATTACK_UP, "skill")]
    [InlineData(FIELDSTATUS_CHARGE_ATTACK, "enemies")]
    [InlineData(FIELDSTATUS_ATTACKUP, "end")]
    [InlineData(FIELDSTATUS_HORIZON_LASER, "line", "stable")]
    [InlineData(FIELDSTATUS_THEME_BOMB, "wave", "enemies")]
    public void Statuses_end_at_their_moments(int type, params string[] moments)
    {
        // Goes through all the moments, not only those named in the row. The laser, for example,
        // must be gone after "line" and "stable" and still be there after the other five. With one
        // turn left, a single pass is enough to end a status at its moment. The name in the pair
        // tells which moment failed.
        foreach (var (moment, pass) in new (string, Action)[]
        {
            ("stable", Statuses.FieldStatusTurnUpdate_BlockStable), ("block", Statuses.FieldStatusTurnUpdateForSpawnBlock), ("skill", Statuses.FieldStatusTurnUpdate_SkillAttackEnd),
            ("enemies", Statuses.ActivateAfterPlayerAndBeforeEnemyTurnSkill), ("end", Statuses.FieldStatusTurnUpdate_BattleEnd), ("line", Statuses.LineOverRemoveFieldStatus), ("wave", Statuses.WaveClearRemoveFieldStatus),
        })
        {
            Place(type, 0, EffectTarget.CHARAALL, turns: 1);
            pass();
            Assert.Equal((moment, !moments.Contains(moment)), (moment, Statuses.CheckFieldStatus(type)));
            // Takes away what has outlived its moment, or the next check would still find it.
            Statuses.ClearedReset();
        }
    }

    [Fact]
    public void Some_statuses_end_by_the_clock()
    {
        // The turns alone would let the status go on after the update, as only one of three is
        // used up. It has to end by its two seconds: still there after one, gone shortly after
        // two.
        Place(FIELDSTATUS_FOG, 0, EffectTarget.CHARAALL, Turns).EffectSecond = 2;
        Statuses.FieldStatusTurnUpdate_BlockStable();
        WaitFor(() => Battle.uimanager.TurnTimeElapseTotal > 1);
        Assert.True(Statuses.CheckFieldStatus(FIELDSTATUS_FOG));
        WaitFor(() => Battle.uimanager.TurnTimeElapseTotal > 2.1f);
        Assert.False(Statuses.CheckFieldStatus(FIELDSTATUS_FOG));
    }

    /// <summary>Of a match, where no enemy has an attack that could be lowered.</summary>
    [Theory]
    [InlineData(charaskilleffectmaster_effecttype_DEFINE.ATTACKDOWN, 3000, 0.7f, 1)]
    [InlineData(charaskilleffectmaster_effecttype_DEFINE.TRICK_ATTACK_DOWN, -3000, 1, 0.7f)]
    public void The_other_players_skills_weaken_the_party(int effect, int power, float strike, float tricks)
    {
        // Both are measured before the skill, because each row lowers one and must leave the other
        // alone. A power of 3000 takes 30 percent off, and for tricks the same is written as
        // -3000.
        var (strikeBefore, tricksBefore) = (StrikeNow(), Statuses.trickAttackChangeByChara(Leader, 1000, true));
        Statuses.SetUpFieldStatusByActiveSkillForMatch(skill: 0, new _SD_CharaSkillEffectMaster
        {
            effect_type = effect, rate_type = charaskilleffectmaster_ratetype_DEFINE.RATIO, skill_param = power, extend_turn = Turns, skilleffect_target_attribute = -1,
        });
        Assert.Equal((strike, tricks), (MathF.Round(StrikeNow() / strikeBefore, 1), MathF.Round(Statuses.trickAttackChangeByChara(Leader, 1000, true) / tricksBefore, 1)));
    }

    [Fact]
    public void End_of_a_status_is_told_once()
    {
        var told = 0;
        Statuses.AddRemoveEvent(Place(FIELDSTATUS_ATTACKUP, 1000, EffectTarget.CHARAALL, Turns), () => told++);
        // Two resets follow each other, and the second must not report the status again.
        Statuses.SetContinueReset();
        Statuses.ClearedReset();
        Assert.Equal(1, told);
    }
}
