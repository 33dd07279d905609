namespace Orvel.Messages;

/// <summary>Raises a piece of equipment by one rank.</summary>
public sealed record PowerUpEquipmentRequest(long equipment_id) : Message;
