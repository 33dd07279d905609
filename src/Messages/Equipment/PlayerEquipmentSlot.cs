namespace Orvel.Messages;

/// <summary>One sub slot of a piece of equipment.</summary>
public sealed record PlayerEquipmentSlot(int sub_slot_ability_id, int slot_index) : Message;
