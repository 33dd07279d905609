using Orvel.Messages;

namespace Orvel.Server.Players;

/// <summary>One of the four who fight a co-op battle.</summary>
/// <param name="Play">None for the computer.</param>
/// <param name="IsFromRoom">He has come from a waiting room.</param>
sealed record CoopSeat(MultiPlayPlayer Player, Formation Formation, QuestPlay? Play = null, bool IsFromRoom = false, GetCoopBattleLogResultCoopBattleReward? Reward = null);
