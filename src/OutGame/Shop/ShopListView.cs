/*
 * Lists shops with one ShopList_ExchangeScrollItem for each, adding nothing to RowList.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class ShopListView : RowList<ShopList_ExchangeScrollItem, Shop>;
