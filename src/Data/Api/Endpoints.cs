/*
 * Holds one static client for each server path, many of them with a follow-up to a success. The
 * follow-up is either a GetPlayerRequest whose flags pick the sections to fetch, or a function
 * that receives the answer and runs steps of its own. Those functions, at the end of the class,
 * send further calls through GetPresentApi and PlayerDataStore.SGetPlayerAsync, so one call can
 * set off several. Stock and Belongings are the shared bases of the section lists. Static fields
 * are initialised in the order of the text, so both must stay above the clients that use them.
 */
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// Every path of the game server: what it takes, what it answers, and which sections of the player's data
/// are fetched again after a success.
/// </summary>
public static class Endpoints
{
    /// <summary>
    /// The base for calls that touch the player's figures, items and missions. It is shared by many
    /// clients: widen it and each of them, and Belongings too, fetches more after a success.
    /// </summary>
    private static readonly GetPlayerRequest Stock = new(player: true, item: true, mission: true);
    /// <summary>
    /// Stock plus the character section, which PlayerData merges as characters and equipments
    /// together. The with expression copies Stock and leaves it unchanged; it needs Stock to be
    /// initialised already, since copying null would throw and make the whole class unusable.
    /// </summary>
    private static readonly GetPlayerRequest Belongings = Stock with { character = true };

    /// <summary>
    /// A client built from a path alone, like this one, names no sections and no function, so
    /// whoever needs fresher player data after such a call has to ask for it.
    /// </summary>
    public static readonly ApiClient<EntrypointRequest, EntrypointResult> EntrypointApi = new("/entrypoint");
    public static readonly ApiClient<CloseAppRequest, CloseAppResult> CloseAppApi = new("/closeApp");
    public static readonly ApiClient<ApiEmptyBody, MastersResult> MastersApi = new("/masters");
    public static readonly ApiClient<ApiEmptyBody, TimeResult> TimeApi = new("/time");
    /// <summary>
    /// Takes a function instead of fixed sections because the follow-up depends on the answer: only
    /// a home answer with invitation items leads to further calls.
    /// </summary>
    public static readonly ApiClient<ApiEmptyBody, HomeResult> HomeApi = new("/home", RefreshAfterInvitation);

    public static readonly ApiClient<RegisterAccountRequest, RegisterAccountResult> RegisterAccountApi = new("/registerAccount");
    public static readonly ApiClient<LoginBatchRequest, LoginBatchResult> LoginBatchApi = new("/loginBatch");
    public static readonly ApiClient<RestoreAccountPlayerDataRequest, RestoreAccountPlayerDataResponse> RestoreAccountPlayerDataApi = new("/restoreAccountPlayerData");
    public static readonly ApiClient<RestoreAccountRequest, RestoreResult> RestoreAccountApi = new("/restoreAccount");
    public static readonly ApiClient<ApiEmptyBody, ResetRestorePasswordResult> ResetRestorePasswordApi = new("/resetRestorePassword");
    public static readonly ApiClient<ResetAccountRequest, ApiEmptyResult> ResetAccountApi = new("/resetAccount");

    /// <summary>
    /// Names no sections because its own answer carries them: the flags of the request say which
    /// ones PlayerData then merges.
    /// </summary>
    public static readonly ApiClient<GetPlayerRequest, GetPlayerResult> GetPlayerApi = new("/getPlayer");
    public static readonly ApiClient<UpdatePlayerRequest, ApiEmptyResult> UpdatePlayerApi = new("/updatePlayer", Stock);
    /// <summary>
    /// The club travels in the player section, so this flag is enough for PlayerData to notice a
    /// changed club and replace the mission table.
    /// </summary>
    public static readonly ApiClient<UpdateClubRequest, ApiEmptyResult> UpdateClubApi = new("/updateClub", new GetPlayerRequest(player: true));
    public static readonly ApiClient<RecoverStaminaRequest, ApiEmptyResult> RecoverStaminaApi = new("/recoverStamina", Stock);
    /// <summary>
    /// Leaves out the items that Stock would bring and adds the formations, which PlayerData fills
    /// up with empty ones where numbers are missing.
    /// </summary>
    public static readonly ApiClient<SaveFormationRequest, ApiEmptyResult> SaveFormationApi = new("/saveFormation", new GetPlayerRequest(player: true, formation: true, mission: true));

