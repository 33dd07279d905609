namespace Orvel.OutGame;

/// <summary>The pages of the missions' screen.</summary>
public enum MissionMenuTab
{
    /// <summary>Missions of the day and of the week.</summary>
    Rotary = 1,

    /// <summary>Missions that lead through the game, and those that stay.</summary>
    Guide = 2,

    Event = 3,
}
