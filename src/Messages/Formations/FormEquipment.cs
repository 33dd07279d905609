namespace Orvel.Messages;

/// <summary>A piece of equipment that goes into battle.</summary>
public sealed record FormEquipment(
    int equipment_master_id,
    int custom_rank,
    ValueList<int> sub_slot_ability_ids) : Message;
