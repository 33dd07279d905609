namespace Orvel.Messages;

/// <summary>Asks for a quest log.</summary>
public sealed record GetQuestLogRequest(long quest_log_id) : Message;
