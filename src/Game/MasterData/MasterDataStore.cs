/*
 * Shares one set of master tables through Instance and passes the errors that the base reports on
 * to the log.
 */
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>The game's own master tables.</summary>
public sealed partial class MasterDataStore : MasterTables
{
    public static MasterDataStore Instance { get; } = new();

    protected override void LogError(string message) => Log.Error(message);
}
