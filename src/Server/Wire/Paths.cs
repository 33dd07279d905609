/*
 * Fills the Api's table of paths, and so decides by the method called for each endpoint which
 * checks and guarantees surround its rule. Welcome checks form and hash, Open also the content
 * version, and ChangeSecret, Tell and Change the session as well. The Api keeps the rules in a
 * plain dictionary, so AddTo has to be done before requests are answered. The tickets and stores
 * passed in live on in the registered rules.
 */
using Orvel.Messages;
using Orvel.Server.Content;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Server.Wire;

/// <summary>Every path of the API and the rule behind it.</summary>
static class Paths
{
    public static void AddTo(Api api, Accounts accounts, MasterFiles masters, PlayerStore players, RankTickets rankTickets, CoopTickets coopTickets, Action<string> tell)
    {
        // The client learns the content version only from this answer, so it cannot be asked for
        // it here. Check throws for a program of another release before any address is given out.
        api.Welcome(Endpoints.EntrypointApi, (request, _) =>
        {
            Release.Check(request.AppVersion);
            return Addresses.Of(request.BaseAddress, masters.Version);
        });
        api.Welcome(Endpoints.CloseAppApi, (_, _) => new CloseAppResult("", 0, 0));
        api.Open(Endpoints.MastersApi, _ => masters.List());
        api.Open(Endpoints.TimeApi, _ => new TimeResult((int)players.Now.UnixSeconds, 0));

        api.Open(Endpoints.RegisterAccountApi, accounts.Register);
        // A login sent again with the same hash gets the remembered bytes, and the rule does not
        // run twice. They are held in memory for a day, so a restart forgets them.
        api.OpenOnce(Endpoints.LoginBatchApi, accounts.Login);
        api.Open(Endpoints.RestoreAccountPlayerDataApi, accounts.Preview);
        api.OpenOnce(Endpoints.RestoreAccountApi, accounts.Restore);
        api.ChangeSecret(Endpoints.ResetRestorePasswordApi, accounts.ResetRestorePassword);
        // The first argument is the raw ApiRequest, the second the message read from it; here only
        // the message is used, at the entrypoint only the raw request.
        api.Welcome(Endpoints.ResetAccountApi, (_, request) => accounts.Reset(request));
        // The three share a single turn, so a preview also waits for a running restore. A caller
        // who disconnects while waiting gives up his place.
        api.TakeTurns(Endpoints.RestoreAccountPlayerDataApi.Path, Endpoints.RestoreAccountApi.Path, Endpoints.ResetRestorePasswordApi.Path);

        // Tell opens the account in a transaction and catches up with the day first, so the rule
        // sees today's state.
        api.Tell(Endpoints.GetPlayerApi, PlayerAnswer.Write);
        // Change keeps the answer under the request's hash and settles the missions of every
        // account that the transaction opened, which Tell does not.
        api.Change(Endpoints.HomeApi, Invitations.TellHost);
        api.Change(Endpoints.UpdatePlayerApi, Profile.Update);
        api.Tell(Endpoints.GetOtherPlayerApi, Profile.Look);
        api.Tell(Endpoints.GetFollowApi, Follows.List);
        api.Change(Endpoints.AddFollowApi, Follows.Add);
        api.Change(Endpoints.RemoveFollowApi, Follows.Remove);
        api.Change(Endpoints.RecoverStaminaApi, Stamina.Recover);
        api.Change(Endpoints.UpdateClubApi, Clubs.Join);
        api.Change(Endpoints.SaveFormationApi, Formations.Save);

        api.Change(Endpoints.PrepareQuestApi, Quests.Prepare);
        api.Tell(Endpoints.GetQuestLogApi, Quests.GetLog);
        api.Change(Endpoints.PostProcessQuestApi, Quests.Finish);
        api.Change(Endpoints.GetTrialWalkRewardApi, Trial.GetReward);
        api.Change(Endpoints.ResetTrialApi, Trial.Reset);

        api.Change(Endpoints.PowerUpCharacterApi, CharacterGrowth.PowerUp);
        api.Change(Endpoints.OpenLimitLevelCharacterApi, CharacterGrowth.OpenLimit);
        api.Change(Endpoints.OpenSkillBoardApi, SkillBoards.Open);
        api.Change(Endpoints.PowerUpCrystalApi, Crystals.PowerUp);
        api.Change(Endpoints.PowerUpEquipmentApi, EquipmentGrowth.PowerUp);
        api.Change(Endpoints.SellEquipmentApi, EquipmentGrowth.Sell);

        // A roll sent again after a lost answer gets the kept answer, so nothing is drawn a second
        // time.
        api.Change(Endpoints.RollGachaApi, Gacha.Roll);
        api.Change(Endpoints.RollEventBoxGachaApi, BoxGacha.Roll);
        api.Change(Endpoints.ResetEventBoxGachaApi, BoxGacha.Reset);
        api.Change(Endpoints.ExchangeItemsApi, Exchange.Trade);
        api.Change(Endpoints.ExchangeEventItemsApi, Exchange.Trade);
        api.Change(Endpoints.ConvertLimitedItemApi, LimitedItems.Convert);

        api.Change(Endpoints.GetMissionRewardApi, Missions.GetReward);
        api.Change(Endpoints.GetEventRewardApi, EventRewards.Get);
        api.Tell(Endpoints.GetPresentApi, Presents.List);
        api.Change(Endpoints.AcceptPresentApi, Presents.Accept);
        api.Change(Endpoints.SecretWordApi, SecretWords.Try);
        api.Tell(Endpoints.SearchInviteCodeApi, Invitations.Search);
        api.Change(Endpoints.UseInviteCodeApi, Invitations.Use);

        // One object serves Prepare and Report. It holds the same rankTickets that Request and
        // Check use, so all of them work on one set of tickets.
        var rankMatches = new RankMatches(rankTickets, tell);
        api.Change(Endpoints.RequestRankMatchApi, rankTickets.Request);
        // Asking for the status leaves no kept answer behind, however often a client repeats it.
        api.Tell(Endpoints.CheckRankMatchStatusApi, rankTickets.Check);
        api.Change(Endpoints.PrepareRankMatchApi, rankMatches.Prepare);
        api.Tell(Endpoints.GetRankMatchLogApi, RankMatches.GetLog);
        api.Change(Endpoints.PostProcessRankMatchApi, RankMatches.Finish);
        api.Change(Endpoints.PostRankMatchGameLogApi, RankMatches.Confirm);
        api.Change(Endpoints.ReportRankMatchApi, rankMatches.Report);
        api.Change(Endpoints.PostProcessFriendMatchApi, FriendMatches.Count);

        api.Change(Endpoints.RequestCoopBattleMatchingApi, coopTickets.Request);
        api.Tell(Endpoints.CheckCoopBattleMatchingStatusApi, coopTickets.Check);
        api.Change(Endpoints.PrepareCoopBattleApi, new CoopBattles(coopTickets).Prepare);
        api.Tell(Endpoints.GetCoopBattleLogApi, CoopBattles.GetLog);
        api.Change(Endpoints.PostProcessCoopBattleApi, CoopBattles.Finish);

        // Only the version check is waived; form, hash and session still count. A battle begun
        // under version 7 can thus be finished when the server has 8, while preparing a new one
        // with 7 is refused. A new path that ends a battle has to be added here.
        api.HearToTheEnd(
            Endpoints.PostProcessQuestApi.Path, Endpoints.PostProcessCoopBattleApi.Path, Endpoints.PostProcessFriendMatchApi.Path,
            Endpoints.PostProcessRankMatchApi.Path, Endpoints.PostRankMatchGameLogApi.Path);
    }
}
