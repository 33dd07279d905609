namespace Orvel.Game;

public partial class AdvStoryMainGame
{
    /// <summary>Where the player goes when the story has been told.</summary>
    public enum DestinationAfterAdventure
    {
        None = 0,
        ToInGame = 1,
        ToOutGame = 2,
    }

    /// <summary>The story that is told next.</summary>
    public static int ScenarioId { get; set; }

    /// <summary>It belongs to the tutorial.</summary>
    public static bool IsTutorial { get; set; }

    public static DestinationAfterAdventure destinationAfterAdventure { get; set; }

    public static ToInGame? toInGame { get; set; }

    public static ToOutGame? toOutGame { get; set; }

    /// <summary>Called when a story has ended that was told over another scene.</summary>
    public static Action? OnScenarioEnd { get; set; }
}
