namespace Orvel.Messages;

/// <summary>Materials of one kind spent on a level-up.</summary>
public sealed record PowerUpCharacterItem(int item_id, int quantity) : Message;
