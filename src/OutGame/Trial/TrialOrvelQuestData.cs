namespace Orvel.OutGame;

/// <summary>A quest of a floor.</summary>
/// <param name="Difficulty">0 for an easy one, 2 for a hard one.</param>
/// <param name="IsCleared">Won in this loop.</param>
public sealed record TrialOrvelQuestData(QuestData QuestData, int Difficulty, bool IsCleared);
