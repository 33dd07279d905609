namespace Orvel.Messages;

/// <summary>Levels a character up with materials, or awakens it.</summary>
/// <param name="method">"level-up" or "awaking".</param>
public sealed record PowerUpCharacterRequest(
    string method,
    long character_id,
    int? exp = null,
    ValueList<PowerUpCharacterItem>? item_list = null) : Message;
