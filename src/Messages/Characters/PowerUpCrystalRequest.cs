namespace Orvel.Messages;

/// <summary>Raises a relic.</summary>
public sealed record PowerUpCrystalRequest(int crystal_master_id, int use_cost_count) : Message;
