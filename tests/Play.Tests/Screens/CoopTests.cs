/*
 * Plays quests for several players, from the list or a room through the search into the battle and
 * back. Each test makes its RoomsHere before it opens a screen, because that puts the test's own
 * door in the place of RoomNetwork.Server until it is disposed. The game is led by script steps,
 * while friends are Companion clients that the test moves directly. Both sides go on at their own
 * pace, so a test waits for a state before it takes the next step that depends on it. Battles are
 * cut short by calls into the battle itself.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public sealed class CoopTests
{
    /// <summary>From the list through the search into the battle, to the prizes and back.</summary>
    [Fact]
    public void Three_computer_players_help_whoever_finds_nobody() => ScreenHere.Play(Hoarder.TakeName, static async screens =>
    {
        using var rooms = new RoomsHere();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run(
            "wait Button_solo", "shot coop_list.png", "tap Button_mission", "wait とじる", "sleep 1", "shot coop_missions.png", "tap とじる", "tap Button_solo", "sleep 1",
            "shot coop_quests.png", "tap QuestRow/daily", "wait もらえる回数", "sleep 1", "shot coop_daily.png", "tap とじる", "tap くもの上のモクモクジラ", "tap Button_sortie",
            "wait 仲間が、そろいました！ 20", "sleep 0.5", "shot coop_matching.png", "wait Coop_MainScene 60");
        var battle = Scenes.Find<CoopOrvelBattleMain>()!;
        // The players are presented only for a moment, so the picture is timed from when the
        // presentation appears.
        await Delay.Until(static () => Scenes.Find<CoopPlayerCutInController>() != null);
        await GameHere.Run("sleep 0.8", "shot coop_players.png", "sleep 9", "drag 404 700 404 1000 0.1", "sleep 1", "shot coop_battle.png");
        // The player's own entry passes at once. Each of the others must have gained some height,
        // which shows that the helpers really play.
        await Delay.Until(() => battle.PlayerDataList.TrueForAll(x => x == battle.MyPlayerData || x.heightMeter > 0));
        Assert.True(battle.IsCoopGameStarted);
        // Fills the skill at once instead of playing until it is ready. The tap must still wait
        // until the battle allows skills.
        battle.PartyMembersManagerObj.partyCharas[0].ChargeSkill(10000);
        await Delay.Until(battle.CanUseSkillorSupport);
        await GameHere.Run("tap 976 1002", "tap 96 1640"); // a fever that is not ready is in nobody's way
        await Delay.Until(() => battle.playerActionController.isSkillPlaying);
        await GameHere.Run("sleep 20", "shot coop_helpers.png");
        // Far more than is needed, so that the battle is won in one blow.
        battle.CoopTargetEnemy.DamageHP(10000000);
        await GameHere.Run("wait PrizeBoardView 60", "sleep 2", "shot coop_prizes.png", "tap Button_stamp", "wait stampList", "sleep 0.5", "key Back", "gone stampList",
            "tap Button_stamp", "tap stampList/stamp1", "sleep 1.6", "shot coop_praise.png", "tap つぎへ", "sleep 5", "shot coop_result.png");
        battle.uimanager.LeaveBattle();
        await GameHere.Run("wait くもの上のモクモクジラ 30");
        // One victory has been rewarded today, and the game must know of it without a new login.
        Assert.Equal(1, PlayerDataStore.DataStore.QuestAreaStatus[501].received_daily_reward_count);
        await GameHere.Run("tap Button_home", "tap Button_quest", "wait くもの上の共闘");
    });

    /// <summary>A room of one's own: its code, the party, and the way out.</summary>
    [Fact]
    public void A_host_waits_in_a_room() => ScreenHere.Play(Hoarder.TakeName, static async screens =>
    {
        using var rooms = new RoomsHere();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run(
            "tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", "wait Button_ready", "sleep 1", "shot coop_room.png", "tap Button_stamp", "tap Button_stamp", "sleep 1", "shot coop_stamps.png",
            "tap stampList/stamp1", "sleep 1.6", "shot coop_greeting.png", "tap place1/weapon", "wait Dialog_CommonEquipmentDetail", "sleep 1", "shot coop_weapon.png", "tap とじる");
        // The stamina goes to zero while the player is already in the room, so the refusal comes
        // at Button_ready and not before. Closing the recovery leaves him in the room, from which
        // he then goes out in the usual way.
        ScreenHere.Account(static account => Stamina.Add(account, -Stamina.Held(account)));
        await GameHere.Run(
            "tap Button_ready", "wait Dialog_RecoveryStamina_Select", "sleep 1", "shot coop_tired.png", "key Back", "sleep 1", "tap Button_back", "tap 退出する", "tap 閉じる", "wait Button_solo");
    });

    /// <summary>While the parties still move, in the room and where they are changed.</summary>
    [Fact]
    public void The_party_chosen_last_goes_along() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run(
            "tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", "tap Button_formation", "wait この6人で行く", "sleep 1", "tap next", "tap この6人で行く", "wait Button_ready", "sleep 1");
        // The player begins with party 1, and one tap on next makes it 2. It was confirmed without
        // a pause, while the parties were still moving.
        Assert.Equal(2, RoomNetwork.Client.LocalPlayer.GetFormationNO());
        // From 2 the arrow in the room leads to 3, which the party screen has to take over and
        // confirm, and the second arrow leads to 4. No pause follows either arrow, so a choice
        // that counted only after the movement would be lost.
        await GameHere.Run("tap arrows/next", "tap Button_formation", "wait この6人で行く", "sleep 1", "tap この6人で行く", "wait Button_ready", "sleep 1", "tap arrows/next", "tap Button_ready");
        Assert.Equal(4, RoomNetwork.Client.LocalPlayer.GetFormationNO());
    });

    /// <summary>As after any other quest; then come the prizes.</summary>
    [Fact]
    public void A_quest_won_together_tells_its_story() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        var masters = MasterDataStore.Instance;
        var quest = masters.GetQuestData(Companion.Quest)!;
        // Lends this quest the opening story of another one, to be told after the victory. The
        // masters outlive the battle, so the finally block takes it away even when a step fails.
        quest.post_scenario_adv_id = masters.GetQuestData(11000010)!.pre_scenario_adv_id;
        try
        {
            QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
            await GameHere.Run("tap Button_solo", "sleep 1", "tap くもの上のモクモクジラ", "tap Button_sortie", "wait Coop_MainScene 60");
            var battle = Scenes.Find<CoopOrvelBattleMain>()!;
            await Delay.Until(battle.CanUseSkillorSupport);
            battle.CoopTargetEnemy.DamageHP(10000000);
            await GameHere.Run("wait スキップ 60", "sleep 1", "shot coop_story.png");
            Assert.Equal(quest.post_scenario_adv_id, (await UntoldVictories.Recall())!.UntoldStory); // if the game were closed now
            await GameHere.Run("tap スキップ", "tap とばす", "wait PrizeBoardView 30", "sleep 2", "shot coop_story_prizes.png", "tap つぎへ", "wait うけとる 30");
            // The victory is still remembered, but its story counts as told and would not come a
            // second time.
            Assert.Equal(0, (await UntoldVictories.Recall())!.UntoldStory);
        }
        finally { quest.post_scenario_adv_id = 0; }
    });

    /// <summary>
    /// Nobody comes into a room or a search again that is over, whatever lies between. The battle leads back to the room, so no hint promises
    /// another place.
    /// </summary>
    [Fact]
    public void Rooms_are_left_and_made_anew_before_and_after_a_battle() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        // Each of these begins in the list or in what the one before has opened: make and search
        // start from the list, leave and stop end there. That is why they can be strung together
        // below.
        string[] make = ["tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", "wait Button_ready"];
        string[] leave = ["tap Button_back", "tap 退出する", "tap 閉じる", "wait Button_solo"];
        string[] search = ["tap Button_solo", "sleep 1", "tap くもの上のモクモクジラ", "tap Button_sortie"];
        string[] stop = ["tap Button_stop", "tap 閉じる", "wait くもの上のモクモクジラ", "key Back", "wait Button_solo"];
        using var rooms = new RoomsHere();
        using var other = await Companion.Join(rooms); // with him on the server, a search takes its time
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        // The last room is not left but set off from, since the battle has to lead back to it.
        await GameHere.Run([.. make, .. leave, .. search, .. stop, .. make, "tap Button_ready", "wait Coop_MainScene 60"]);
        await Delay.Until(static () => Scenes.Find<CoopOrvelBattleMain>() is { } battle && battle.CanUseSkillorSupport());
        Scenes.Find<CoopOrvelBattleMain>()!.uiController.SetGameOver();
        await GameHere.Run("sleep 3", "tap 540 960", "wait 積み手のヒント", "sleep 1", "shot coop_hint.png");
        // The hint may be read and closed, but it must not offer a button that leads elsewhere.
        Assert.Null(ScreenReader.PlaceToTouch("いく"));
        await GameHere.Run("tap OK");
        // An impatient player keeps tapping while the room comes back. If one of these taps set
        // off, the steps below would not find the room waiting.
        await GameHere.TapOnAt(new(720, 130), seconds: 8); // there lies what sets off
        await GameHere.Run(["wait Button_ready", .. leave, .. make, .. leave, .. search, .. stop, .. search, "wait Coop_MainScene 60"]);
    });

    [Fact]
    public void Four_friends_go_at_once() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run("tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", "wait Button_ready");
        Companion[] friends = [await Companion.Join(rooms), await Companion.Join(rooms), await Companion.Join(rooms)];
        Array.Reverse(friends); // who comes later has the smaller id
        foreach (var friend in friends)
        {
            // Each friend is inside before the next one enters, so the order of the array is the
            // order of arrival.
            await friend.Enter(RoomNetwork.Client.CurrentRoom!.Name, CoopEntry.Options);
            friend.Introduce();
        }
        await GameHere.Run("wait 出発する！", "sleep 1", "shot coop_full.png", "tap Button_ready");
        await Delay.Until(static () => Scenes.Find<CoopOrvelBattleMain>() is { PlayerDataList.Count: 4 });
        // Places follow the arrival and not the id. If the friends had the ids 11, 12 and 13, they
        // would have entered as 13, 12, 11, and the battle has to list the player first and then
        // 13, 12, 11.
        Assert.Equal([PlayerDataStore.DataStore.Player.id, .. friends.Select(static x => x.Id)], Scenes.Find<CoopOrvelBattleMain>()!.PlayerDataList.Select(static x => x.multiPlayPlayer.player_id));
        Array.ForEach(friends, static x => x.Dispose());
    });

    /// <summary>The server would choose somebody for him, whom nobody has seen in the room.</summary>
    [Fact]
    public void Whoever_comes_without_a_party_is_not_ready() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run("tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", "wait Button_ready");
        using var friend = await Companion.Join(rooms);
        await friend.Enter(RoomNetwork.Client.CurrentRoom!.Name, CoopEntry.Options);
        friend.Introduce();
        // He is ready with a proper party first, so that what follows can only come from the empty
        // one.
        await GameHere.Run("wait 準備OK！", "wait 出発する！");
        // The copy differs from the saved party only in its six empty places, and the saved one
        // stays as it is.
        friend.Bring(FormationSet.GetLastSavedMyFormation_Coop() with { characters = [null, null, null, null, null, null] });
        await GameHere.Run("wait 準備中…");
        Assert.Null(ScreenReader.PlaceToTouch("Button_ready"));
    });

    /// <summary>The room stays whatever goes wrong as its host sets off: a friend leaves in the same moment, or the answer is lost.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_host_who_cannot_set_off_stays_with_whoever_is_left(int friends) => ScreenHere.Play(static _ => { }, async screens =>
    {
        using var rooms = new RoomsHere();
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run("tap Button_create", "sleep 1", "tap くもの上のモクモクジラ", "wait Button_ready");
        // Kept for the comparison at the end, which asks for the same room and not for a new one
        // of the same kind.
        var room = RoomNetwork.Client.CurrentRoom!;
        var companions = new List<Companion>();
        for (var i = 0; i < friends; i++)
        {
            companions.Add(await Companion.Join(rooms));
            await companions[i].Enter(room.Name, CoopEntry.Options);
            companions[i].Introduce();
        }
        await GameHere.Run("wait 出発する！", "sleep 1");
        companions[0].Client.Disconnect();
        // Called directly and in the same moment as the friend leaves. A tap through the script
        // would take frames, in which the game could notice that he has gone and no longer let the
        // host set off.
        Scenes.Find<WaitingRoomMenuPresenter>()!.OnReady();
        await GameHere.Run("wait だれかが", "sleep 1", $"shot coop_left{friends}.png", "tap 閉じる", "sleep 1");
        // Only this one attempt loses its answer. After the block the same button has to work
        // again.
        using (new LostAnswers("/requestCoopBattleMatching"))
            await GameHere.Run("tap Button_ready", "wait 通信できませんでした", "sleep 0.5", $"shot coop_lost{friends}.png");
        // The host and his friends without the one who left make as many players as there were
        // friends: 1 + 3 - 1 = 3, or the host alone with one friend. The room must also be open,
        // so that others can still come in.
        Assert.Equal((room, friends, true), (RoomNetwork.Client.CurrentRoom, room.PlayerCount, room.IsOpen));
        await GameHere.Run("tap Button_ready", "wait 仲間をさがしています");
        companions.ForEach(static x => x.Dispose());
    });

    /// <summary>In a minimised window the game stands still, and the server forgets a search that it hears nothing of.</summary>
    [Fact]
    public void Who_comes_back_to_a_search_that_was_forgotten_searches_on() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        using var other = await Companion.Join(rooms); // with him on the server, a search takes its time
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run("tap Button_solo", "sleep 1", "tap くもの上のモクモクジラ", "tap Button_sortie", "wait 仲間をさがしています", "sleep 1");
        // Forty seconds pass at one stroke, between two frames, so the game cannot ask about its
        // search in the meantime. The script then touches nothing more: the game has to find its
        // way into a battle by itself.
        Clock.Wall = new ClockAhead(Clock.Wall, TimeSpan.FromSeconds(40));
        await GameHere.Run("wait Coop_MainScene 60");
    });

    /// <summary>The host comes last into the room from which the battle begins.</summary>
    [Fact]
    public void Friends_keep_their_places_on_the_way_to_the_battle() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        using var host = await Companion.Join(rooms);
        // The companion makes the room under this code, and the game comes in as his guest with
        // the same code.
        await host.Host("PLACE");
        screens.CreateMenu<WaitingRoomMenuPresenter>(static x => x.SetData(0, "PLACE"));
        await GameHere.Run("wait Button_ready", "tap Button_ready");
        await host.BeginSearch();
        var session = await host.Find();
        // Written while both are still in the waiting room, so that the game can know the host's
        // place before it goes on.
        host.Client.LocalPlayer.SetCustomProperties(new() { ["pcm"] = true, ["CoopPlace"] = 0 });
        // The game must be in the room of the battle first. Only then does the host's late arrival
        // put him behind it in the order of entry.
        await Delay.Until(() => RoomNetwork.Client.CurrentRoom?.Name == session);
        host.Client.Disconnect();
        // The same client is used again, and it has to be fully disconnected before Enter connects
        // it anew.
        await Delay.Until(() => host.Client.State == ClientState.Disconnected);
        await host.Enter(session, CoopEntry.Options);
        await Delay.Until(static () => Scenes.Find<CoopOrvelBattleMain>() is { PlayerDataList.Count: 4 });
        // The host comes first although he entered last. The other two of the four places belong
        // to nobody from this test, so they are left out.
        Assert.Equal([host.Id, PlayerDataStore.DataStore.Player.id], Scenes.Find<CoopOrvelBattleMain>()!.PlayerDataList.Take(2).Select(static x => x.multiPlayPlayer.player_id));
    });

    /// <summary>Time has passed without frames.</summary>
    private sealed class ClockAhead(TimeProvider clock, TimeSpan ahead) : TimeProvider
    {
        /// <summary>
        /// Passed on unchanged, because the timestamps below are still counted in the units of the
        /// inner clock.
        /// </summary>
        public override long TimestampFrequency => clock.TimestampFrequency;

        public override DateTimeOffset GetUtcNow() => clock.GetUtcNow() + ahead;

        /// <summary>
        /// Timestamps move by the same span as the date, so both ways of measuring time agree. At
        /// 10,000,000 units a second, 40 seconds add 400,000,000.
        /// </summary>
        public override long GetTimestamp() => clock.GetTimestamp() + (long)(ahead.TotalSeconds * TimestampFrequency);
    }
}
