using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>
/// The game's own master tables. A login calls <see cref="SetUp"/>, <see cref="DownLoad"/> and <see cref="LoadAsync"/>
/// in this order; from then on the lookups answer.
/// </summary>
public sealed partial class MasterDataStore : MasterTables
{
    public static MasterDataStore Instance { get; } = new();

    protected override void ReportMiss(string message) => new MasterDataException(message).SendLog();

    protected override void LogError(string message) => Log.Error(message);
}
