using Orvel.Messages;
using Orvel.Server.Content;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Server.Wire;

/// <summary>Every path of the API and the rule behind it.</summary>
static class Paths
{
    public static void AddTo(Api api, Accounts accounts, MasterFiles masters, PlayerStore players)
    {
        api.Welcome<EntrypointRequest, EntrypointResult>("/entrypoint", (request, _) => Addresses.Of(request.BaseAddress, masters.Version));
        api.Welcome<CloseAppRequest, CloseAppResult>("/closeApp", (_, _) => new CloseAppResult("", 0, 0));
        api.Open<ApiEmptyBody, MastersResult>("/masters", _ => masters.List());
        api.Open<ApiEmptyBody, TimeResult>("/time", _ => new TimeResult((int)players.Now.UnixSeconds, 0));

        api.Open<RegisterAccountRequest, RegisterAccountResult>("/registerAccount", accounts.Register);
        api.OpenOnce<LoginBatchRequest, LoginBatchResult>("/loginBatch", accounts.Login);
        api.Open<RestoreAccountPlayerDataRequest, RestoreAccountPlayerDataResponse>("/restoreAccountPlayerData", accounts.Preview);
        api.OpenOnce<RestoreAccountRequest, RestoreResult>("/restoreAccount", accounts.Restore);
        api.ChangeSecret("/resetRestorePassword", accounts.ResetRestorePassword);
        api.Open<ResetAccountRequest, ApiEmptyResult>("/resetAccount", accounts.Reset);

        api.Tell<GetPlayerRequest>("/getPlayer", PlayerAnswer.Write);
        api.Change<ApiEmptyBody, HomeResult>("/home", Invitations.TellHost);
        api.Change<UpdatePlayerRequest>("/updatePlayer", Profile.Update);
        api.Tell<GetOtherPlayerRequest, GetOtherPlayerResult>("/getOtherPlayer", Profile.Look);
        api.Change<RecoverStaminaRequest>("/recoverStamina", Stamina.Recover);
        api.Change<UpdateClubRequest>("/updateClub", Clubs.Join);
        api.Change<SaveFormationRequest>("/saveFormation", Formations.Save);

        api.Change<PrepareQuestRequest, PrepareQuestResult>("/prepareQuest", Quests.Prepare);
        api.Tell<GetQuestLogRequest, GetQuestLogResult>("/getQuestLog", Quests.GetLog);
        api.Change<PostProcessQuestRequest>("/postProcessQuest", Quests.Finish);
        api.Change<GetTrialWalkRewardRequest, GetTrialWalkRewardResult>("/getTrialWalkReward", Trial.GetReward);
        api.Change<ResetTrialRequest>("/resetTrial", Trial.Reset);

        api.Change<PowerUpCharacterRequest>("/powerUpCharacter", CharacterGrowth.PowerUp);
        api.Change<OpenLimitLevelCharacterRequest>("/openLimitLevelCharacter", CharacterGrowth.OpenLimit);
        api.Change<OpenSkillBoardRequest>("/openSkillBoard", SkillBoards.Open);
        api.Change<PowerUpCrystalRequest>("/powerUpCrystal", Crystals.PowerUp);
        api.Change<PowerUpEquipmentRequest>("/powerUpEquipment", EquipmentGrowth.PowerUp);
        api.Change<SellEquipmentRequest>("/sellEquipment", EquipmentGrowth.Sell);

        api.Change<RollGachaRequest, RollGachaResult>("/rollGacha", Gacha.Roll);
        api.Change<RollEventBoxGachaRequest, RollEventBoxGachaResult>("/rollEventBoxGacha", BoxGacha.Roll);
        api.Change<ResetEventBoxGachaRequest, ResetEventBoxGachaResult>("/resetEventBoxGacha", BoxGacha.Reset);
        api.Change<ExchangeItemsRequest, ExchangeItemsResult>("/exchangeItems", Exchange.Trade);
        api.Change<ExchangeEventItemsRequest, ExchangeEventItemsResult>("/exchangeEventItems", Exchange.Trade);
        api.Change<ConvertLimitedItemRequest, ConvertLimitedItemResult>("/convertLimitedItem", LimitedItems.Convert);

        api.Change<GetMissionRewardRequest, GetMissionRewardResult>("/getMissionReward", Missions.GetReward);
        api.Change<GetEventRewardRequest, GetEventRewardResult>("/getEventReward", EventRewards.Get);
        api.Tell<GetPresentRequest, GetPresentResult>("/getPresent", Presents.List);
        api.Change<AcceptPresentRequest, AcceptPresentResult>("/acceptPresent", Presents.Accept);
        api.Change<SecretWordRequest, SecretWordResult>("/secretWord", SecretWords.Try);
        api.Tell<SearchInviteCodeRequest, SearchInviteCodeResult>("/searchInviteCode", Invitations.Search);
        api.Change<UseInviteCodeRequest, UseInviteCodeResult>("/useInviteCode", Invitations.Use);
    }
}
