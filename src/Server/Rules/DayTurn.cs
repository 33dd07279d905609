using Orvel.Masters;
using Orvel.Server.Players;
using MissionType = Orvel.Masters.missionmaster_mission_type_DEF;

namespace Orvel.Server.Rules;

/// <summary>
/// The day turns at 04:00 for a player inside the first request after it, before anything else happens; no timer is needed.
/// When the machine's clock was ahead and has been put right, the next day turns as always.
/// </summary>
static class DayTurn
{
    public static void Catch(Account account)
    {
        Stamina.CountFromNowAtLatest(account);
        var last = new Moment(account.Transaction.Accounts.LastTurn(account.Id));
        if (account.Now.Day == last.Day)
            return;
        account.Transaction.Accounts.SetLastTurn(account.Id, account.Now.UnixSeconds);
        if (account.Now.Day < last.Day)
            return;

        account.Transaction.ForgetOld();
        Presents.RemoveExpired(account);
        QuestRecord.StartDay(account);
        GachaButtons.StartDay(account);
        Exchange.Restock(account);
        LimitedItems.ExpireDaily(account);
        Clubs.LeaveAfterTerm(account);
        Missions.Restart(account, MissionType.DAILY);
        if (account.Now.Week > last.Week)
            Missions.Restart(account, MissionType.WEEKLY);
        Missions.Count(account, missionmaster_judge_type_DEF.TOTAL_LOGIN);
        Missions.Settle(account);
    }
}
