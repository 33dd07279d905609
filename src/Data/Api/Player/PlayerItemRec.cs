namespace Orvel.Game;

/// <summary>So many of an item.</summary>
public sealed record PlayerItemRec(int itemId, int quantity);
