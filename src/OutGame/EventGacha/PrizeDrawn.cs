using Orvel.Messages;

namespace Orvel.OutGame;

/// <param name="Rarity"><see cref="Masters.event_box_gacha_prize_rarity_DEF"/></param>
public sealed record PrizeDrawn(Item Item, int Rarity);