    public static readonly ApiClient<PrepareQuestRequest, PrepareQuestResult> PrepareQuestApi = new("/prepareQuest", Stock with { events = true });
    public static readonly ApiClient<GetQuestLogRequest, GetQuestLogResult> GetQuestLogApi = new("/getQuestLog", Stock);
    /// <summary>
    /// The widest list here: player, items, missions, characters with equipments, quest states and
    /// events. The quest_status flag also covers areas, quest missions and the trial tables. Both a
    /// win and a defeat are reported through this path, so both refresh the same sections.
    /// </summary>
    public static readonly ApiClient<PostProcessQuestRequest, ApiEmptyResult> PostProcessQuestApi = new("/postProcessQuest", Belongings with { quest_status = true, events = true });
    public static readonly ApiClient<QuestContinueRequest, ApiEmptyResult> QuestContinueApi = new("/questContinue", Stock);
    public static readonly ApiClient<SkipQuestRequest, SkipQuestResult> SkipQuestApi = new("/skipQuest");
    public static readonly ApiClient<GetTrialWalkRewardRequest, GetTrialWalkRewardResult> GetTrialWalkRewardApi = new("/getTrialWalkReward");
    public static readonly ApiClient<ResetTrialRequest, ApiEmptyResult> ResetTrialApi = new("/resetTrial");

    public static readonly ApiClient<PowerUpCharacterRequest, ApiEmptyResult> PowerUpCharacterApi = new("/powerUpCharacter", Belongings);
    public static readonly ApiClient<OpenLimitLevelCharacterRequest, ApiEmptyResult> OpenLimitLevelCharacterApi = new("/openLimitLevelCharacter", Belongings);
    public static readonly ApiClient<OpenSkillBoardRequest, ApiEmptyResult> OpenSkillBoardApi = new("/openSkillBoard", Belongings);
    /// <summary>
    /// Builds on Stock, not Belongings: crystals have a section of their own, and characters and
    /// equipments are not fetched again.
    /// </summary>
    public static readonly ApiClient<PowerUpCrystalRequest, ApiEmptyResult> PowerUpCrystalApi = new("/powerUpCrystal", Stock with { crystal = true });
    /// <summary>
    /// There is no flag for equipments alone; they come with the character section, which is why
    /// Belongings is needed here and for selling.
    /// </summary>
    public static readonly ApiClient<PowerUpEquipmentRequest, ApiEmptyResult> PowerUpEquipmentApi = new("/powerUpEquipment", Belongings);
    public static readonly ApiClient<SellEquipmentRequest, ApiEmptyResult> SellEquipmentApi = new("/sellEquipment", Belongings);

    /// <summary>
    /// A function is needed because a roll refreshes the present box as well, which no section of
    /// GetPlayerRequest covers in this class.
    /// </summary>
    public static readonly ApiClient<RollGachaRequest, RollGachaResult> RollGachaApi = new("/rollGacha", RefreshAfterGacha);
    public static readonly ApiClient<FixTutorialGachaRequest, AcceptPresentResult> FixTutorialGachaApi = new("/fixTutorialGacha");
    /// <summary>
    /// The events flag brings the states of the box gachas along with the cumulative event rewards,
    /// so rolling and resetting a box both ask for it.
    /// </summary>
    public static readonly ApiClient<RollEventBoxGachaRequest, RollEventBoxGachaResult> RollEventBoxGachaApi = new("/rollEventBoxGacha", Belongings with { events = true });
    public static readonly ApiClient<ResetEventBoxGachaRequest, ResetEventBoxGachaResult> ResetEventBoxGachaApi = new("/resetEventBoxGacha", Belongings with { events = true });
    /// <summary>
    /// The shop flag covers three tables at once: shop states, item exchanges and event exchanges.
    /// The event exchange below therefore uses the same list.
    /// </summary>
    public static readonly ApiClient<ExchangeItemsRequest, ExchangeItemsResult> ExchangeItemsApi = new("/exchangeItems", Belongings with { shop = true });
    public static readonly ApiClient<ExchangeEventItemsRequest, ExchangeEventItemsResult> ExchangeEventItemsApi = new("/exchangeEventItems", Belongings with { shop = true });
    public static readonly ApiClient<ConvertLimitedItemRequest, ConvertLimitedItemResult> ConvertLimitedItemApi = new("/convertLimitedItem", new GetPlayerRequest(player: true, item: true));

