namespace Orvel.Messages;

/// <summary>A rank match with both parties.</summary>
public sealed record GetRankMatchLogResult(
    PlayerRankMatchLog? rank_match_log,
    Formation? formation1,
    Formation? formation2,
    ValueList<PlayerCrystal>? crystals1,
    ValueList<PlayerCrystal>? crystals2,
    NpcPlayer? npc_player) : Message;
