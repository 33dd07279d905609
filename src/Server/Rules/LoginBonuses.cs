using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Each running login bonus gives the reward of its next day at the first login of a day.</summary>
static class LoginBonuses
{
    private const int DaysAway = 14;

    public static void Receive(Account account, Moment lastLogin)
    {
        if (lastLogin.Day == account.Now.Day)
            return;
        var running = account.Masters.Table<_SD_LoginBonusMaster>().Where(bonus => account.Now.IsWithin(bonus.start_date, bonus.end_date));
        foreach (var bonus in running)
        {
            if (NextDay(account, bonus, lastLogin) is not { } day)
                continue;
            account.Diary.ToldBonuses.Add(new LoginBonusItem(bonus.ID, day));
            account.Grant(bonus.item_category[day], bonus.item_id[day], bonus.item_num[day]);
            account.Diary.LoginBonuses.Set(new LoginBonusProgress(bonus.ID, day + 1));
        }
    }

    /// <summary>The day to give now, counted from 0; null once a bonus has ended or before it begins for the player.</summary>
    private static int? NextDay(Account account, _SD_LoginBonusMaster bonus, Moment lastLogin)
    {
        var day = account.Diary.LoginBonuses.Find(bonus.ID)?.Days ?? 0;
        if (bonus.loginbonus_type == loginbonusmaster_bonus_type_DEF.COMEBACK)
        {
            if (lastLogin.UnixSeconds > 0 && account.Now.Day - lastLogin.Day >= DaysAway)
                return 0;
            if (day == 0)
                return null;
        }
        if (day < bonus.total_bonusdays)
            return day;
        return bonus.bonus_loop == loginbonusmaster_loop_type_DEF.LOOP ? 0 : null;
    }
}
