/*
 * Pairs views and records by position, so _records must follow the order of data.Records; whatever
 * is left over on either side is passed over.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The records of the battle.</summary>
public sealed class GameResult_RecordViewManager : Component
{
    private readonly List<ResultRecord> _records = [];

    public void SetResult(GameResultManager.CResultData data)
    {
        foreach (var (view, record) in _records.Zip(data.Records))
            view.Show(record);
    }
}
