namespace Orvel.OutGame;

/// <summary>The missions that the player has seen in a list, as the device remembers them.</summary>
public sealed class MissionViewData
{
    public List<int> missionMasterId { get; set; } = [];
}
