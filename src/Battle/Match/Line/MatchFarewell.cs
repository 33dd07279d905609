using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// What a side that has fallen leaves in the room. A player whose line was broken at that moment reads there how the match ended, even
/// if nobody has waited for him.
/// </summary>
public static class MatchFarewell
{
    /// <param name="seed">Of the side that has fallen: no other match has the same.</param>
    public static void Leave(int seed, ShareGameData_MatchPlayGameOverData fall, ShareGameData_History history, Room? room) =>
        room?.SetCustomProperties(new() { [KeyOf(seed)] = MatchRecord.Write([fall, history]) });

    /// <summary>Nothing while that side stands.</summary>
    public static IEnumerable<MatchRecord> Find(int seed, Room? room) => room?.CustomProperties.Get<byte[]>(KeyOf(seed)) is { } data ? MatchRecord.Read(data) : [];

    private static string KeyOf(int seed) => $"{nameof(MatchFarewell)}{seed}";
}
