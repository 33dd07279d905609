/*
 * Checks cooperative battles with four seats: whole games played by a simple loop, and single
 * rules of damage, tricks, time, fever and reports. Play runs a battle until it is settled and
 * drops a block for the player whenever he has waited long enough, while the computer players act
 * by themselves. Begin only opens a battle and stops at the first turn, so that a test can set up
 * one situation. Deeds of other seats are fed in with CoopOrvelBattleMain.Share, and the tests let
 * a few frames pass before they look at the result.
 */
using System.Text.RegularExpressions;
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Whole battles of one player and three computer players.</summary>
public sealed class CoopTests : GameTest
{
    private const int Quest = 15000010, LongestMinutes = 12;

    /// <summary>Seconds that somebody holds a block.</summary>
    private const int Thought = 6;

    /// <summary>What fills the gauge, as texts call it.</summary>
    private static readonly (string Told, string Figure)[] FeverFigures =
    [
        ("^高さ", CoopPlayerData.KEY_ORVEL_HEIGHT_MATER),
        ("^トリック.+ポイント$", CoopPlayerData.KEY_TRICK_POINT),
        ("^トリック.+回$", CoopPlayerData.KEY_TRICK_COUNT),
        ("^ブロック", CoopPlayerData.KEY_BLOCK_COUNT),
        ("のHPを", CoopPlayerData.KEY_TOTAL_DAMAGE),
        ("^スキル", CoopPlayerData.KEY_SKILL_COUNT),
    ];

    private readonly List<string> _errors = [];

    /// <summary>What the player could read of effects in a fever.</summary>
    private string[] _effectsInFever = [];

    /// <summary>
    /// Texts and masters are loaded before each test, since the test framework builds the class
    /// anew for each one.
    /// </summary>
    public CoopTests()
    {
        Resources.Texts = TextArchive.Open(Path.Combine(Folders.Content, "texts", TextArchive.FileName));
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
    }

    /// <summary>Everybody has a share in it, and there is a fever on the way.</summary>
    [Fact]
    public void Four_players_bring_the_boss_down()
    {
        var battle = Play(MasterDataStore.Instance.GetQuestData(Quest)!.recommended_level);
        Assert.True(battle.CoopTargetEnemy.isHP0(), Describe(battle));
        Assert.All(battle.PlayerDataList, static x => Assert.True(x is { totalDamage: > 0, heightMeter: > 0, blockCount: > 0 }));
        Assert.InRange(battle.FeverConditionManager.FeverCount, 1, 9);
        Assert.Contains("フィーバー効果", _effectsInFever);
        Assert.All(battle.PlayerDataList.Where(static x => x.isBot), static x =>
            Assert.Equal(x.skillCount, x.CreateCoopBattleInGameLog().in_game_log.use_skills!.Sum(static y => y.skill_count)));
    }

    /// <summary>Whoever is down watches the others; the battle is lost with the last one.</summary>
    [Fact]
    public void Four_weak_players_fall_one_after_the_other()
    {
        var battle = Play(level: 1);
        Assert.False(battle.CoopTargetEnemy.isHP0());
        Assert.All(battle.PlayerDataList, static x => Assert.True(x.currentHp < 1));
    }

    /// <summary>What somebody has done counts for the fever and the prizes.</summary>
    [Fact]
    public void A_skill_that_strikes_twice_is_one_use()
    {
        const int StrikesTwice = 10400300;
        var battle = Begin(StrikesTwice);
        var blows = 0;
        battle.CoopTargetEnemy.OnDamageHpEvent += _ => blows++;
        var member = battle.PartyMembersManagerObj.partyCharas[0];
        // Fills the gauge to its full count, so that the skill may be used; the zero below is the
        // place of the same member in the party.
        member.ChargeSkill(member.GetSpecialAttackCountMax());
        Frames(60);
        battle.playerActionController.ActiveSkillUse(0);
        battle.WaitForTurn();
        Assert.Equal((2, 1), (blows, battle.MyPlayerData.skillCount));
    }

    /// <summary>Somebody else fells the boss while it rests and its points are still counted up.</summary>
    [Fact]
    public void The_last_block_and_its_tricks_count()
    {
        const int Points = 80;
        var battle = Begin();
        battle.OrvelBattleTouchManagerObj.Drop(battle.blockController.GeneOrvelObject!);
        battle.trickPlayControllerObj.AddTrickCount(TrickPlayController.TRICKTYPE_BALANCE);
        battle.trickPlayControllerObj.AddTrickPlayTotalPointForInner(battle.GetTurnActor(), Points);
        // The order matters: block, trick and points must be there before the boss falls, for the
        // log is to hold them although the battle is decided.
        CoopOrvelBattleMain.Share(0, new() { [CoopPlayerData.KEY_TOTAL_DAMAGE] = battle.CoopTargetEnemy.GetMaxHP() });
        Frames(3);
        var log = battle.MyPlayerData.CreateCoopBattleInGameLog().in_game_log;
        Assert.Equal((true, 1, 1, Points), (battle.IsDecided, log.max_block, log.trick_count, log.max_trick));
    }