    /// <summary>
    /// Each success passes its answer to CountPresents, so whoever fetches the presents, including
    /// the follow-ups below, also brings the present box count up to date.
    /// </summary>
    public static readonly ApiClient<GetPresentRequest, GetPresentResult> GetPresentApi = new("/getPresent", CountPresents);
    public static readonly ApiClient<AcceptPresentRequest, AcceptPresentResult> AcceptPresentApi = new("/acceptPresent", Belongings);
    public static readonly ApiClient<GetMissionRewardRequest, GetMissionRewardResult> GetMissionRewardApi = new("/getMissionReward", Belongings);
    public static readonly ApiClient<GetEventRewardRequest, GetEventRewardResult> GetEventRewardApi = new("/getEventReward", Belongings with { shop = true, events = true });
    /// <summary>
    /// The lambda drops the answer, since the follow-up needs only the sections. It goes through
    /// RefreshWithSummary because a plain section list would not update the summary on the screen.
    /// </summary>
    public static readonly ApiClient<SecretWordRequest, SecretWordResult> SecretWordApi = new("/secretWord", _ => RefreshWithSummary(new GetPlayerRequest(player: true, item: true)));
    public static readonly ApiClient<SearchInviteCodeRequest, SearchInviteCodeResult> SearchInviteCodeApi = new("/searchInviteCode");
    /// <summary>
    /// Like the secret word, but with the invite section too, so that PlayerData.Invite is replaced
    /// as well.
    /// </summary>
    public static readonly ApiClient<UseInviteCodeRequest, UseInviteCodeResult> UseInviteCodeApi = new("/useInviteCode", _ => RefreshWithSummary(new GetPlayerRequest(player: true, item: true, invite: true)));

    public static readonly ApiClient<RequestCoopBattleMatchingRequest, RequestCoopBattleMatchingResult> RequestCoopBattleMatchingApi = new("/requestCoopBattleMatching");
    public static readonly ApiClient<CheckCoopBattleMatchingStatusRequest, CheckCoopBattleMatchingStatusResult> CheckCoopBattleMatchingStatusApi = new("/checkCoopBattleMatchingStatus");
    public static readonly ApiClient<PrepareCoopBattleRequest, PrepareCoopBattleResult> PrepareCoopBattleApi = new("/prepareCoopBattle");
    public static readonly ApiClient<GetCoopBattleLogRequest, GetCoopBattleLogResult> GetCoopBattleLogApi = new("/getCoopBattleLog");
    public static readonly ApiClient<PostProcessCoopBattleRequest, ApiEmptyResult> PostProcessCoopBattleApi = new("/postProcessCoopBattle");

    public static readonly ApiClient<ApiEmptyBody, RequestRankMatchResult> RequestRankMatchApi = new("/requestRankMatch");
    public static readonly ApiClient<CheckRankMatchStatusRequest, CheckRankMatchStatusResult> CheckRankMatchStatusApi = new("/checkRankMatchStatus");
    public static readonly ApiClient<PrepareRankMatchRequest, PrepareRankMatchResult> PrepareRankMatchApi = new("/prepareRankMatch", Stock with { events = true });
    public static readonly ApiClient<GetRankMatchLogRequest, GetRankMatchLogResult> GetRankMatchLogApi = new("/getRankMatchLog", Stock with { events = true });
    /// <summary>
    /// Only the end of a rank match asks for the matches section, which replaces
    /// PlayerData.RankMatch; preparing a match and reading its log leave that record as it is.
    /// </summary>
    public static readonly ApiClient<PostProcessRankMatchRequest, ApiEmptyResult> PostProcessRankMatchApi = new("/postProcessRankMatch", Stock with { events = true, matches = true });
    public static readonly ApiClient<PostRankMatchGameLogRequest, ApiEmptyResult> PostRankMatchGameLogApi = new("/postRankMatchGameLog");
    public static readonly ApiClient<ReportRankMatchRequest, ApiEmptyResult> ReportRankMatchApi = new("/reportRankMatch");
    /// <summary>
    /// Asks for missions alone: neither the player's figures nor the items are fetched after a
    /// friend match.
    /// </summary>
    public static readonly ApiClient<PostProcessFriendMatchRequest, ApiEmptyResult> PostProcessFriendMatchApi = new("/postProcessFriendMatch", new GetPlayerRequest(mission: true));

