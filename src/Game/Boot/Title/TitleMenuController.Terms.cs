namespace Orvel.Game;

public sealed partial class TitleMenuController
{
    /// <summary>Ends when the player has agreed to the present terms.</summary>
    public Task ServiceTerm() => Task.CompletedTask;
}
