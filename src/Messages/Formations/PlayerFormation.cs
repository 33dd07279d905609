namespace Orvel.Messages;

/// <summary>One of the player's saved parties.</summary>
/// <param name="game_type">1 the usual kind, 2 for matches.</param>
/// <param name="characters">Six places.</param>
public sealed record PlayerFormation(
    long id,
    long player_id,
    int game_type,
    int formation_number,
    string? party_name,
    ValueList<PlayerFormationCharacters?> characters) : Message;
