namespace Orvel.Messages;

/// <summary>Which missions of one quest the player has achieved.</summary>
/// <param name="status">One for each of the quest's missions.</param>
public sealed record PlayerQuestMissionStatus(
    long id,
    long player_id,
    int? quest_id,
    ValueList<bool> status) : Message;
