namespace Orvel.OutGame;

/// <summary>A floor of the tower.</summary>
/// <param name="LoopNumber">From the second loop on the floors look harder.</param>
public sealed record TrialOrvelFloorData(int Floor, string Description, TrialOrvelQuestData[] QuestDatas, int LoopNumber);
