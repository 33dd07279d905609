using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.OutGame;
using Orvel.Server.Players;

namespace Orvel.Play.Tests;

/// <summary>What becomes of four who want to fight together when one of them goes, above all the one who decides for the others.</summary>
public sealed class CoopFaultTests
{
    private const int Area = 501, Human = 1, Computer = 2, Left = 3;

    private static readonly string[] SearchAlone = ["tap Button_solo", "sleep 1", "tap くもの上のモクモクジラ", "tap Button_sortie", "wait 仲間をさがしています"];

    private static CoopOrvelBattleMain Battle => Scenes.Find<CoopOrvelBattleMain>()!;

    private static IEnumerable<int> Types => Battle.PlayerDataList.Select(static x => x.multiPlayPlayer.player_type);

    /// <summary>In the room, in the search, and after a search that the host has given up.</summary>
    [Fact]
    public void Without_their_host_friends_return_to_the_top() => Play(static async rooms =>
    {
        using var stranger = await Companion.Join(rooms);
        using var host = await Companion.Join(rooms);
        await host.Host("ROOMA");
        await GameHere.Run(EnterRoom("ROOMA"));
        host.Door.Cut();
        await GameHere.Run("wait ルーム解散", "shot artifacts/coop/dissolved.png", "tap 閉じる", "wait Button_solo");

        host.Door.Mend();
        await host.Host("ROOMA");
        await GameHere.Run("tap Button_enter", "tap Button_ready"); // the code is still there
        await host.BeginSearch();
        await GameHere.Run("wait 仲間をさがしています", "sleep 1", "shot artifacts/coop/search.png");
        host.Room.SetCustomProperties(new() { [CoopEntry.TicketKey] = "" });
        await GameHere.Run("wait マッチング中止", "tap 閉じる", "wait Button_ready");
        await host.BeginSearch();
        await GameHere.Run("wait 仲間をさがしています");
        host.Door.Cut();
        await GameHere.Run("wait マッチング中止", "tap 閉じる", "wait Button_solo");
    });

