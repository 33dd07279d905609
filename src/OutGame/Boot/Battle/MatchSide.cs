using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>One side of a match, as both players know it.</summary>
/// <param name="PlayerId">0 for the computer.</param>
/// <param name="RankPoint">Of rank matches.</param>
public sealed record MatchSide(long PlayerId, string Name, int TitleId, int RankPoint, Formation Formation, CrystalBuffModel[]? Crystals)
{
    /// <summary>What the members look like, the leader first.</summary>
    public int[] Graphics => [.. FormationSet.FormationSlotData.GetCharacterCardDatas(Formation).OfType<CharacterCard.CharacterCardData>().Select(static x => x.graId)];
}
