namespace Orvel.Messages;

/// <summary>The player's stamina as of the last time the server set it.</summary>
public sealed record PlayerStamina(
    int stamina,
    int max_stamina,
    long last_stamina_updated_at,
    long last_free_recovered_at) : Message;
