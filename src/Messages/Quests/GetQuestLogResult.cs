namespace Orvel.Messages;

/// <summary>A quest log with the party that plays.</summary>
public sealed record GetQuestLogResult(
    PlayerQuestStatus? quest_status,
    PlayerQuestLog? quest_log,
    Formation? formation) : Message;
