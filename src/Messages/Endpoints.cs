/*
 * Ties a path to its request and result types at compile time; nothing is sent from here. An entry
 * is an Endpoint without setters, built once when the class is initialised. Its optional second
 * argument becomes Changes, a GetPlayerRequest whose true flags name the sections to fetch again;
 * where it is left out, Changes is null. Sets that recur start from the two private fields at the
 * top and are widened by "with", which copies the record and leaves the shared one as it was.
 */
namespace Orvel.Messages;

/// <summary>
/// Every call of the game's server, declared once for both sides: its path, what it takes, what it answers, and which sections
/// of the player's data a success changes. The game never makes those for which the server's <c>Paths</c> have no rule, such as searching for others.
/// </summary>
public static class Endpoints
{
    /// <summary>
    /// Must stay above its users, since static fields are initialised in textual order. Below them
    /// it would still be null: an entry that passes it as it stands would get null Changes without
    /// any error, and a "with" on it would throw while the class initialises.
    /// </summary>
    private static readonly GetPlayerRequest Stock = new(player: true, item: true, mission: true);
    /// <summary>
    /// Comes to player, item, mission and character. It has to follow Stock, which it copies, and
    /// precede the entries built on it. A flag added to Stock spreads to this set and to the
    /// entries of both.
    /// </summary>
    private static readonly GetPlayerRequest Belongings = Stock with { character = true };

    public static readonly Endpoint<EntrypointRequest, EntrypointResult> EntrypointApi = new("/entrypoint");
    public static readonly Endpoint<CloseAppRequest, CloseAppResult> CloseAppApi = new("/closeApp");
    public static readonly Endpoint<ApiEmptyBody, MastersResult> MastersApi = new("/masters");
    public static readonly Endpoint<ApiEmptyBody, TimeResult> TimeApi = new("/time");
    /// <summary>
    /// Endpoint accepts only Message types, so even a call without input of its own names a request
    /// type, here ApiEmptyBody. A success still marks five sections: the four of Belongings and
    /// invite.
    /// </summary>
    public static readonly Endpoint<ApiEmptyBody, HomeResult> HomeApi = new("/home", Belongings with { invite = true });

    public static readonly Endpoint<RegisterAccountRequest, RegisterAccountResult> RegisterAccountApi = new("/registerAccount");
    public static readonly Endpoint<LoginBatchRequest, LoginBatchResult> LoginBatchApi = new("/loginBatch");
    public static readonly Endpoint<RestoreAccountPlayerDataRequest, RestoreAccountPlayerDataResponse> RestoreAccountPlayerDataApi = new("/restoreAccountPlayerData");
    public static readonly Endpoint<RestoreAccountRequest, RestoreResult> RestoreAccountApi = new("/restoreAccount");
    public static readonly Endpoint<ApiEmptyBody, ResetRestorePasswordResult> ResetRestorePasswordApi = new("/resetRestorePassword");
    public static readonly Endpoint<ResetAccountRequest, ApiEmptyResult> ResetAccountApi = new("/resetAccount");

    /// <summary>
    /// Takes the same type that Changes holds, so the set of another entry can serve as the request
    /// here unaltered. It has no Changes itself, so one fetch does not call for another.
    /// </summary>
    public static readonly Endpoint<GetPlayerRequest, GetPlayerResult> GetPlayerApi = new("/getPlayer");
    public static readonly Endpoint<UpdatePlayerRequest, ApiEmptyResult> UpdatePlayerApi = new("/updatePlayer", Stock);
    /// <summary>
    /// Built with "new" instead of Stock because flags left out are false: only player is marked,
    /// not item or mission.
    /// </summary>
    public static readonly Endpoint<UpdateClubRequest, ApiEmptyResult> UpdateClubApi = new("/updateClub", new(player: true));
    public static readonly Endpoint<RecoverStaminaRequest, ApiEmptyResult> RecoverStaminaApi = new("/recoverStamina", Stock);
    /// <summary>
    /// Leaves out item, which a set derived from Stock would bring along.
    /// </summary>
    public static readonly Endpoint<SaveFormationRequest, ApiEmptyResult> SaveFormationApi = new("/saveFormation", new(player: true, formation: true, mission: true));

