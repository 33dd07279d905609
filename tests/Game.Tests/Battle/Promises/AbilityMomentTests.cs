/*
 * Plays one turn at a time and checks that exactly those abilities come whose texts name what
 * happened in it. ExpectWhen starts a battle anew, gives the leader all abilities, drops a block
 * and gathers which of them become active until the player's turn is back. Its two hooks let a
 * test arrange the turn: one runs before the drop, the other when the block has come to rest.
 * Named ties the texts to these events, so a phrase has to stand there before a test can name it.
 * Two further tests count strikes and overkills by single abilities.
 */
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.Masters.charaabilitymaster_trigger_DEFINE;

namespace Orvel.Game.Tests.Battle;

/// <summary>Abilities come when their texts say so. One member has them all, and in each turn something happens that some of them name.</summary>
public sealed class AbilityMomentTests : PromiseTest
{
    private const int Wind = 20;

    /// <summary>Her place in the party.</summary>
    private const int Healer = 3;

    /// <summary>The attack line out of the reach of usual blocks, in meters. Tricks of height begin at 50.</summary>
    private const int Line = 42;

    /// <summary>Conditions that are things that happen; ConditionPromiseTests look at all others.</summary>
    internal static readonly int[] Happenings =
    [
        OVERKILL, TURN_TRICK_BALANCE, TURN_TRICK_FIT, TURN_TRICK_JUSTFIT, TURN_TRICK_LOW, TURN_TRICK_ROLL90, TURN_TRICK_ROLL180, TURN_TRICK_ROLL270, TURN_TRICK_ROLL360, TURN_INTERVAL, GIMMICK_PLAYING,
    ];

    /// <summary>All that texts name.</summary>
    private static readonly string[] Named =
    [
        "フィットを決めると", "ぴったりを決めると", "バランスを決めたターン", "もぐりこみを決めたターン", "トリックを決めるたび",
        "90度回転を決めた", "180度回転を決めた", "270度回転を決めると", "360度回転を決めると",
        "ブロックが落ちると", "ダメージのたび", "攻撃された", "攻撃すると", "オーバーキルすると", "自分と同じ色のブロックを置くと",
        "でスキルを使うと", "だれかがスキルを使うと", "スキルでHPが回復すると", "よこかぜのあいだ", "4ターンごと", "5ターンごと",
    ];

    [Fact]
    public void They_come_by_tricks()
    {
        const string Any = "トリックを決めるたび", Fits = "フィットを決めると";
        ExpectWhen([Any, Fits], atRest: Fit);
        ExpectWhen([Any, Fits, "ぴったりを決めると"], atRest: () => LayBeside(static x => x is { IsBalance: false, Fits: >= JustFit }));
        ExpectWhen([Any, "バランスを決めたターン"], atRest: Balance);
        // The first block is put at 41 m and the new one at 20 m, so the new one lies far below
        // the top but still under the line at 42 m.
        ExpectWhen([Any, "もぐりこみを決めたターン"], atRest: () =>
        {
            Lay(First, Line - 1, x: -2);
            Lay(Laid, Line - 22);
        });
        string[] rolls = ["90度回転を決めた", "180度回転を決めた", "270度回転を決めると", "360度回転を決めると"];
        // A wide roll counts for the narrower ones too: with two quarters the block rolls 180
        // degrees, and the texts for 90 and 180 are both expected.
        for (var quarters = 1; quarters <= rolls.Length; quarters++)
            ExpectWhen([Any, .. rolls[..quarters]], atRest: () => Roll(90 * quarters));
    }

    [Fact]
    public void They_come_by_what_happens()
    {
        const string Skill = "だれかがスキルを使うと", Strike = "攻撃すると", Hurt = "ダメージのたび";
        // With nothing named, only abilities whose text has no phrase of Named may come.
        ExpectWhen([]);
        ExpectWhen([Hurt, "ブロックが落ちると"], at: Beside);
        ExpectWhen([Hurt, "攻撃された"], () => Enemy.SetTurnNum(1));
        // Two meters above the line, which Rest has brought to at least 42 m, so the party
        // strikes.
        ExpectWhen([Strike], atRest: () => Lay(Laid, Line + 2));
        ExpectWhen([Strike, "オーバーキルすると"], () => Enemies.ForEach(static x => x.DamageHP(x.GetMaxHP() - 1)), () => Lay(Laid, Line + 2));
        ExpectWhen(["自分と同じ色のブロックを置くと"], atRest: () => Laid.attribute = Leader.GetCharaSDData.attribute);
        ExpectWhen([Skill, "でスキルを使うと"], () => Use(Leader));
        ExpectWhen([Skill, "スキルでHPが回復すると"], () => Use(Party.partyCharas[Healer]));
        ExpectWhen(["よこかぜのあいだ"], () => Enemy.Learn(Wind, pause: Never));
        // ConditionPromiseTests set n - 1 for turn n, so a count of 2 stands for the third turn,
        // the one before the fourth.
        foreach (var turn in (int[])[4, 5])
            ExpectWhen([$"{turn}ターンごと"], () => Battle.TurnCount = turn - 2);
    }

