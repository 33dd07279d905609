using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A drawn character, and what came in its place if the player had it already.</summary>
/// <param name="IsNew">The player did not have the character before the draw.</param>
public sealed record GachaCard(int CharacterId, int Rarity, bool IsNew, int Souls, int Pieces)
{
    /// <param name="owned">Whom the player had before.</param>
    public static GachaCard[] Of(RollGachaResult result, IReadOnlySet<int> owned) => [.. result.character_ids.Select((id, place) => new GachaCard(
        id,
        MasterDataStore.Instance.GetCharaData(id)?.awaken_num ?? 1,
        !owned.Contains(id),
        result.to_soul.ElementAtOrDefault(place),
        result.to_piece.ElementAtOrDefault(place)))];
}
