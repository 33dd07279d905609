namespace Orvel.Messages;

/// <summary>Recovers stamina.</summary>
/// <param name="method">"daily" for free, "item" with items, "charge" with orbs.</param>
public sealed record RecoverStaminaRequest(string method, int? item_id = null, int? times = null) : Message;
