using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>
/// Accounts outlive tables: somebody can own what an older or a newer game has given him. The rules pass over what the tables do not
/// know, and leave it to him.
/// </summary>
static class MasterRows
{
    /// <summary>A row that a request names by its id.</summary>
    public static T Require<T>(this MasterTables masters, int id) where T : class =>
        masters.Table<T>().Find(id) ?? throw Refusal.Malformed($"{typeof(T).Name} has no row {id}.");

    public static _SD_CharaMaster? MasterOf(this Account account, PlayerCharacter character) =>
        account.Masters.Table<_SD_CharaMaster>().Find(character.character_master_id);

    public static _SD_EquipmentMaster? MasterOf(this Account account, PlayerEquipment equipment) =>
        account.Masters.Table<_SD_EquipmentMaster>().Find(equipment.equipment_master_id);
}
