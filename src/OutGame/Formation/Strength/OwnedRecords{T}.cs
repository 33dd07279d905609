using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The records of what the player owns, by their ids. Screens keep those that the next list takes over.</summary>
/// <param name="what">What they tell of, for the log.</param>
internal sealed class OwnedRecords<TRecord>(string what) where TRecord : class
{
    private Dictionary<long, TRecord> _records = [];
    private PlayerData? _owner;

    /// <summary>One that cannot be made is left out.</summary>
    /// <param name="make">Takes the record that there was before, if any.</param>
    public Dictionary<long, TRecord> Update<TSource>(IReadOnlyDictionary<long, TSource> sources, Func<TSource, TRecord?, TRecord> make)
    {
        var player = PlayerDataStore.DataStore;
        var before = _owner == player ? _records : [];
        (_owner, _records) = (player, new(sources.Count));
        foreach (var (id, source) in sources)
        {
            try
            {
                _records[id] = make(source, before.GetValueOrDefault(id));
            }
            catch (Exception error)
            {
                Log.Error($"{what}作成時に深刻なエラーが発生しました。\n一覧から排除します。\n\n{error.Message}");
            }
        }
        return _records;
    }
}
