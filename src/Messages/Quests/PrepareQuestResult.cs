namespace Orvel.Messages;

/// <summary>The log opened.</summary>
public sealed record PrepareQuestResult(long quest_log_id) : Message;
