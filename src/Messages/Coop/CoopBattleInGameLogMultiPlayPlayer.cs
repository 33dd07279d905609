namespace Orvel.Messages;

/// <summary>Whose figures these are.</summary>
public sealed record CoopBattleInGameLogMultiPlayPlayer(long player_id, int player_type) : Message;
