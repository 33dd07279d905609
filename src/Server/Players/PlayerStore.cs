using Orvel.Masters;
using Orvel.Server.Content;
using Orvel.Server.Storage;

namespace Orvel.Server.Players;

/// <summary>The state of all players.</summary>
sealed class PlayerStore(Database database, Lazy<World> world, TimeProvider time)
{
    /// <summary>
    /// Every period ends this much later for the server than in the tables, so that a tap in its last second is not punished.
    /// </summary>
    private const int Grace = 60;

    public Moment Now => new(time.GetUtcNow().ToUnixTimeSeconds(), Grace);

    /// <summary>Keeps all that <paramref name="work"/> changes, in however many accounts, or nothing if it throws.</summary>
    public T Transact<T>(Func<Transaction, T> work)
    {
        var loaded = world.Value;
        Transaction? transaction = null;
        return database.Transact(
            sql =>
            {
                transaction = new Transaction(sql, loaded, Now);
                var result = work(transaction);
                transaction.Save();
                return result;
            },
            whenKept: () => transaction!.WhenKept());
    }

    /// <inheritdoc cref="Database.CopySoon"/>
    public void CopySoon() => database.CopySoon();

    public void Transact(Action<Transaction> work) => Transact(transaction =>
    {
        work(transaction);
        return true;
    });
}
