namespace Orvel.Messages;

/// <summary>Clears a quest with a ticket in place of a battle.</summary>
/// <param name="difficulty">"normal" or "hard".</param>
public sealed record SkipQuestRequest(
    int quest_id,
    string difficulty,
    int ticket_quantity,
    int formation_no) : Message;
