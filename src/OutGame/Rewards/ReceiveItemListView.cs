using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The list of everything that the player has received at once.</summary>
public sealed class ReceiveItemListView : RowList<ReceiveItemListItemView, ItemIcon.ItemIconData>;
