/*
 * Lists the missions' lines, with event names 96 high and all others, messages included, 236.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class MissionScrollView : RowList<MissionScrollItem, MissionScrollItemData>
{
    private readonly float MissionStatusSize = 236, EventItemSize = 96;

    protected override float HeightOf(MissionScrollItemData line) => line.eventTitle == null ? MissionStatusSize : EventItemSize;
}
