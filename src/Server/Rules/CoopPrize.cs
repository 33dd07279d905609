using Orvel.Masters;

namespace Orvel.Server.Rules;

/// <summary>What one seat is praised for after a co-op battle that was won.</summary>
/// <param name="Value">The figure that has earned it.</param>
/// <param name="RewardTable">The drops that come with it.</param>
/// <param name="IsBest">The first of all prizes.</param>
sealed record CoopPrize(_SD_CoopBattlePrizeMaster Master, int Value, int RewardTable, bool IsBest = false);
