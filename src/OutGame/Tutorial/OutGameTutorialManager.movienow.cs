namespace Orvel.Game;

public partial class OutGameTutorialManager
{
    /// <summary>The opening runs while the game downloads; there is no way back now.</summary>
    public static bool movienow
    {
        get => MenuController.IsFilmRunning;
        set => MenuController.IsFilmRunning = value;
    }
}
