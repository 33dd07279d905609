using Orvel.Masters;

namespace Orvel.OutGame;

/// <param name="IsOwnBox">The player's box, from which some may be gone.</param>
public sealed record BoxContent(_SD_EventBoxGachaLotteryMaster Prize, int Count, bool IsOwnBox);
