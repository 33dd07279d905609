namespace Orvel.Messages;

/// <summary>One relic the player has raised.</summary>
/// <param name="exp">In all, one for each piece spent.</param>
public sealed record PlayerCrystal(int crystal_master_id, int level, int exp) : Message;
