namespace Orvel.OutGame;

public partial class AdvStoryMainGame
{
    /// <summary>Where the player goes when the story has been told.</summary>
    public enum DestinationAfterAdventure
    {
        None = 0,
        ToInGame = 1,
        ToOutGame = 2,
    }

    public static DestinationAfterAdventure destinationAfterAdventure { get; set; }

    /// <summary>Called once, when the story has been told or was left.</summary>
    public static Action? WhenTold { get; set; }

    public static ToInGame? toInGame { get; set; }

    public static ToOutGame? toOutGame { get; set; }
}