    /// <summary>Where the server does not answer, nothing stands beside the name, and the room goes on.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_room_shows_who_is_followed(bool isAnswerLost) => Play(async rooms =>
    {
        using var host = await Companion.Join(rooms);
        ScreenHere.Account(account => account.Diary.Followed.Add(host.Id));
        await host.Host("ROOMF");
        using var line = isAnswerLost ? new LostAnswers("/getOtherPlayer") : null;
        await GameHere.Run([.. EnterRoom("ROOMF"), "wait 準備をやめる", "sleep 1", $"shot artifacts/coop/mark_{!isAnswerLost}.png"]);
        Assert.Equal(isAnswerLost, !ScreenReader.Find("フォロー中").Any());
    });

    /// <summary>The group is found, and the host goes on the way from one room to the other.</summary>
    [Fact]
    public void Friends_who_know_where_to_go_need_no_host() => Play(static async rooms =>
    {
        using var host = await Companion.Join(rooms);
        await host.Host("ROOMC");
        await GameHere.Run(EnterRoom("ROOMC"));
        await host.BeginSearch();
        await Delay.Until(static () => CoopEntry.IsComplete(RoomNetwork.Client.LocalPlayer));
        host.Door.Cut();
        await BattleLoads();
        Assert.Equal([Human, Computer, Computer, Computer], Types);
    });

    /// <summary>The line is lost, or the same account has begun in another program, whose session is the only one now.</summary>
    [Theory]
    [InlineData(false, "ルームから退出します。")]
    [InlineData(true, "ログイン終了")]
    public void Who_gets_no_room_learns_why(bool isPlayedElsewhere, string words) => Play(async rooms =>
    {
        if (isPlayedElsewhere)
        {
            var session = ApiCrypto.SessionToken;
            await AccountService.EnterAsync();
            ApiCrypto.SessionToken = session;
        }
        rooms.Own.Cut();
        await GameHere.Run("tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", $"wait {words} 20", "sleep 1", $"shot artifacts/coop/no_room{(isPlayedElsewhere ? "_elsewhere" : "")}.png");
    });

    /// <summary>As after a sleep of the server's machine: nobody has been silent for an hour.</summary>
    [Fact]
    public void A_clock_that_is_set_ends_no_room() => Play(static async rooms =>
    {
        using var host = await Companion.Join(rooms);
        await host.Host("ROOMB");
        await GameHere.Run(EnterRoom("ROOMB"));
        Clock.Wall = new FrameWallClock(Clock.Wall.GetUtcNow() + TimeSpan.FromHours(1));
        await Delay.RealSeconds(2);
        Assert.True(host.Client.HasCompany);
    });

    /// <summary>After a battle: the player is asked again and again whether he wants to wait, and may leave.</summary>
    [Fact]
    public void Friends_wait_for_their_host_as_long_as_they_like() => Play(static async rooms =>
    {
        using var host = await Companion.Join(rooms);
        Return("ROOMD", host.Id);
        await GameHere.Run("wait 退出する", "key Back", "wait はい", "sleep 1", "key Back", "tap 退出する", "tap はい", "wait ルームから退出しました。", "tap 閉じる", "wait Button_solo");

        Return("ROOME", host.Id);
        await GameHere.Run(
            "wait 退出する", "sleep 1", "shot artifacts/coop/waiting.png", "wait はい 40", "sleep 1", "shot artifacts/coop/late.png", "tap いいえ", "wait 退出する");
        Assert.True(FadeManager.Instance.IsDisplay_Loading); // there is no room yet that he could see
        await host.Host("ROOME");
        await GameHere.Run("wait member2", "tap Button_ready");
        await Delay.Until(() => host.Room.Players.All(static x => x.IsReady()));
    });

    /// <summary>He comes to the battle as who he is, and when he leaves it, he takes nothing from the player.</summary>
    [Fact]
    public void Nobody_gets_far_under_the_players_id() => Play(static async rooms =>
    {
        using var liar = await Companion.Join(rooms);
        await GameHere.Run(SearchAlone);
        await liar.BeginSearch();
        var session = await liar.Find();
        await Delay.Until(static () => RoomNetwork.Client.InRoom);
        await liar.Enter(session, CoopEntry.Options);
        liar.Introduce();
        Lie();
        await BattleLoads();
        Lie();
        await Begin(liar);
        liar.Door.Cut();
        await Delay.Until(static () => Types.Contains(Left));
        Assert.Equal(Human, Battle.MyPlayerData.multiPlayPlayer.player_type);

        void Lie()
        {
            liar.Client.LocalPlayer.SetPlayerId(PlayerDataStore.DataStore.Player.id);
            liar.Client.LocalPlayer.SetDataApply();
        }
    });

    /// <summary>The server has prepared the battle already, or not.</summary>
    [Theory]
    [InlineData(false, new[] { Human, Computer, Computer, Computer })]
    [InlineData(true, new[] { Human, Left, Computer, Computer })]
    public void Who_is_left_in_the_gathering_prepares_the_battle(bool isPrepared, int[] expected) => Play(async rooms =>
    {
        using var master = await Companion.Join(rooms);
        await GameHere.Run(SearchAlone);
        await master.BeginSearch();
        await master.Lead(await master.Find());
        master.Introduce();
        if (isPrepared)
            await master.Prepare();
        master.Door.Cut();
        await BattleLoads();
        Assert.Equal(expected.Order(), Types.Order());
    });

    /// <summary>The server prepares the battle, or the companions are being shown.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_loses_the_room_before_the_battle_opens_returns_to_the_quests(bool isPrepared) => Play(async rooms =>
    {
        using var line = new LostAnswers("/prepareCoopBattle");
        await GameHere.Run(SearchAlone);
        await Delay.Until(static () => RoomNetwork.Client.CurrentRoom is { IsOpen: false });
        await Delay.RealSeconds(0.5); // the first answer is lost, and the next try near
        line.Mend();
        if (isPrepared)
            await GameHere.Run("wait 仲間が、そろいました！");
        rooms.Own.Cut();
        await GameHere.Run("wait 共闘トップに戻ります。", "sleep 1", $"shot artifacts/coop/no_battle_{isPrepared}.png", "tap 閉じる", "wait くもの上のモクモクジラ");
    });

    /// <summary>Four players. One master client after the other goes: while the battle loads, after he has called for the fever, and when it should begin.</summary>
    [Fact]
    public void A_battle_goes_on_whoever_leaves_it() => Fight(3, static async (_, others) =>
    {
        var (first, second, third) = (others[0], others[1], others[2]);
        first.Door.Cut();
        await Begin(second, third);
        await second.Lead();
        await CallForFever(second);
        second.IsFrozen = true;
        await Delay.Until(static () => !Battle.FeverConditionManager.IsFeverRequested);
        Assert.Equal(0, Battle.FeverConditionManager.FeverCount);
        await Delay.Until(() => !third.Room.Players.Contains(second.Client.LocalPlayer));
        await third.Lead();
        await CallForFever(third);
        Battle.FeverConditionManager.Call();
        await Delay.Until(() => third.Room.CustomProperties.Get<int>("KEY_FEVER_CALL") == Battle.MyPlayerNumber);
        third.Door.Cut();
        await Delay.Until(static () => Battle.FeverConditionManager.FeverCount == 1);
        await Delay.Until(static () => Battle.PlayerDataList.TrueForAll(static x => x == Battle.MyPlayerData || x.heightMeter > 0));
        Assert.Equal([Human, Left, Left, Left], Types.Order());
        Battle.CoopTargetEnemy.DamageHP(Battle.CoopTargetEnemy.GetMaxHP());
        await GameHere.Run("wait PrizeBoardView 60", "sleep 2", "shot artifacts/coop/alone.png");
        Assert.NotNull((await DefineNetwork.GetCoopBattleLogAsync(Battle.Settings.coopBattleLogID, null, ApiRequestHandling.ALL))!.coop_battle_reward);
        Assert.Null((await third.Log()).coop_battle_reward);
    });

    /// <summary>In passing: he can go on, his own skill is in nobody's way, and once the battle is won it no longer matters.</summary>
    [Fact]
    public void Who_stays_learns_who_has_left() => Fight(3, static async (_, others) =>
    {
        others[0].Door.Cut(); // while the battle loads
        await Begin(others[1..]);
        await Delay.Until(static () => Battle.CanUseSkillorSupport());
        await GameHere.Run("wait farewell/plate", "sleep 0.5");
        others[1].Door.Cut();
        await GameHere.Run("sleep 0.5", "shot artifacts/coop/farewell.png");
        Assert.Equal(2, ScreenReader.TextOf(ScreenReader.Find("farewell/plate").First()).Split(Hoarder.Name).Length - 1);
        Assert.True(Battle.CanUseSkillorSupport());
        Battle.PartyMembersManagerObj.partyCharas[0].ChargeSkill(10000);
        await GameHere.Run("sleep 0.5", "tap 96 1640");
        await Delay.Until(static () => Battle.playerActionController.isSkillPlaying);
        await GameHere.Run("gone farewell/plate 0.5", "wait farewell/plate", "gone farewell/plate 20");
        Battle.CoopTargetEnemy.DamageHP(Battle.CoopTargetEnemy.GetMaxHP());
        await Delay.Until(static () => Battle.IsWon);
        others[2].Door.Cut();
        await GameHere.Run("sleep 0.5");
        Assert.Empty(ScreenReader.Find("farewell/plate"));
    });

    /// <summary>The others play on, though he has led them. The last one ends the battle for all.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Who_leaves_for_the_title_has_given_up(bool isDown, bool isLast) => Fight(1, async (_, others) =>
    {
        await Begin(others);
        await Delay.Until(static () => Battle.CanUseSkillorSupport());
        if (isDown)
        {
            Battle.PartyMembersManagerObj.DamageHP(Battle.PartyMembersManagerObj.GetMaxHP(), PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE);
            await GameHere.Run("tap おうえんする", "sleep 1");
        }
        if (isLast)
            others[0].Door.Cut();
        else
            RoomNetwork.Client.SetMasterClient(RoomNetwork.Client.LocalPlayer);
        var log = Battle.Settings.coopBattleLogID;
        await GameHere.Run("tap Button_Menu", "sleep 1", "shot artifacts/coop/menu.png", "tap タイトルへ", "sleep 1", "shot artifacts/coop/leaving.png", "tap はい");
        await Delay.Until(static () => Scenes.Active == DefineScene.CONST_TITLE);
        Assert.False(RoomNetwork.Client.IsConnected);
        Assert.Equal(!isLast, others[0].Client.IsMasterClient);
        ScreenHere.Account(account => Assert.Equal(isLast, CoopPlay.Require(account, log).IsDecided));
    });

    /// <summary>Who is just being asked whether he wants to leave has not lost what he has earned.</summary>
    [Fact]
    public void Who_has_won_meanwhile_is_not_sent_to_the_title() => Fight(1, static async (_, others) =>
    {
        await Begin(others);
        await Delay.Until(static () => Battle.CanUseSkillorSupport());
        await GameHere.Run("tap Button_Menu", "tap タイトルへ", "wait はい");
        others[0].Tell(CoopPlayerData.KEY_TOTAL_DAMAGE, Battle.CoopTargetEnemy.GetMaxHP());
        await Delay.Until(static () => Battle.IsWon);
        Scenes.Find<InGameToTitleWindowManager>()!.OnButtonTitle();
        await GameHere.Run("wait PrizeBoardView 60");
    });

    /// <summary>Each condition fills the gauge once, whoever counts.</summary>
    [Fact]
    public void A_new_master_client_counts_on() => Fight(1, static async (_, others) =>
    {
        await Begin(others);
        others[0].MeetAllConditions(amount: 40);
        await Delay.Until(static () => Battle.FeverConditionManager.FeverAmount == 40);
        others[0].Door.Cut();
        await Delay.Until(static () => RoomNetwork.Client.IsMasterClient);
        Battle.Share(new() { [CoopPlayerData.KEY_ORVEL_HEIGHT_MATER] = 10000 });
        await Delay.Until(static () => Battle.MyPlayerData.heightMeter == 10000);
        Assert.Equal(40, Battle.FeverConditionManager.FeverAmount);
    });

    /// <summary>The boss falls by a skill that strikes nobody. The master client reports and is gone before he can say so, and the other lines break too.</summary>
    [Fact]
    public void Whoever_was_there_when_the_boss_fell_is_paid_once() => Fight(2, static async (rooms, others) =>
    {
        await Begin(others);
        others[0].Tell(CoopPlayerData.KEY_TOTAL_DAMAGE, Battle.CoopTargetEnemy.GetMaxHP() - 1);
        await Delay.Until(static () => Battle.CoopTargetEnemy.GetNowHP() == 1);
        Battle.OnActiveSkillDamageToEnemy(Battle.PartyMembersManagerObj.partyCharas[0], Battle.CoopTargetEnemy, 100);
        await Delay.Until(static () => Battle.IsWon);
        await others[0].Report();
        foreach (var door in (RoomsHere.Door[])[others[0].Door, others[1].Door, rooms.Own])
            door.Cut();
        await GameHere.Run("wait PrizeBoardView 60", "sleep 2", "shot artifacts/coop/paid.png");
        Assert.Equal([Human, Human, Human, Computer], Types);
        Assert.Equal(1, PlayerDataStore.DataStore.QuestAreaStatus[Area].received_daily_reward_count);
        foreach (var other in others)
        {
            Assert.NotNull((await other.Log()).coop_battle_reward);
            Assert.Equal(1, (await other.State()).quest_area_statuses!.Single(static x => x.quest_area_id == Area).received_daily_reward_count);
        }
    });

    /// <summary>Also who has gone meanwhile, but neither who left the battle nor the computer. Why it fails is told, and nothing else ends.</summary>
    [Fact]
    public void Who_was_there_to_the_end_can_be_followed() => Fight(3, static async (_, others) =>
    {
        ScreenHere.Account(static account => account.Diary.Followed.UnionWith(Enumerable.Range(1, Limits.Follows - 1).Select(x => account.Meet($"{x}").Id)));
        await Begin(others);
        others[1].Door.Cut();
        await Delay.Until(static () => Types.Contains(Left));
        others[0].Tell(CoopPlayerData.KEY_TOTAL_DAMAGE, Battle.CoopTargetEnemy.GetMaxHP());
        await Delay.Until(static () => Battle.IsWon);
        others[0].Door.Cut();
        await GameHere.Run("wait PrizeBoardView/Button_follow 60", "tap PrizeBoardView/Button_follow", "wait フォロー数：49/50", "sleep 1");
        Assert.Equal(2, Scenes.FindAll<FollowRow>().Count);
        using (new LostAnswers("/addFollow"))
            await GameHere.Run("tap player1", "wait 通信できませんでした 20");
        await GameHere.Run(
            "tap player1", "wait フォロー数：50/50", "sleep 1", "shot artifacts/coop/follow_full.png", "tap player2", "wait フォローできるのは、50人までです。", "tap OK",
            "tap player1", "wait フォロー数：49/50", "sleep 1");
        others[2].Arrange(static account => account.Transaction.Accounts.Delete(account.Id));
        await GameHere.Run("tap player2", "wait この人は、もう いないようです。", "tap OK", "sleep 1", "shot artifacts/coop/follow_gone.png", "tap とじる", "gone FollowRow", "tap つぎへ");
    });

    /// <summary>It is met after the player's last block, and somebody else fells the boss. The result promises what is paid.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_mission_counts_until_the_boss_falls(bool isMetBefore) => Fight(1, async (_, others) =>
    {
        const int TrickPoints = 1;
        await Begin(others);
        var needed = Battle.modelData.GetQuestMission(TrickPoints)!.quest_mission_target_value;
        await Delay.Until(static () => Battle.CanUseSkillorSupport());
        if (isMetBefore)
            MeetMission();
        others[0].Tell(CoopPlayerData.KEY_TOTAL_DAMAGE, Battle.CoopTargetEnemy.GetMaxHP());
        await Delay.Until(static () => Battle.IsWon);
        MeetMission();
        others[0].Door.Cut();
        await GameHere.Run("wait PrizeBoardView 60", "tap つぎへ", "tap うけとる", "sleep 1", "tap うけとる", "sleep 5", $"shot artifacts/coop/mission_{isMetBefore}.png");
        Assert.Equal(isMetBefore, PlayerDataStore.DataStore.QuestMissionStatues[Companion.Quest].status[TrickPoints]);
        Assert.Equal(isMetBefore, Battle.HasMetMission(TrickPoints));
        Assert.Equal(isMetBefore ? needed : 0, Battle.uimanager.Deeds.max_trick);

        void MeetMission()
        {
            Battle.trickPlayControllerObj.AddTrickPlayTotalPointForInner(OrvelBattleMain.TURNACTORNUM_SOLO, needed);
            Battle.trickPlayControllerObj.TrickPlayTotalPointUpdateByInner();
        }
    });

    /// <summary>The player watches while another one stands; with him all have lost.</summary>
    [Fact]
    public void Who_is_down_watches_until_all_are() => Fight(1, static async (_, others) =>
    {
        await Begin(others);
        await Delay.Until(static () => Battle.CanUseSkillorSupport());
        Battle.PartyMembersManagerObj.DamageHP(Battle.PartyMembersManagerObj.GetMaxHP(), PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE);
        await GameHere.Run("wait Dialog_CoopLoseDown 20", "sleep 1", "shot artifacts/coop/down.png", "tap おうえんする", "sleep 20", "shot artifacts/coop/watching.png");
        Assert.False(Battle.isSettled);
        Assert.True(Battle.OrvelBattleTouchManagerObj.menuOpenButton!.GetEnable()); // the way out
        foreach (var player in Battle.PlayerDataList)
            CoopOrvelBattleMain.Share(player.playerNumber, new() { [CoopPlayerData.KEY_CURRENT_HP] = 0 });
        await Delay.Until(static () => Battle.isSettled);
        await GameHere.Run("sleep 20", "shot artifacts/coop/lost.png");
        Assert.True(Battle.uimanager.isGameOverUIView);
        Assert.False(Battle.uimanager.CloseStamps()); // he has cheered to the end
    });

    /// <summary>Nobody is left whom he could watch.</summary>
    [Fact]
    public void Who_falls_just_before_the_last_is_told_only_of_the_defeat() => Fight(1, static async (_, others) =>
    {
        await Begin(others);
        await Delay.Until(static () => Battle.CanUseSkillorSupport());
        Battle.PartyMembersManagerObj.DamageHP(Battle.PartyMembersManagerObj.GetMaxHP(), PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE);
        await GameHere.Run("wait CoopBattleView/down 20");
        foreach (var player in Battle.PlayerDataList)
            CoopOrvelBattleMain.Share(player.playerNumber, new() { [CoopPlayerData.KEY_CURRENT_HP] = 0 });
        await GameHere.Run("sleep 20", "shot artifacts/coop/last.png");
        Assert.False(Battle.uiController.isDaialogOpen);
    });

    /// <summary>Before the battle is decided nobody can go on without the others, and nothing is paid.</summary>
    [Fact]
    public void Who_loses_the_line_in_a_battle_returns_to_the_title() => Fight(1, static async (rooms, others) =>
    {
        await Begin(others);
        rooms.Own.Cut();
        await GameHere.Run("wait 通信エラー", "sleep 1", "shot artifacts/coop/line.png");
        Assert.False(others[0].Client.HasCompany);
    });

    /// <summary>The battle stands behind a white curtain that only its beginning would take away.</summary>
    [Fact]
    public void Who_loses_the_line_while_a_battle_opens_sees_the_title() => Fight(1, static async (rooms, _) =>
    {
        await Delay.Until(static () => FadeManager.Instance.IsActive_WhiteFade);
        rooms.Own.Cut();
        await GameHere.Run("wait 通信エラー 90", "tap タイトルへ");
        await Delay.Until(static () => Scenes.Active == DefineScene.CONST_TITLE && !FadeManager.Instance.IsActive_Loading);
        Assert.False(FadeManager.Instance.IsActive_ManagedFadeManager);
        await GameHere.Run("sleep 2", "shot artifacts/coop/title.png");
    });

    private static string[] EnterRoom(string code) => ["wait Button_solo", "tap roomID", $"type {code}", "sleep 0.5", "tap Button_enter", "tap Button_ready"];

    private static void Return(string room, long host) => Manager_MenuAndDialog.Instance.CreateMenu<WaitingRoomMenuPresenter>(x => x.SetData(Companion.Quest, room, host));

    private static Task BattleLoads() => Delay.Until(static () => Scenes.Find<CoopOrvelBattleMain>() is { PlayerDataList.Count: > 0 });

    /// <summary>The battle has loaded for these too.</summary>
    private static Task Begin(params Companion[] others)
    {
        foreach (var other in others)
            other.Tell(CoopPlayerData.KEY_IS_READY, true);
        return Delay.Until(static () => Battle.IsCoopGameStarted);
    }

    /// <summary>The gauge is full, and somebody calls.</summary>
    private static async Task CallForFever(Companion caller)
    {
        caller.CallForFever();
        await Delay.Until(static () => Battle.FeverConditionManager.IsFeverRequested);
    }

    /// <summary>So many others find the game, and their battle begins to load; then the test takes over.</summary>
    private static void Fight(int count, Func<RoomsHere, Companion[], Task> steps) => Play(async rooms =>
    {
        var others = new List<Companion>();
        try
        {
            while (others.Count < count)
                others.Add(await Companion.Join(rooms));
            await GameHere.Run(SearchAlone);
            await Task.WhenAll(others.Select(static x => x.BeginSearch()));
            var sessions = await Task.WhenAll(others.Select(static x => x.Find()));
            await others[0].Lead(sessions[0]);
            foreach (var (other, session) in others.Zip(sessions).Skip(1))
                await other.Enter(session, CoopEntry.Options);
            others.ForEach(static x => x.Introduce());
            await Delay.Until(() => others[0].Room.Players.Count(static x => x.GetPlayerId() != 0) == count + 1);
            others[0].Publish(await others[0].Prepare());
            await BattleLoads();
            await steps(rooms, [.. others]);
        }
        finally { others.ForEach(static x => x.Dispose()); }
    });

    private static void Play(Func<RoomsHere, Task> steps) => ScreenHere.Play(static _ => { }, async _ =>
    {
        using var rooms = new RoomsHere();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(Area)!);
        await steps(rooms);
    });
}
