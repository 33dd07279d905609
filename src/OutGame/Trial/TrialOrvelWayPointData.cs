using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A step of the way through the trial.</summary>
/// <param name="Reward">The treasure that lies there, if any.</param>
public sealed record TrialOrvelWayPointData(int Number, WayPointType Type, _SD_TrialWalkRewardMaster? Reward, bool IsOpened);
