/*
 * Scrolls the drawn prizes, one BoxPrizeRow for each array of them.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class BoxPrizeList : RowList<BoxPrizeRow, PrizeDrawn[]>;
