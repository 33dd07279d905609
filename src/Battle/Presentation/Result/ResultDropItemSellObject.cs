/*
 * Fills the places of a row from the front and turns off those left over, as in a short last row.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A row of pieces.</summary>
public sealed class ResultDropItemSellObject : Component
{
    private readonly List<ResultDropItemObject> _pieces = [];

    /// <summary>
    /// The drop view cuts the finds into chunks of this size, so a row never gets more than it can
    /// hold.
    /// </summary>
    public int ItemOneCellCount => _pieces.Count;

    public void SetData(GameResultManager.CResultData.DropItemData[] drops, Action<GameResultManager.CResultData.DropItemData> showDetail)
    {
        foreach (var (place, piece) in _pieces.Index())
        {
            piece.Object.IsOn = place < drops.Length;
            if (place < drops.Length)
                piece.SetData(drops[place], showDetail);
        }
    }
}
