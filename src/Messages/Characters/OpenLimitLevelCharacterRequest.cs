namespace Orvel.Messages;

/// <summary>Opens the next step of a character's level limit.</summary>
public sealed record OpenLimitLevelCharacterRequest(long character_id) : Message;
