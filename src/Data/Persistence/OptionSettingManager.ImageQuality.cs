namespace Orvel.Game;

public sealed partial class OptionSettingManager
{
    /// <summary>How finely the game is drawn.</summary>
    public enum ImageQuality
    {
        High = 0,
        Middle = 1,
        Low = 2,
    }
}
