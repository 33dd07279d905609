/*
 * Finds the master record of a login bonus item by its login_bonus_master_id; may answer null.
 */
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

public static class LoginBonusItemExtensions
{
    extension(LoginBonusItem bonus)
    {
        public _SD_LoginBonusMaster? GetMaster() => MasterDataStore.Instance.GetLoginBonusMaster(bonus.login_bonus_master_id);
    }
}
