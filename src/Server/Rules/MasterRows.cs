using Orvel.Masters;
using Orvel.Server.Wire;

namespace Orvel.Server.Rules;

static class MasterRows
{
    /// <summary>A row that a request names by its id.</summary>
    public static T Require<T>(this MasterTables masters, int id) where T : class =>
        masters.Table<T>().Find(id) ?? throw Refusal.Malformed($"{typeof(T).Name} has no row {id}.");
}
