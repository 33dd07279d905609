/*
 * Sends the server's endpoints one request after another from the client's side and checks the
 * answers, or what merging them has changed in PlayerDataStore. Both tests run CallAll on an
 * account that MakeRich fills with items; the second also loses first answers and taps the retry
 * button until all is through. CallAll keeps a fixed order, since later groups build on earlier
 * ones: ChangeProfile sets the name that MoveAccount looks for, and MoveAccount ends by resetting
 * the account. Where a state is needed beforehand, ScreenHere.Account changes the account
 * directly.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests;

/// <summary>The game's own client calls every path of the server once; no answer may be an error, no merge may fail.</summary>
public sealed class CallTests
{
    private const int FirstQuest = 11000010;
    /// <summary>
    /// An id for the gacha request, not a number of draws; Spend expects ten characters from
    /// rolling it.
    /// </summary>
    private const int TenDraws = 102;
    private const int TrialArea = 800000000;

    /// <summary>
    /// Evaluated at each use, so an assertion behind a call sees the store as it is by then.
    /// </summary>
    private static PlayerData Player => PlayerDataStore.DataStore;

    private static MasterDataStore Masters => MasterDataStore.Instance;

    [Fact]
    public void Every_path_answers_the_game() => ScreenHere.Play(MakeRich, static _ => CallAll());

    /// <summary>What the player repeats is done once.</summary>
    [Fact]
    public void Every_path_answers_though_all_first_answers_are_lost() => ScreenHere.Play(MakeRich, static async _ =>
    {
        using var line = LostAnswers.ToAllFirstTries();
        // Not awaited yet: a call whose answer is lost waits for a tap on the retry button, and
        // only the loop below gives it.
        var calls = CallAll();
        while (!calls.IsCompleted)
        {
            if (ScreenReader.PlaceToTouch("もう一度") is { } place)
                await ScriptHand.Tap(place);
            // While no button is shown this is the loop's only await; without it the loop would
            // spin and never give way to the calls.
            await Delay.RealSeconds(0.1);
        }
        // IsCompleted is true for a failed task as well, so this await is what brings a failed
        // assertion out of CallAll.
        await calls;
    });

    private static async Task CallAll()
    {
        Assert.Equal(0, (await Call(Endpoints.CloseAppApi, new CloseAppRequest(""))).status_code);
        Assert.NotEmpty((await Call(Endpoints.MastersApi, new ApiEmptyBody())).list!);
        await DefineNetwork.RequestHomeAPI();
        await MeetOthers();
        await PlayQuest();
        await Grow();
        await Spend();
        await Receive();
        await ChangeProfile();
        await MoveAccount();
    }

    private static async Task MeetOthers()
    {
        // Filled inside the callback, since the key and the code of the new friend are known only
        // on the server's side and the requests below need both.
        var (key, inviteCode) = ("", "");
        ScreenHere.Account(account =>
        {
            var friend = account.Meet("なぎ");
            (key, inviteCode) = (friend.Player.player_key, friend.Invite.invite_code);
        });
        Assert.Equal(1, (await Call(Endpoints.SearchInviteCodeApi, new SearchInviteCodeRequest(inviteCode))).status);
        Assert.NotEmpty((await Call(Endpoints.UseInviteCodeApi, new UseInviteCodeRequest(inviteCode))).items!);
        Assert.NotNull((await DefineNetwork.GetOtherPlayerAsync(key)).player);
        await Call(Endpoints.AddFollowApi, new AddFollowRequest(key, 0));
        // Assert.Single wants this one follow and nothing else, so a step that follows somebody
        // earlier would break it.
        Assert.Equal("なぎ", Assert.Single((await Call(Endpoints.GetFollowApi, new GetFollowRequest(0, 50))).list!).name);
        await Call(Endpoints.RemoveFollowApi, new RemoveFollowRequest(key));
    }

    private static void MakeRich(Account account)
    {
        // A million of each item in the table, so that no later step fails for want of material or
        // currency.
        foreach (var item in account.Masters.Table<_SD_ItemMaster>().Rows)
            account.Store(item.ID, 1000000);
    }

    private static async Task PlayQuest()
    {
        // The log id ties the steps together: preparing yields it, clearing closes that same log,
        // and the second look at it must show a first clear.
        var log = (await DefineNetwork.PrepareQuestRequestForSolo(FirstQuest, 1))!.quest_log_id;
        await DefineNetwork.GetQuestLogRequest(log);
        await DefineNetwork.PostProcessQuestRequestForSoloClear(log, 123457, [], new InGameLog(total_damage: 500));
        Assert.True((await DefineNetwork.GetQuestLogRequest(log)).quest_log!.first_flg);
        Assert.True(Player.QuestStatus[FirstQuest].clear_flg);

        await DefineNetwork.RecoverStaminaRequest(new RecoverStaminaRequest("daily"));
        await Call(Endpoints.GetTrialWalkRewardApi, new GetTrialWalkRewardRequest(1));
        await Call(Endpoints.ResetTrialApi, new ResetTrialRequest(TrialArea));
    }

    private static async Task Grow()
    {
        // Kept as the state before growing. The comparison of exp below works only because merging
        // puts another object into the store; were this one changed in place, both sides would be
        // equal.
        var character = Player.Charas.Values.First();
        var material = Masters.GetItemDataByType(itemmaster_item_type_DEF.EXP)[0].ID;
        var levelUp = new PowerUpCharacterRequest("level-up", character.id, null, [new PowerUpCharacterItem(material, 1)]);
        await Call(Endpoints.PowerUpCharacterApi, levelUp);
        await Call(Endpoints.PowerUpCharacterApi, new PowerUpCharacterRequest("awaking", character.id));
        await Call(Endpoints.OpenLimitLevelCharacterApi, new OpenLimitLevelCharacterRequest(character.id));
        Assert.True(Player.Charas[character.id].exp > character.exp);

        var open = character.GetSkillBoardStatus();
        var board = Masters.GetSkillBoardPieces(Masters.GetCharaData(character.character_master_id)!.skill_board_id);
        // Takes a closed piece with at least one open premise: if 3 has the premises 1 and 2 and
        // only 2 is open, 3 will do. A premise missing from the status counts as closed, and a
        // piece without premises is never picked, as Any of nothing is false.
        var next = board.First(piece => !open[piece.piece_id] && piece.premise_piece_id.Any(premise => open.GetValueOrDefault(premise)));
        await Call(Endpoints.OpenSkillBoardApi, new OpenSkillBoardRequest(character.id, [next.piece_id]));
        Assert.True(Player.Charas[character.id].GetSkillBoardStatus()[next.piece_id]);

        await Call(Endpoints.PowerUpCrystalApi, new PowerUpCrystalRequest(Masters.GetAllCrystalMaster().First().ID, 1));
        // Also the state before: its rank plus one is what the store must show after the call.
        var weapon = Player.Equipments.Values.First();
        await Call(Endpoints.PowerUpEquipmentApi, new PowerUpEquipmentRequest(weapon.id));
        Assert.Equal(weapon.custom_rank + 1, Player.Equipments[weapon.id].custom_rank);
        // An empty list gets an answer from the path without giving up any equipment.
        await Call(Endpoints.SellEquipmentApi, new SellEquipmentRequest([]));
    }

    private static async Task Spend()
    {
        var draw = await Call(Endpoints.RollGachaApi, new RollGachaRequest(TenDraws, 1, false));
        Assert.Equal(10, draw.character_ids.Count);

        var box = Masters.Table<_SD_EventBoxGachaMaster>().Rows[0].ID;
        await Call(Endpoints.RollEventBoxGachaApi, new RollEventBoxGachaRequest(box, 1, 5));
        Assert.Equal(1, Player.PlayerEventBoxGachaStates[box].current_box_num);
        // The roll above has left the box at number 1; it moves on to 2 only once its special
        // prizes are gone.
        ScreenHere.Account(account => TakeOutSpecialPrizes(account, box));
        await Call(Endpoints.ResetEventBoxGachaApi, new ResetEventBoxGachaRequest(box, 1));
        Assert.Equal(2, Player.PlayerEventBoxGachaStates[box].current_box_num);

        // The exchange shop sells other kinds of things too; only a line that sells an item is
        // taken. Its count of 1 below presumes that nothing was exchanged on it before.
        var line = Masters.GetAllExchangeShopMaster().First(line => line.sale_item_type == RewardCategory.ITEM).ID;
        await Call(Endpoints.ExchangeItemsApi, new ExchangeItemsRequest([line], [1]));
        Assert.Equal(1, Player.ExchangeItemStatuses[line].count);
        var eventLine = Masters.GetAllEventShopMaster()[0].ID;
        await Call(Endpoints.ExchangeEventItemsApi, new ExchangeEventItemsRequest([eventLine], [1]));
        Assert.Equal(1, Player.EventExchangeStatuses[eventLine].count);
        await DefineNetwork.ConvertLimitedItemAsync(Masters.GetAllLimitedItem().Select(item => (long)item.item_master_id));
    }

    /// <summary>Before that, a box cannot be given up.</summary>
    private static void TakeOutSpecialPrizes(Account account, int box)
    {
        // The state is changed by copy: the box keeps its other prizes, and without Set the
        // shortened list would be lost.
        var state = account.Events.player_event_box_gacha_states.Find(box)!;
        account.Events.player_event_box_gacha_states.Set(state with
        {
            remain_items = [.. state.remain_items.Where(prize =>
                Masters.GetEventBoxGachaLottery(prize.box_gacha_lottery_id)!.prize_rarity != event_box_gacha_prize_rarity_DEF.SPECIAL)],
        });
    }

    private static async Task Receive()
    {
        // A lazy query: it is read once, when the request is built, and so names the missions as
        // they stood before their rewards came in.
        var cleared = Player.Missions.Values.Where(mission => mission.progress_state == (int)DefineEtc.MISSION_PROGRESS_STATE.NotReceivedReward);
        var rewards = await DefineNetwork.GetMissionRewardAsync(new GetMissionRewardRequest([.. cleared.Select(mission => (long)mission.mission_master_id)]));
        Assert.NotEmpty(rewards.items!);
        await DefineNetwork.GetEventRewardAsync(Player.EventCumulativeRewardStatus.Keys);
        Assert.DoesNotContain(false, Player.EventCumulativeRewardStatus.Values);

        var presents = (await Call(Endpoints.GetPresentApi, new GetPresentRequest())).present_list!;
        // The client's own counter must agree with the list the server sends, before accepting the
        // presents empties the box.
        Assert.Equal(presents.Count, PlayerUtilities.PresentBoxCount);
        await Call(Endpoints.AcceptPresentApi, new AcceptPresentRequest([.. presents.Select(present => present.id)]));
        Assert.Equal(1, (await Call(Endpoints.SecretWordApi, new SecretWordRequest("てっぺんまで"))).result);
    }

    private static async Task ChangeProfile()
    {
        // MoveAccount finds the account by uid and password and expects this very name, so the two
        // must change together.
        await Call(Endpoints.UpdatePlayerApi, new UpdatePlayerRequest(player_name: "なぎさ"));
        Assert.Equal("なぎさ", Player.Player.name);
        var club = Masters.GetCurrentTermClubs()[0].ID;
        await Call(Endpoints.UpdateClubApi, new UpdateClubRequest(club));
        Assert.Equal(club, Player.Club.club_master_id);
        // A changed copy: the store's formation keeps its old name until the answer is merged, so
        // the last assertion cannot pass on the local change alone.
        var party = Player.Formations.Values.First() with { party_name = "いちばん" };
        await Call(Endpoints.SaveFormationApi, new SaveFormationRequest([party]));
        Assert.Equal(party, Player.Formations[party.id]);
    }

    private static async Task MoveAccount()
    {
        var password = (await Call(Endpoints.ResetRestorePasswordApi, new ApiEmptyBody())).password;
        var found = await Call(Endpoints.RestoreAccountPlayerDataApi, new RestoreAccountPlayerDataRequest(AccountCredentials.Uid, password));
        Assert.Equal("なぎさ", found.name);
        // The restored account answers with a uuid, which has to be in the credentials before
        // LoginAsync, or the login would not test the restored one.
        AccountCredentials.Uuid = (await Call(Endpoints.RestoreAccountApi, new RestoreAccountRequest(AccountCredentials.Uid, password))).uuid;
        Assert.True(await AccountService.LoginAsync());
        // Comes last, since the steps before it need the account.
        await Call(Endpoints.ResetAccountApi, new ResetAccountRequest(AccountCredentials.Uuid));
    }

    /// <summary>
    /// The endpoint fixes the types of request and answer, so a wrong pair does not compile. Data
    /// is taken as present: an answer without it shows only where a caller reads from it.
    /// </summary>
    private static async Task<TResult> Call<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, TRequest request)
        where TRequest : Message
        where TResult : Message =>
        (await endpoint.SendAsync(request, null, ApiRequestHandling.ALL)).Data!;
}
