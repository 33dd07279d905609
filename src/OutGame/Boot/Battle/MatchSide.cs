using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>One side of a match, as both players know it.</summary>
/// <param name="PlayerId">0 for the computer.</param>
/// <param name="RankPoint">Of rank matches.</param>
/// <param name="PlayerKey">By which the player can follow him; nobody follows the computer.</param>
public sealed record MatchSide(long PlayerId, string Name, int TitleId, int RankPoint, Formation Formation, CrystalBuffModel[]? Crystals, string PlayerKey = "")
{
    /// <summary>What the members look like, the leader first.</summary>
    public int[] Graphics => [.. FormationSet.FormationSlotData.GetCharacterCardDatas(Formation).OfType<CharacterCard.CharacterCardData>().Select(static x => x.graId)];
}
