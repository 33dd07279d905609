using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>The player's stock of items, coins and orbs included.</summary>
sealed class ItemSection
{
    public Rows<int, PlayerItem> items { get; set; } = new(item => item.item_master_id);
}
