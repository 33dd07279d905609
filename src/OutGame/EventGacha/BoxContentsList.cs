/*
 * Gives each line its height by IsHeading alone, 74 for headings and 136 for prizes.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class BoxContentsList : RowList<BoxContentsRow, BoxContentsLine>
{
    private const float HeadingHeight = 74, PrizeHeight = 136;

    protected override float HeightOf(BoxContentsLine line) => line.IsHeading ? HeadingHeight : PrizeHeight;
}
