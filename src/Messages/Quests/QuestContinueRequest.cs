namespace Orvel.Messages;

/// <summary>Goes on after a defeat.</summary>
public sealed record QuestContinueRequest(int log_type, long log_id) : Message;
