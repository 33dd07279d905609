/*
 * Binds RowList to roll rewards, each shown by a GachaBonusItemList_ScrollItem.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public sealed class GachaBonusItemList_ScrollView : RowList<GachaBonusItemList_ScrollItem, _SD_GachaRollRewardMaster>;