    public static readonly Endpoint<PrepareQuestRequest, PrepareQuestResult> PrepareQuestApi = new("/prepareQuest", Stock with { events = true });
    public static readonly Endpoint<GetQuestLogRequest, GetQuestLogResult> GetQuestLogApi = new("/getQuestLog", Stock);
    /// <summary>
    /// Marks six sections: player, item, mission and character from Belongings, then quest_status
    /// and events. Preparing the quest marks only four, without character and quest_status.
    /// </summary>
    public static readonly Endpoint<PostProcessQuestRequest, ApiEmptyResult> PostProcessQuestApi = new("/postProcessQuest", Belongings with { quest_status = true, events = true });
    public static readonly Endpoint<QuestContinueRequest, ApiEmptyResult> QuestContinueApi = new("/questContinue", Stock);
    public static readonly Endpoint<SkipQuestRequest, SkipQuestResult> SkipQuestApi = new("/skipQuest");
    public static readonly Endpoint<GetTrialWalkRewardRequest, GetTrialWalkRewardResult> GetTrialWalkRewardApi = new("/getTrialWalkReward", Belongings with { quest_status = true });
    public static readonly Endpoint<ResetTrialRequest, ApiEmptyResult> ResetTrialApi = new("/resetTrial", new(quest_status: true));

    public static readonly Endpoint<PowerUpCharacterRequest, ApiEmptyResult> PowerUpCharacterApi = new("/powerUpCharacter", Belongings);
    public static readonly Endpoint<OpenLimitLevelCharacterRequest, ApiEmptyResult> OpenLimitLevelCharacterApi = new("/openLimitLevelCharacter", Belongings);
    public static readonly Endpoint<OpenSkillBoardRequest, ApiEmptyResult> OpenSkillBoardApi = new("/openSkillBoard", Belongings);
    /// <summary>
    /// Starts from Stock, not Belongings, so crystal is fetched again but character is not.
    /// </summary>
    public static readonly Endpoint<PowerUpCrystalRequest, ApiEmptyResult> PowerUpCrystalApi = new("/powerUpCrystal", Stock with { crystal = true });
    public static readonly Endpoint<PowerUpEquipmentRequest, ApiEmptyResult> PowerUpEquipmentApi = new("/powerUpEquipment", Belongings);
    public static readonly Endpoint<SellEquipmentRequest, ApiEmptyResult> SellEquipmentApi = new("/sellEquipment", Belongings);

    public static readonly Endpoint<RollGachaRequest, RollGachaResult> RollGachaApi = new("/rollGacha", Belongings with { gacha = true });
    /// <summary>
    /// Answers with the same record as acceptPresent, so a change to AcceptPresentResult reaches
    /// both calls.
    /// </summary>
    public static readonly Endpoint<FixTutorialGachaRequest, AcceptPresentResult> FixTutorialGachaApi = new("/fixTutorialGacha");
    /// <summary>
    /// Marks events where rollGacha marks gacha; the reset below uses the same five sections as
    /// this draw.
    /// </summary>
    public static readonly Endpoint<RollEventBoxGachaRequest, RollEventBoxGachaResult> RollEventBoxGachaApi = new("/rollEventBoxGacha", Belongings with { events = true });
    public static readonly Endpoint<ResetEventBoxGachaRequest, ResetEventBoxGachaResult> ResetEventBoxGachaApi = new("/resetEventBoxGacha", Belongings with { events = true });
    public static readonly Endpoint<ExchangeItemsRequest, ExchangeItemsResult> ExchangeItemsApi = new("/exchangeItems", Belongings with { shop = true });
    public static readonly Endpoint<ExchangeEventItemsRequest, ExchangeEventItemsResult> ExchangeEventItemsApi = new("/exchangeEventItems", Belongings with { shop = true });
    /// <summary>
    /// Marks player and item but not mission, hence no Stock here.
    /// </summary>
    public static readonly Endpoint<ConvertLimitedItemRequest, ConvertLimitedItemResult> ConvertLimitedItemApi = new("/convertLimitedItem", new(player: true, item: true));

    public static readonly Endpoint<GetPresentRequest, GetPresentResult> GetPresentApi = new("/getPresent");
    public static readonly Endpoint<AcceptPresentRequest, AcceptPresentResult> AcceptPresentApi = new("/acceptPresent", Belongings);
    public static readonly Endpoint<GetMissionRewardRequest, GetMissionRewardResult> GetMissionRewardApi = new("/getMissionReward", Belongings);
    /// <summary>
    /// Needs both shop and events on top of Belongings, which makes six sections; getMissionReward
    /// does with the four of Belongings.
    /// </summary>
    public static readonly Endpoint<GetEventRewardRequest, GetEventRewardResult> GetEventRewardApi = new("/getEventReward", Belongings with { shop = true, events = true });
    public static readonly Endpoint<SecretWordRequest, SecretWordResult> SecretWordApi = new("/secretWord", new(player: true, item: true));
    public static readonly Endpoint<SearchInviteCodeRequest, SearchInviteCodeResult> SearchInviteCodeApi = new("/searchInviteCode");
    public static readonly Endpoint<UseInviteCodeRequest, UseInviteCodeResult> UseInviteCodeApi = new("/useInviteCode", new(player: true, item: true, invite: true));