    /// <summary>A block that passes several lines calls several strikes.</summary>
    [Fact]
    public void They_come_with_every_strike()
    {
        const int ChargedByStrike = 5101, Charge = 3;
        // The other member gets the leader's attribute but not the ability. Charge that both
        // receive alike cancels out in the difference, and 3 for each strike is left: two strikes
        // make 6.
        var (other, strikes) = (Party.partyCharas[1], 0);
        other.GetCharaSDData.attribute = Leader.GetCharaSDData.attribute;
        other.AddSpecialAttackUseCount();
        Leader.abilityDatalist.AddRange(Abilities().Where(static x => x.ID == ChargedByStrike));
        Battle.playerActionController.OnPlayerAttackStartEvent += _ => strikes++;
        Strike(lines: 3);
        Assert.True(strikes > 1);
        Assert.Equal(strikes * Charge, Leader.specialAttackCount - other.specialAttackCount);
    }

    [Fact]
    public void An_overkill_counts_once()
    {
        const int PointsForOverkill = 1145, Points = 70;
        Leader.abilityDatalist.AddRange(Abilities().Where(static x => x.ID == PointsForOverkill));
        // The mark is set by hand and two blocks are dropped after it. 70 points in total show
        // that the second drop gives none again.
        Leader.isOverKillAttacker = true;
        Drop(Beside);
        Drop(Beside);
        Assert.Equal(Points, Tricks.GetTrickPlayTotalPoint());
    }

    /// <param name="named">What happens in this turn, as texts call it.</param>
    /// <param name="atRest">Done when the block has come to rest, before the turn is judged.</param>
    private void ExpectWhen(string[] named, Action? before = null, Action? atRest = null, float at = 0)
    {
        Restart();
        // This block falls before the abilities are added and before anything is gathered, so what
        // it causes does not count.
        Drop();
        Leader.abilityDatalist.AddRange(Abilities());
        Battle.playerActionController.AbilityActivateCheck_BattleStart();
        before?.Invoke();
        var seen = new HashSet<int>();
        Battle.OnOrvelHeightChangeEvent += Rest;
        Blocks.GeneOrvelObject!.Object.Position = Blocks.GeneOrvelObject.Object.Position with { X = at };
        Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject);
        // The active abilities are gathered at each check, before the turn is asked for, because
        // an effect may be over by the time the player's turn is back.
        WaitFor(() =>
        {
            seen.UnionWith(Leader.abilityEffectManagerObj.GetActiveAbilityList().Select(static x => x.Terms.ID));
            return IsPlayersTurn;
        });
        // It fails both ways, when an ability is missing and when one comes unasked. An ability is
        // expected if each phrase of Named in its text is among those passed in; a text with two
        // such phrases needs both, and one with none is expected in every turn.
        Assert.All(Leader.abilityDatalist, x => Assert.True(seen.Contains(x.ID) == Array.TrueForAll(Named, what => !x.chara_ability_explan.Contains(what) || named.Contains(what)),
            $"「{x.chara_ability_explan}」 {(seen.Contains(x.ID) ? "comes" : "does not come")} in a turn with [{string.Join(", ", named)}]. If it names something new, add that to Named and let it happen."));

        void Rest(int meters, float top)
        {
            // Taken off first, so that the changes of height made below cannot call Rest a second
            // time.
            Battle.OnOrvelHeightChangeEvent -= Rest;
            if (Blocks.LastSpawnOrvelObject == null)
                return;
            while (Battle.LineManagerObj.GetHeightMeter_Attack() < Line)
                Battle.LineManagerObj.RiseLine_Attack();
            // Without an attribute and ten meters under the line the block neither matches a
            // colour nor strikes, unless atRest changes that.
            Laid.attribute = 0;
            Lay(Laid, Line - 10);
            atRest?.Invoke();
            // The blocks were moved by hand, so the height is measured anew before the turn is
            // judged.
            Battle.UpdateStableOrvelMax();
        }
    }

    /// <summary>Those of the highest level, and those of equipment.</summary>
    private static IEnumerable<_SD_CharaAbilityMaster> Abilities()
    {
        // Of abilities that share a name the last in the table is taken, so the order of rows
        // decides which level is tested.
        foreach (var ability in All<_SD_CharaAbilityMaster>().GroupBy(static x => x.ability_name).Select(static x => x.Last()))
        {
            // Other conditions are replaced by one that holds at all times, so only the happening
            // decides whether the ability comes.
            ability.trigger = Array.ConvertAll(ability.trigger, static x => Happenings.Contains(x) ? x : CommonTrigger.ALWAYS);
            yield return ability;
        }
    }
}
