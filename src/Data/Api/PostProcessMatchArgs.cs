using Orvel.Messages;

namespace Orvel.Game;

/// <summary>How a match ended, as the versus driver saw it.</summary>
/// <param name="winner">1 or 2.</param>
/// <param name="winReason">1 a normal end, 2 the loser gave up, 3 the loser's connection was lost.</param>
/// <param name="clearTime">In milliseconds.</param>
/// <param name="inGameLogs">Player 1, then player 2.</param>
public sealed record PostProcessMatchArgs(int winner, int winReason, int clearTime, ValueList<InGameLog> inGameLogs);
