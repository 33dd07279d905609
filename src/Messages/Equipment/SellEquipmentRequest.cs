namespace Orvel.Messages;

/// <summary>Sells equipment.</summary>
public sealed record SellEquipmentRequest(ValueList<long> equipment_ids) : Message;