    /// <summary>
    /// All are told how long the battle was, perhaps by him. He falls within a turn, which runs fast until the next block comes: he gets none.
    /// </summary>
    [Fact]
    public void The_clock_runs_on_for_whoever_has_fallen()
    {
        var battle = Begin();
        battle.OrvelBattleTouchManagerObj.Drop(battle.blockController.GeneOrvelObject!);
        // The fall has to come in fast mode; at normal speed the test could not show that the
        // clock returns to the usual pace.
        while (!battle.isfastMode)
            Frames(1);
        battle.PartyMembersManagerObj.DamageHP(battle.PartyMembersManagerObj.GetNowHP(), PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        battle.ShowGameOverIfHp0();
        Assert.True(battle.IsGhost);
        var fallen = battle.uimanager.TurnTimeElapseTotal;
        Frames(300);
        // 300 frames are ten seconds at thirty frames a second. Were the time still counted at the
        // fast pace, more would have passed.
        Assert.Equal(fallen + 10, battle.uimanager.TurnTimeElapseTotal, 0.1f);
    }

    /// <summary>Else it takes up to ten minutes, and who leaves goes without his reward.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_computer_hurries_when_no_person_stands_any_more(bool isFriendStanding)
    {
        const int MostInAMinute = 7;
        var battle = Begin();
        // Seat 0 is turned into a person, who still stands after this player has fallen.
        if (isFriendStanding)
            battle.PlayerDataList[0].multiPlayPlayer.player_type = MultiPlayPlayerType_DEF.PLAYER;
        battle.PartyMembersManagerObj.DamageHP(battle.PartyMembersManagerObj.GetNowHP(), PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        Frames(60 * 30);
        var players = battle.PlayerDataList.FindAll(static x => x.isBot);
        // One minute has passed. With a person standing the average must be at most 7 blocks,
        // without one above 7; the comparison with the flag checks both.
        Assert.Equal(isFriendStanding, players.Average(static x => x.blockCount) <= MostInAMinute);
        if (!isFriendStanding)
            Assert.True(players.Exists(static x => x is { heightMeter: > 0, totalDamage: > 0, skillCount: > 0, trickPoint: > 0 }));
    }

    [Fact]
    public void The_back_key_leaves_the_pause_menu_though_stamps_were_open()
    {
        var battle = Begin();
        Scenes.Find<CoopBattleView>()!.OpenStamps();
        Frames(30);
        battle.OrvelBattleTouchManagerObj.OpenMenu();
        Frames(30);
        battle.uiController.BackKeyFunc(noBattleMainReady: false);
        Assert.False(battle.OrvelBattleTouchManagerObj.IsInGameMenuOpen());
    }

    /// <summary>Whatever a text names, like 高さ、みんなで60m: two have shared it between them.</summary>
    [Fact]
    public void The_fever_comes_by_what_all_have_done_together()
    {
        var battle = Begin();
        var fever = battle.FeverConditionManager;
        Assert.All(MasterDataStore.Instance.FindCoopBattleFeverGaugeConditionsByGroupId(1), x =>
        {
            var (_, figure) = Array.Find(FeverFigures, told => Regex.IsMatch(x.description, told.Told));
            // Commas are taken out before the first number is read: "1,500" gives 1500, not 1. The
            // gauge is kept as it was before this condition.
            var (number, gauge) = (int.Parse(Regex.Match(x.description.Replace(",", ""), @"\d+").Value), fever.FeverAmount);
            // A percentage is meant of the boss's full health: 30% of 2000 is 600.
            if (x.description.Contains('%'))
                number = battle.CoopTargetEnemy.GetMaxHP() * number / 100;
            // First one short of the goal, then the goal itself. For 60, seats 1 and 3 tell 30 and
            // 29, then 30 and 30. For an odd goal of 5 they tell 2 and 2, then 2 and 3, as the
            // second share takes the rest of the division.
            for (var missing = 1; missing >= 0; missing--)
            {
                foreach (var (seat, share) in ((int[])[0, number / 2, 0, number - number / 2 - missing]).Index())
                    CoopOrvelBattleMain.Share(seat, new() { [figure] = share });
                Frames(2);
                Assert.Equal(missing == 0, fever.AchievedConditionIdList.Contains(x.ID));
            }
            // The gauge must rise by the worth of this condition once, and stop at its maximum.
            Assert.Equal(Math.Min(CoopFeverConditionManager.MAX_FEVER_AMOUNT, gauge + x.increase_fever_gauge), fever.FeverAmount);
        });
    }

    /// <summary>味方のATKが50%上がる, 味方の受けるダメージが20%下がる.</summary>
    [Fact]
    public void A_fever_strengthens_everybody()
    {
        var battle = Begin();
        var (fever, statuses) = (battle.FeverConditionManager, battle.fieldStatusManagerObj);
        CoopOrvelBattleMain.Share(0, new() { [CoopPlayerData.KEY_ORVEL_HEIGHT_MATER] = 300, [CoopPlayerData.KEY_TRICK_POINT] = 1500 });
        Frames(2);
        fever.Call();
        // Waits at most 600 frames for the effect; should it not come, the figures below are
        // missing and the test fails.
        for (var left = 600; left > 0 && !fever.IsFeverBuffActive; left--)
            Frames(1);
        // 5000 stands for 50 percent, while the damage is a plain fraction.
        Assert.All(battle.PartyMembersManagerObj.partyCharas, x => Assert.Equal((5000, -0.2f), (statuses.AttackPowerUpMultiChangeByChara(x), statuses.buffTakenDamageDownByCharaRate(x))));
    }

    /// <summary>Prizes and missions go by it, also for somebody who has left: his highest tower, and his hardest blow.</summary>
    [Fact]
    public void What_a_seat_has_told_is_reported()
    {
        var battle = Begin();
        var seat = battle.PlayerDataList.Find(static x => x.isBot)!;
        foreach (var (height, damage) in ((int, int)[])[(50, 150), (40, 250)])
        {
            CoopOrvelBattleMain.Share(seat.playerNumber, new()
            {
                [CoopPlayerData.KEY_ORVEL_HEIGHT_MATER] = height, [CoopPlayerData.KEY_TOTAL_DAMAGE] = damage,
                [CoopPlayerData.KEY_TRICK_COUNT] = 3, [CoopPlayerData.KEY_TRICK_POINT] = 120, [CoopPlayerData.KEY_BLOCK_COUNT] = 7,
            });
            Frames(2);
        }
        var log = seat.CreateCoopBattleInGameLog().in_game_log;
        // Shares are totals, not additions. The tower keeps its greatest height, 50, though 40
        // comes later. Damage goes from 0 to 150 to 250, so the total is 250 and the hardest blow
        // is the greatest rise, 150. Tricks and blocks are told twice with the same totals and
        // count once.
        Assert.Equal((50, 250, 150, 3, 120, 7), (log.max_height, log.total_damage, log.max_damage, log.trick_count, log.max_trick, log.max_block));
    }

    [Fact]
    public void The_others_see_how_a_party_is_hurt_and_healed()
    {
        var battle = Begin();
        battle.PartyMembersManagerObj.DamageHP(100, PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        battle.PartyMembersManagerObj.RecoverHP(60);
        Frames(3);
        Assert.Equal(battle.PartyMembersManagerObj.GetMaxHP() - 40, battle.MyPlayerData.currentHp);
    }

    /// <summary>Plays up to the first block.</summary>
    private static CoopOrvelBattleMain Begin(params int[] characters)
    {
        BattleHere.Prepare();
        // With no characters given, null is passed on rather than an empty list. All four seats
        // play with the same party.
        var party = BattleParty.AtLevel(20, characters.Length > 0 ? characters : null);
        var battle = BattleHere.OpenCoop(Quest, party, party, party, party);
        battle.WaitForTurn();
        return battle;
    }

    private CoopOrvelBattleMain Play(int level)
    {
        BattleHere.Prepare();
        ApiCrypto.ApiBaseAddress = new Uri("http://127.0.0.1:9/"); // nobody answers who is told of the end
        Clock.Wall = new StoppedWallClock(new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero));
        Errors.Raised += (owner, error) => _errors.Add($"{owner}: {error}");
        var party = BattleParty.AtLevel(level);
        var battle = BattleHere.OpenCoop(Quest, party, party, party, party);
        var thought = 0.0;
        // Ends when the battle is settled, at the first error, or after twelve minutes of game
        // time, so a battle that hangs becomes a failure and not an endless run.
        for (var end = Clock.Time + LongestMinutes * 60; !battle.isSettled && Clock.Time < end && _errors.Count == 0;)
        {
            HeadlessLoop.Advance();
            // Taken once, at the first frame in which the fever is seen active. The check of
            // initFinished comes before the fever manager is touched.
            if (_effectsInFever.Length == 0 && battle.initFinished && battle.FeverConditionManager.IsFeverBuffActive)
                _effectsInFever = [.. ActiveEffectData.List(battle).SelectMany(static x => x.Effects).Select(static x => x.Name)];
            // Outside his turn the deadline moves along with the clock, so he drops about six
            // seconds after the turn began.
            if (!battle.IsPlayersTurn())
                thought = Clock.Time + Thought;
            else if (Clock.Time > thought)
            {
                battle.FeverConditionManager.Call();
                battle.OrvelBattleTouchManagerObj.Drop(battle.blockController.GeneOrvelObject!);
            }
        }
        // Errors are checked before the end, so that a failure names its cause and not just an
        // unsettled battle.
        Assert.True(_errors.Count == 0, string.Join("\n", _errors));
        Assert.True(battle.isSettled, Describe(battle));
        Frames(3); // the battle hears that there is no server to report to, and not the next test
        return battle;
    }

    private static string Describe(CoopOrvelBattleMain battle) => string.Join('\n',
        battle.PlayerDataList.Select(static x => $"{x.currentHp}/{x.maxHp} HP, {x.heightMeter} m, {x.totalDamage} damage")
            .Append($"boss {battle.CoopTargetEnemy.GetNowHP()}/{battle.CoopTargetEnemy.GetMaxHP()}, waits for {BattleWaits.Describe(battle)}"));
}