    /// <summary>
    /// The five co-op calls hang together by ids. This one yields a ticket_id, with which the
    /// status is asked until it is no longer "WAIT"; prepareCoopBattle takes the ticket_id too and
    /// answers with the coop_battle_log_id that the last two calls need. All five have null
    /// Changes.
    /// </summary>
    public static readonly Endpoint<RequestCoopBattleMatchingRequest, RequestCoopBattleMatchingResult> RequestCoopBattleMatchingApi = new("/requestCoopBattleMatching");
    public static readonly Endpoint<CheckCoopBattleMatchingStatusRequest, CheckCoopBattleMatchingStatusResult> CheckCoopBattleMatchingStatusApi = new("/checkCoopBattleMatchingStatus");
    public static readonly Endpoint<PrepareCoopBattleRequest, PrepareCoopBattleResult> PrepareCoopBattleApi = new("/prepareCoopBattle");
    public static readonly Endpoint<GetCoopBattleLogRequest, GetCoopBattleLogResult> GetCoopBattleLogApi = new("/getCoopBattleLog");
    public static readonly Endpoint<PostProcessCoopBattleRequest, ApiEmptyResult> PostProcessCoopBattleApi = new("/postProcessCoopBattle");

    public static readonly Endpoint<ApiEmptyBody, RequestRankMatchResult> RequestRankMatchApi = new("/requestRankMatch");
    public static readonly Endpoint<CheckRankMatchStatusRequest, CheckRankMatchStatusResult> CheckRankMatchStatusApi = new("/checkRankMatchStatus");
    public static readonly Endpoint<PrepareRankMatchRequest, PrepareRankMatchResult> PrepareRankMatchApi = new("/prepareRankMatch", Stock with { events = true });
    public static readonly Endpoint<GetRankMatchLogRequest, GetRankMatchLogResult> GetRankMatchLogApi = new("/getRankMatchLog", Stock with { events = true });
    /// <summary>
    /// Adds matches to the sections that preparing the match and reading its log mark, five in all.
    /// </summary>
    public static readonly Endpoint<PostProcessRankMatchRequest, ApiEmptyResult> PostProcessRankMatchApi = new("/postProcessRankMatch", Stock with { events = true, matches = true });
    public static readonly Endpoint<PostRankMatchGameLogRequest, ApiEmptyResult> PostRankMatchGameLogApi = new("/postRankMatchGameLog");
    public static readonly Endpoint<ReportRankMatchRequest, ApiEmptyResult> ReportRankMatchApi = new("/reportRankMatch");
    /// <summary>
    /// Marks mission alone, so neither player nor item is fetched again after a friend match.
    /// </summary>
    public static readonly Endpoint<PostProcessFriendMatchRequest, ApiEmptyResult> PostProcessFriendMatchApi = new("/postProcessFriendMatch", new(mission: true));

    public static readonly Endpoint<GetOtherPlayerRequest, GetOtherPlayerResult> GetOtherPlayerApi = new("/getOtherPlayer");
    public static readonly Endpoint<GetOtherPlayerCharacterRequest, GetOtherPlayerCharacterResult> GetOtherPlayerCharacterApi = new("/getOtherPlayerCharacter");
    public static readonly Endpoint<SearchPlayerRequest, SearchPlayerResult> SearchPlayerApi = new("/searchPlayer");
    public static readonly Endpoint<ApiEmptyBody, GetRecommendPlayersResult> GetRecommendPlayersApi = new("/getRecommendPlayers");
    /// <summary>
    /// GetPlayerRequest has no flag for follows, so the follow calls have null Changes; the lists
    /// are read through getFollow and getFollower.
    /// </summary>
    public static readonly Endpoint<AddFollowRequest, ApiEmptyResult> AddFollowApi = new("/addFollow");
    public static readonly Endpoint<RemoveFollowRequest, ApiEmptyResult> RemoveFollowApi = new("/removeFollow");
    public static readonly Endpoint<GetFollowRequest, GetFollowResult> GetFollowApi = new("/getFollow");
    public static readonly Endpoint<GetFollowerRequest, GetFollowerResult> GetFollowerApi = new("/getFollower");
    public static readonly Endpoint<KickFollowerRequest, ApiEmptyResult> KickFollowerApi = new("/kickFollower");
}