    public static readonly ApiClient<GetOtherPlayerRequest, GetOtherPlayerResult> GetOtherPlayerApi = new("/getOtherPlayer");
    public static readonly ApiClient<GetOtherPlayerCharacterRequest, GetOtherPlayerCharacterResult> GetOtherPlayerCharacterApi = new("/getOtherPlayerCharacter");
    public static readonly ApiClient<SearchPlayerRequest, SearchPlayerResult> SearchPlayerApi = new("/searchPlayer");
    public static readonly ApiClient<ApiEmptyBody, GetRecommendPlayersResult> GetRecommendPlayersApi = new("/getRecommendPlayers");
    public static readonly ApiClient<AddFollowRequest, ApiEmptyResult> AddFollowApi = new("/addFollow");
    public static readonly ApiClient<RemoveFollowRequest, ApiEmptyResult> RemoveFollowApi = new("/removeFollow");
    public static readonly ApiClient<GetFollowRequest, GetFollowResult> GetFollowApi = new("/getFollow");
    public static readonly ApiClient<GetFollowerRequest, GetFollowerResult> GetFollowerApi = new("/getFollower");
    public static readonly ApiClient<KickFollowerRequest, ApiEmptyResult> KickFollowerApi = new("/kickFollower");

    /// <summary>
    /// Runs two calls one after the other: the present list, whose own follow-up sets the count,
    /// then player, items, missions, characters and gacha states. The roll's answer itself is not
    /// used.
    /// </summary>
    private static async Task RefreshAfterGacha(RollGachaResult result)
    {
        await GetPresentApi.SendAsync(new GetPresentRequest(), null, ApiRequestHandling.ALL);
        await PlayerDataStore.SGetPlayerAsync(Belongings with { gacha = true });
    }

    /// <summary>The rewards of an inviter lie in the present box.</summary>
    private static async Task RefreshAfterInvitation(HomeResult result)
    {
        // Stops when the invitation, its items or any entry among them is missing, so an ordinary
        // visit to the home screen costs no further calls.
        if (result.invite?.items is not { Count: > 0 })
            return;
        var refreshed = await PlayerDataStore.SGetPlayerAsync(Belongings with { invite = true });
        // Presents are fetched only if the refresh succeeded and a session token is still there;
        // after an error or with an empty token the follow-up ends here.
        if (!refreshed.IsError && ApiCrypto.SessionToken.Length > 0)
            await GetPresentApi.SendAsync(new GetPresentRequest(), null, ApiRequestHandling.ALL);
    }

    /// <summary>
    /// Serves the calls whose result shows in the player summary. Each caller passes its own
    /// sections, for example player and item after a secret word.
    /// </summary>
    private static async Task RefreshWithSummary(GetPlayerRequest sections)
    {
        // Awaited first, so that the summary is not updated while the fetch is still running.
        await PlayerDataStore.SGetPlayerAsync(sections);
        DefineNetwork.Screens.UpdatePlayerSummary();
    }

    /// <summary>
    /// Has nothing to wait for, but returns a finished task because a follow-up function has to
    /// return one.
    /// </summary>
    private static Task CountPresents(GetPresentResult result)
    {
        PlayerUtilities.UpdatePresentBoxCount(result);
        return Task.CompletedTask;
    }
}
