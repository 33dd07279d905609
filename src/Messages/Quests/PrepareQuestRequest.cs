namespace Orvel.Messages;

/// <summary>Opens the log of a quest about to be played.</summary>
public sealed record PrepareQuestRequest(int quest_master_id, int formation_no) : Message;
