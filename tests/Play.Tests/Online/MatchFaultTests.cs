/*
 * Plays rank matches against a simulated rival and lets something fail on the way: a line, the
 * rooms, or the report of the result. Open gives both sides the same points, leads them together
 * through the menus and hands over while the battle loads. Play builds on it and hands over once
 * the first block is held. A test then causes its fault through the rival, his rooms or the
 * running battle, and the helpers at the end check the outcome by the texts on screen and the
 * stored account. Texts, taps and screenshots all go through the step strings given to
 * GameHere.Run.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;
using RoomTasker;

namespace Orvel.Play.Tests;

/// <summary>What becomes of a rank match when the other side, the line or the server lets the player down.</summary>
public sealed class MatchFaultTests
{
    /// <summary>
    /// Where both accounts start. A win adds 30 and a loss takes 20, so 80 and 30 are the outcomes
    /// that count, and 50 at the end means that the match counted for nobody.
    /// </summary>
    private const int Points = 50;

    /// <summary>
    /// Ends with the question on screen and unanswered, because the tests differ in what happens
    /// before the answer.
    /// </summary>
    private static readonly string[] AskForTitle = ["tap Button_Menu", "sleep 1", "shot artifacts/match/menu.png", "tap タイトルへ", "wait はい", "sleep 1", "shot artifacts/match/leaving.png"];

    /// <summary>
    /// Looked up afresh at each use and null until the battle's scene is there. Tests that begin
    /// with Open have to wait for it, while Play has done so already.
    /// </summary>
    private static MatchPlayOrvelBattleMain Battle => Scenes.Find<MatchPlayOrvelBattleMain>()!;

    [Fact]
    public void Who_loses_to_somebody_who_vanishes_reports_the_match_himself() => Play(static async rival =>
    {
        // One hit large enough to bring the player down at once.
        rival.Strike(1000000);
        // The rival has to hear of the fall before his door is cut. Cut earlier, he would vanish
        // from an undecided match, and the player would win it.
        await rival.Hears<ShareGameData_MatchPlayGameOverData>();
        rival.Door.Cut();
        await SeeResult(Points - 20);
        // The rival has reported nothing himself, so his 30 points can only come from the player's
        // report.
        Assert.Equal(Points + 30, await rival.Points());
    });

    /// <summary>Hits land also where nothing shows them, and the window onto the other tower follows what it is told last.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_two_who_fall_at_once_the_first_player_wins(bool isGameFirst) => Play(async rival =>
    {
        var party = Battle.PartyMembersManagerObj;
        var (first, second, third) = (Block(1, 0), Block(2, 1), Block(3, 2));
        // Two messages tell of the tower. This one, with isAll false, brings blocks 1 and 2; the
        // later one, with isAll true, names 1 and 3. Block 2 has to go then, which leaves two
        // blocks; merely adding them up would leave three.
        rival.Line.Send(new ShareGameData_OrvelObjects(0, isAll: false, [first, second], []));
        // Takes away the object for attacks from the enemy before the first hit, so that the 300
        // points lost below can't depend on it.
        Scenes.Find<MatchAttackFromEnemyEventController>()!.Object.Destroy();
        for (var hit = 0; hit < 3; hit++)
            rival.Strike(100);
        rival.Line.Send(new ShareGameData_OrvelObjects(0, isAll: true, [first, third], []));
        await Delay.Until(() => party.GetNowHP() == party.GetMaxHP() - 300);
        Assert.Equal(2, Scenes.Find<MatchTower>()!.AllBelow<OrvelObject>().Count());

        rival.Strike(1000000);
        await rival.Hears<ShareGameData_MatchPlayGameOverData>();
        // The rival falls at exactly the time that the player has told, so time can't decide and
        // the order of the players must. Single also fails if the player has told of his fall more
        // than once.
        rival.Fall(rival.Heard.OfType<ShareGameData_MatchPlayGameOverData>().Single().GameOverTime);
        await SeeResult(isGameFirst ? Points + 30 : Points - 20);
        Assert.Equal(isGameFirst ? Points - 20 : Points + 30, await rival.Points());
        Assert.Equal(0, rival.Client.CurrentRoom!.PlayerTtl); // the next search would lead back to an empty seat

        static SharedBlock Block(int id, float y) => new(id, 0, 1, 0, 0, 0, y, 0, BlockLook.Plain);
    }, isGameFirst);

    [Fact]
    public void A_short_silence_only_holds_the_match_up_and_a_long_one_wins_it() => Play(static async rival =>
    {
        // Five seconds of silence have to pause the match without deciding it.
        rival.IsFrozen = true;
        await Delay.RealSeconds(5);
        Assert.True(Battle.isPausedByConnection);
        await GameHere.Run("shot artifacts/match/paused.png");
        rival.IsFrozen = false;
        // The damage of 1234 is looked for again as 1,234 after the match, so what the rival told
        // last has to outlast his second silence.
        rival.Line.Send(new ShareGameData_MatchPlayStatus(900, 1000, [], [20], maxHeight: 45, trickPoint: 120, combo: 3, blocks: 7, damage: 1234));
        await Delay.RealSeconds(1);
        Assert.False(Battle.isPausedByConnection || Battle.isSettled);

        rival.IsFrozen = true;
        // After 24 seconds nothing may be decided yet, but the end has to show almost at once
        // afterwards, as the next step waits with a limit of only 3.
        await Delay.RealSeconds(24);
        Assert.False(Battle.isSettled);
        await GameHere.Run("wait 対戦終了 3", "shot artifacts/match/won.png", "tap OK", "wait 1,234 60");
        await SeeResult(Points + 30);
    });

    /// <summary>Time stands meanwhile, and whatever opens or closes would stand half way.</summary>
    [Fact]
    public void While_the_match_waits_for_a_line_its_menu_rests() => Play(static async rival =>
    {
        var touches = Battle.OrvelBattleTouchManagerObj;
        await Wait(["key Back"]);
        Assert.False(touches.IsInGameMenuOpen());

        await GameHere.Run("key Back", "sleep 1");
        Assert.True(touches.IsInGameMenuOpen());
        // The game goes to the background here and comes back inside Wait, in the middle of the
        // pause. No warning may open until the line is back; only then is the notice that the
        // match goes on waited for.
        Battle.ChangeBackgroundStatus(isBackground: true);
        await Wait(["tap 244 1156", "key Back", "shot artifacts/match/paused_menu.png"]);
        Assert.True(touches.IsInGameMenuOpen());
        Assert.False(Battle.uimanager.IsDialogOpen(DefinePaths.INGAME_DIALOG_GIVEUP_MATCH));
        await GameHere.Run("wait 対戦は、つづいています！", "sleep 1", "shot artifacts/match/away.png");

        // Runs the steps wholly within a pause: it freezes the rival, waits for the pause, and
        // returns only when the pause is over. The added second gives a window that wrongly opens
        // the time to show itself before the checks.
        async Task Wait(string[] steps)
        {
            rival.IsFrozen = true;
            await Delay.Until(static () => Battle.isPausedByConnection);
            Battle.ChangeBackgroundStatus(isBackground: false);
            await GameHere.Run([.. steps, "sleep 1"]);
            Assert.False(Battle.uimanager.IsDialogOpen(DefinePaths.INGAME_DIALOG_AWAY_WARNING));
            rival.IsFrozen = false;
            await Delay.Until(static () => !Battle.isPausedByConnection);
        }
    });

    [Fact]
    public void Touches_while_the_match_waits_for_a_line_do_nothing_to_the_block() => Play(static async rival =>
    {
        var held = Battle.blockController.GeneOrvelObject!;
        var angle = held.Object.Angle;
        // Each touch gets a pause of its own, so that the second one is not judged by what the
        // first has left behind.
        foreach (var touch in (string[])["tap 400 900", "drag 400 700 400 1100 0.1"])
        {
            rival.IsFrozen = true;
            await Delay.Until(static () => Battle.isPausedByConnection);
            await GameHere.Run(touch);
            rival.IsFrozen = false;
            await Delay.Until(static () => !Battle.isPausedByConnection);
            // A touch that was only put off would take effect after the pause, so the check waits
            // a little longer.
            await Delay.RealSeconds(0.5);
            // The same block in hand means that it was not dropped, and the same angle that it was
            // not turned.
            Assert.Equal((held, angle), (Battle.blockController.GeneOrvelObject, held.Object.Angle));
        }
    });

    /// <summary>Whatever the menu shows, and though it rests while a line is waited for. Among friends no answer of the server puts the end off.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_end_of_a_match_closes_the_menu(bool isLineLost) => Play(async rival =>
    {
        Battle.Settings = Battle.Settings with { getRankMatchLogResult = null };
        await GameHere.Run("tap Button_Menu", "sleep 1");
        // With the line lost, the player misses the fall and finds the rival's farewell when he
        // returns after a second. Otherwise the message reaches him while he looks at the tower
        // from the menu.
        if (isLineLost)
        {
            rival.Rooms.Own.Cut();
            rival.LeaveFarewell();
            await Delay.RealSeconds(1);
            rival.Rooms.Own.Mend();
        }
        else
        {
            await GameHere.Run("tap 塔を見る", "wait もどる");
            rival.Fall(RoomNetwork.Client.ServerTimestamp);
        }
        await GameHere.Run("wait タップしてつぎへ 60", "tap 540 300", "wait Menu_MatchTop 20");
    });

    /// <summary>
    /// Three seconds away are forgiven, 26 are not and lead to the title with a connection error.
    /// </summary>
    [Fact]
    public void Who_comes_back_in_time_goes_on_where_he_was() => Play(static async rival =>
    {
        var seat = RoomNetwork.Client.LocalPlayer.ActorNumber;
        // A block is dropped first, so that the line breaks just after a turn was played.
        Battle.OrvelBattleTouchManagerObj.Drop(Battle.blockController.GeneOrvelObject!);
        await Delay.Seconds(0.3);
        await rival.Rooms.BreakFor(seconds: 3);
        // The hit is sent after the return, so the loss of HP shows that messages arrive again.
        // The unchanged actor number shows that he has his old seat and did not join as somebody
        // new.
        rival.Strike(100);
        await Delay.Until(static () => Battle.PartyMembersManagerObj.GetNowHP() < Battle.PartyMembersManagerObj.GetMaxHP());
        Assert.Equal(seat, RoomNetwork.Client.LocalPlayer.ActorNumber);
        await Delay.Until(() => rival.Heard.OfType<ShareGameData_OrvelObjects>().Any(static x => x.isAll));

        await rival.Rooms.BreakFor(seconds: 26);
        await SeeTitle();
    });

    /// <summary>The other one has waited long enough, and may have left the room by then.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_comes_back_after_the_decision_sees_how_it_ended(bool isAlone) => Play(async rival =>
    {
        rival.Rooms.Own.Cut();
        rival.Line.Send(new ShareGameData_History([]));
        // The rival is player 1 unless isGameFirst is set, so winner 1 means that the player has
        // lost.
        await rival.Report(winner: 1);
        // With the rival gone as well, the player comes back to a room where nobody can tell him
        // the result.
        if (isAlone)
            rival.Client.Disconnect();
        await Delay.RealSeconds(3);
        rival.Rooms.Own.Mend();
        await SeeResult(Points - 20);
    });

    /// <summary>Nobody else could tell friends how their match ended.</summary>
    [Fact]
    public void Whoever_falls_leaves_word_for_a_player_who_is_away() => Play(static async rival =>
    {
        rival.Door.Cut();
        await Delay.RealSeconds(1);
        // The rival is cut off and can't strike, so the player is brought down directly. The
        // damage alone is not enough here; ShowGameOverIfHp0 is called to let the battle act on
        // it.
        Battle.PartyMembersManagerObj.DamageHP(1000000, PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        Battle.ShowGameOverIfHp0();
        await SeeResult(Points - 20);
        rival.Door.Mend();
        rival.Client.ReconnectAndRejoin();
        await Delay.Until(() => rival.Client.InRoom);
        // The farewell is looked up by the seed that the player sent with his introduction, which
        // ties it to this match. The rival was away when it was left, so he has to read it from
        // the room after rejoining.
        var seed = rival.Heard.OfType<ShareGameData_PlayerInfo>().Single().seed;
        Assert.Single(MatchFarewell.Find(seed, rival.Client.CurrentRoom).OfType<ShareGameData_MatchPlayGameOverData>());
    });

    [Fact]
    public void Who_comes_back_to_a_room_that_the_fallen_has_left_reads_there_that_he_has_won() => Play(static async rival =>
    {
        rival.Rooms.Own.Cut();
        // The farewell needs a working line, so it is left first and given a second before the
        // rival disconnects. The player's line is mended last, when there is nobody left to ask.
        rival.LeaveFarewell();
        await Delay.RealSeconds(1);
        rival.Client.Disconnect();
        await Delay.RealSeconds(2);
        rival.Rooms.Own.Mend();
        await SeeResult(Points + 30);
    });

    [Fact]
    public void A_line_that_breaks_again_and_again_ends_the_match() => Play(static async rival =>
    {
        // Three breaks of a second each are survived. Waiting for the pause to end keeps them
        // apart, so that they count as three and not as one long break.
        for (var time = 1; time <= 3; time++)
        {
            await rival.Rooms.BreakFor(seconds: 1);
            await Delay.Until(static () => !Battle.isPausedByConnection);
        }
        // The fourth break has to settle the match within a second, although a single break of
        // three seconds is forgiven elsewhere.
        rival.Rooms.Own.Cut();
        await Delay.RealSeconds(1);
        Assert.True(Battle.isSettled);
        await SeeTitle();
    });

    /// <summary>The other player leaves while the battle loads. There is nothing to look back on; friends go back to their room, which is gone with its host.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_alone_in_the_battle_has_won(bool isFriend) => Open(async rival =>
    {
        await Delay.Until(static () => Scenes.Find<MatchPlayOrvelBattleMain>() != null);
        // The match is turned into one among friends only after it was found as a rank match. This
        // has to happen before the rival leaves, since the end is handled by these settings; the
        // points then stay at 50 instead of rising to 80.
        if (isFriend)
            Battle.Settings = Battle.Settings with { matchType = SettingParameter.MatchType.Friend, isPrivateRoom = true, getRankMatchLogResult = null };
        rival.Door.Cut();
        await GameHere.Run("wait 対戦終了 60", "sleep 1", "shot artifacts/match/alone.png", "tap OK", isFriend ? "wait ルームが解散されました。 20" : "wait Menu_MatchTop 20");
        ScreenHere.Account(account => Assert.Equal(isFriend ? Points : Points + 30, account.RankPoints));
    });

    /// <summary>The other player is there, but his battle never loads.</summary>
    [Fact]
    public void Nobody_waits_for_ever_for_the_other_ones_battle() => Open(static async rival =>
    {
        await rival.Hears<ShareGameData_PlayerInfo>();
        // The rival has introduced himself but never calls Begin. After 25 seconds the match must
        // still be open, and soon after it ends without a winner, with 50 points on both sides.
        await Delay.RealSeconds(25);
        Assert.False(Battle.isSettled);
        await SeeTitle();
        Assert.Equal(Points, await rival.Points());
    });

    /// <summary>
    /// The rooms go down as soon as Open hands over, so the player has to end at the title with his
    /// points untouched, whether or not a battle object exists by then.
    /// </summary>
    [Fact]
    public void When_the_rooms_are_gone_before_the_battle_has_loaded_there_is_none() => Open(static async rival =>
    {
        rival.Rooms.GoDown();
        await SeeTitle();
        ScreenHere.Account(static account => Assert.Equal(Points, account.RankPoints));
    });

    [Fact]
    public void An_opening_that_is_held_up_goes_on_and_costs_no_time() => Open(static async rival =>
    {
        await rival.Hears<ShareGameData_PlayerInfo>();
        rival.Begin();
        // The rival falls silent only when the battle is set up but still in its opening, which
        // the check after five seconds confirms.
        await Delay.Until(static () => Battle.initFinished);
        rival.IsFrozen = true;
        await Delay.RealSeconds(5);
        Assert.True(Battle is { IsStartDirecting: true, isPausedByConnection: true });
        rival.IsFrozen = false;
        await Delay.Until(static () => !Battle.IsStartDirecting);
        // Had the clock run during the pause, about five seconds would stand here instead of at
        // most 0.1.
        Assert.InRange(Battle.PlaySeconds, 0, 0.1f);
    });

    /// <summary>He tells nothing of his own turns meanwhile.</summary>
    [Fact]
    public void A_turn_does_not_wait_for_the_other_player() => Play(static async _ =>
    {
        var turn = Battle.TurnCount;
        Battle.OrvelBattleTouchManagerObj.Drop(Battle.blockController.GeneOrvelObject!);
        // The rival sends nothing in these 15 seconds, so the next turn has to come from the
        // player's side alone. The count must rise by exactly one, and the battle has to be ready
        // for input again.
        await Delay.RealSeconds(15);
        Assert.Equal(turn + 1, Battle.TurnCount);
        Assert.True(Battle.CanUseSkillorSupport(), BattleWaits.Describe(Battle));
    });

    /// <summary>Five seconds of another tower arrive at once.</summary>
    [Fact]
    public void After_a_silence_the_window_shows_how_the_other_tower_stands_now() => Play(static async rival =>
    {
        rival.IsFrozen = true;
        // Every tenth message has isAll set and replaces the tower. The id is step / 10 without
        // remainder, so steps 40 to 49 speak of block 4 and step 50 of block 5 alone. Afterwards a
        // single block at height 50 may stand; any more would be leftovers of older messages.
        for (var step = 1; step <= 50; step++)
            rival.Line.Send(new ShareGameData_OrvelObjects(step, isAll: step % 10 == 0, [new SharedBlock(step / 10, 0, 1, 0, 0, 0, step, 0, BlockLook.Plain)], []));
        await Delay.RealSeconds(5);
        rival.IsFrozen = false;
        await Delay.RealSeconds(0.5);
        Assert.Equal(50, Assert.Single(Scenes.Find<MatchTower>()!.AllBelow<OrvelObject>()).Object.Position.Y);
    });

    /// <summary>While the player reads that it has failed, the loser reports the match too.</summary>
    [Fact]
    public void A_winner_whose_report_fails_has_won_all_the_same() => Play(static async rival =>
    {
        // Answers to the report are lost from here until Mend, so the player gets the button to
        // try again.
        using var line = new LostAnswers("/postProcessRankMatch");
        rival.Fall(RoomNetwork.Client.ServerTimestamp);
        await GameHere.Run("wait Button_retry 60", "sleep 1", "shot artifacts/match/unreported.png");
        // The player has left the room although his report is still open, which is why the rival
        // goes on to report for himself.
        Assert.False(rival.Client.HasCompany);
        // Winner 2 is the player. The match is thus already reported when he tries again, and his
        // second try has to bring the same 80 and 30 points without counting twice.
        await rival.Report(winner: 2);
        line.Mend();
        await GameHere.Run("tap Button_retry");
        await SeeResult(Points + 30);
        Assert.Equal(Points - 20, await rival.Points());
    });

    /// <summary>The loser is still there, or his line has broken for good.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_match_that_the_winner_has_reported_changes_the_losers_menu_too(bool isLineLost) => Play(async rival =>
    {
        const int TenMatches = 416;
        // The mission stands at nine, so this match is the tenth. Although the winner's report
        // counts it, the loser's own data have to show the reward as ready to be fetched.
        ScreenHere.Account(static account => account.Missions.Set(new PlayerMissionStatus(TenMatches, 9, 0, 0, 0)));
        if (isLineLost)
            rival.Rooms.Own.Cut();
        else
        {
            rival.Strike(1000000);
            await rival.Hears<ShareGameData_MatchPlayGameOverData>();
        }
        // The report goes to the server before the messages to the player, so that the result is
        // there when he asks for it.
        await rival.Report(winner: 1);
        rival.Line.Send(new ShareGameData_History([]));
        rival.Line.Send(new ShareGameData_MatchLogResult());
        await SeeResult(Points - 20);
        Assert.Equal((int)DefineEtc.MISSION_PROGRESS_STATE.NotReceivedReward, PlayerDataStore.DataStore.Missions[TenMatches].progress_state);
    });

    [Fact]
    public void Home_counts_the_present_for_a_new_class() => Play(static async rival =>
    {
        // The win lifts the account from 90 to 120 points, and the new class lies in between.
        ScreenHere.Account(static account => account.RankPoints = 90);
        rival.Fall(RoomNetwork.Client.ServerTimestamp);
        await GameHere.Run("wait タップしてつぎへ 60", "tap 540 300", "wait Menu_MatchTop 20", "tap ホーム", "wait Button_present", "sleep 1", "shot artifacts/match/present.png");
        Assert.Equal(1, PlayerUtilities.PresentBoxCount);
    });

    /// <summary>Each side believes that the other one has gone.</summary>
    [Fact]
    public void The_first_report_holds_for_both() => Play(static async rival =>
    {
        // The report stands before the rival vanishes. His vanishing alone would make the player
        // the winner, so a loss of 20 shows that the earlier report holds.
        await rival.Report(winner: 1);
        rival.Door.Cut();
        await SeeResult(Points - 20);
    });

    /// <summary>Both notice it, wait in vain, and nobody gains or loses anything.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void When_the_rooms_are_gone_the_match_counts_for_nobody(int moment) => Play(async rival =>
    {
        // The rooms fail at three moments: after a block was dropped, while the match is already
        // paused by a silent rival, and after a break that has just been mended.
        if (moment == 0)
            Battle.OrvelBattleTouchManagerObj.Drop(Battle.blockController.GeneOrvelObject!);
        rival.IsFrozen = moment == 1;
        await Delay.RealSeconds(2);
        if (moment == 2)
            await rival.Rooms.BreakFor(seconds: 1);
        rival.Rooms.GoDown();
        await SeeTitle();
        Assert.Equal(Points, await rival.Points());
        ScreenHere.Account(static account => Assert.Equal(Points, account.RankPoints));
        // The lost match must leave nothing behind that keeps the client from connecting and
        // entering a room again.
        rival.Rooms.ComeBack();
        await RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false);
        await RoomTaskerNetwork.JoinOrCreateRoomAsync("the next match", MatchEntry.Options);
    });

    /// <summary>The server has counted the match; asked again, it tells the same.</summary>
    [Fact]
    public void A_report_that_fails_twice_counts_once() => ScreenHere.Play(static account => account.RankPoints = Points, static async screens =>
    {
        // No rival and no rooms are set up here, so the match is played against the computer.
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run("tap Button_rank", "tap Button_go", "wait つぎ 60", "sleep 3");
        using var line = new LostAnswers("/postProcessRankMatch");
        Battle.PartyMembersManagerObj.DamageHP(1000000, PartyMembersManager.DAMAGEEFFECTTYPE_NORMALDAMAGE);
        Battle.ShowGameOverIfHp0();
        // The first report and the first retry both fail, and the second retry gets through.
        // Counted once, the loss leaves 30 points; counted each time, it would take more.
        await GameHere.Run("wait Button_retry 60", "sleep 1", "tap Button_retry", "sleep 1", "wait Button_retry 60", "sleep 1");
        line.Mend();
        await GameHere.Run("tap Button_retry");
        await SeeResult(Points - 20);
    });

    /// <summary>Nobody waits for his return, and he is spared no loss. What has happened in the same moment still counts.</summary>
    [Theory]
    [InlineData(false, false, -20)]
    [InlineData(true, false, -20)]
    [InlineData(false, true, 30)]
    public void Who_leaves_for_the_title_has_given_up(bool isLineLost, bool hasOpponentFallenBefore, int change) => Play(async rival =>
    {
        await GameHere.Run(AskForTitle);
        var question = Scenes.Find<InGameToTitleWindowManager>()!;
        question.OnButtonTitle();
        // Pressed twice on purpose: the second press must not send another message, which Single
        // checks below.
        question.OnButtonTitle();
        if (isLineLost)
            rival.Rooms.Own.Cut();
        else
        {
            await rival.Hears<ShareGameData_MatchPlayGameOverData>();
            var fall = rival.Heard.OfType<ShareGameData_MatchPlayGameOverData>().Single();
            Assert.True(fall.isGiveup);
            if (hasOpponentFallenBefore)
                rival.Fall(fall.GameOverTime - 1);
        }
        await SeeTitleAfterMatch(Points + change);
        // The rival gets the opposite result: a change of -20 gives him 60 + 20 = 80, and a change
        // of 30 gives him 60 - 30 = 30.
        Assert.Equal(Points + 10 - change, await rival.Points());
        Assert.False(rival.Client.HasCompany);
    });

    /// <summary>Nor does a report that fails spare him the loss.</summary>
    [Fact]
    public void Who_leaves_the_computer_for_the_title_has_given_up() => ScreenHere.Play(static account => account.RankPoints = Points, static async screens =>
    {
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run(["tap Button_rank", "tap Button_go", "wait つぎ 60", "sleep 3", .. AskForTitle]);
        using var line = new LostAnswers("/postProcessRankMatch");
        await GameHere.Run("tap はい", "wait Button_retry 60", "sleep 1", "shot artifacts/match/leaving_unreported.png");
        line.Mend();
        await GameHere.Run("tap Button_retry");
        await SeeTitleAfterMatch(Points - 20);
    });

    /// <summary>Who is just being asked whether he wants to leave has not lost what he has earned.</summary>
    [Fact]
    public void Who_has_won_meanwhile_is_not_sent_to_the_title() => Play(static async rival =>
    {
        await GameHere.Run(AskForTitle);
        rival.Fall(RoomNetwork.Client.ServerTimestamp);
        // The win has to be settled before the button is pressed, or pressing it would count as
        // giving up.
        await Delay.Until(static () => Battle.isSettled);
        Scenes.Find<InGameToTitleWindowManager>()!.OnButtonTitle();
        await SeeResult(Points + 30);
    });

    [Fact]
    public void Choosing_a_stamp_does_not_turn_the_block() => Play(static async _ =>
    {
        var held = Battle.blockController.GeneOrvelObject!.Object;
        var angle = held.Angle;
        await GameHere.Run("tap stamp", "sleep 0.5", "tap stamp2", "sleep 0.2");
        Assert.Equal(angle, held.Angle);
    });

    /// <summary>
    /// Unlike SeeTitle it expects no connection error. The points have to be stored by the time the
    /// title shows.
    /// </summary>
    private static async Task SeeTitleAfterMatch(int points)
    {
        await Delay.Until(static () => Scenes.Active == DefineScene.CONST_TITLE);
        ScreenHere.Account(account => Assert.Equal(points, account.RankPoints));
    }

    /// <summary>
    /// The title comes only after the error is confirmed. Points are left to the caller, since this
    /// way out changes none.
    /// </summary>
    private static async Task SeeTitle()
    {
        await GameHere.Run("wait 通信エラー 20", "shot artifacts/match/disconnected.png", "tap OK");
        await Delay.Until(static () => Scenes.Active == DefineScene.CONST_TITLE);
    }

    private static async Task SeeResult(int points)
    {
        await GameHere.Run("wait タップしてつぎへ 60", "shot artifacts/match/result.png");
        // Has to be read while the battle still exists, before the tap that leads back to the
        // menu. Anything not above the starting points counts as a loss, so this helper suits only
        // matches that counted.
        Assert.Equal(points > Points, Battle.isWinner);
        await GameHere.Run("tap 540 300", "wait Menu_MatchTop 20", $"wait {points}pt");
        ScreenHere.Account(account => Assert.Equal(points, account.RankPoints));
    }

    /// <summary>Two find each other and play until the game's side holds its first block; then the test takes over.</summary>
    private static void Play(Func<Rival, Task> steps, bool isGameFirst = false) => Open(async rival =>
    {
        // The rival must know the player before he begins. The wait after it ensures that a block
        // is in hand, which many tests take for granted.
        await rival.Hears<ShareGameData_PlayerInfo>();
        rival.Begin();
        await Delay.Until(static () => Battle.initFinished && Battle.CanUseSkillorSupport());
        await steps(rival);
    }, isGameFirst);

    /// <summary>Two find each other, and their battle begins to load.</summary>
    private static void Open(Func<Rival, Task> steps, bool isGameFirst = false) => ScreenHere.Play(static account => account.RankPoints = Points, async screens =>
    {
        // Disposed in reverse order, so the rival goes before the rooms that he is in.
        using var rooms = new RoomsHere();
        using var rival = await Rival.Join(rooms);
        rival.Arrange(static account => account.RankPoints = Points);
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run("tap Button_rank", "tap Button_go");
        await rival.Meet(isGameFirst);
        // The start menu is gone now, but the battle need not be there yet.
        await GameHere.Run("gone Menu_MatchStart 30");
        await steps(rival);
    });
}
