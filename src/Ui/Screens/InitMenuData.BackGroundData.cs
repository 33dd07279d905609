namespace Orvel.Game;

public partial class InitMenuData
{
    /// <summary>The picture behind a screen.</summary>
    /// <param name="Path">Without the extension.</param>
    /// <param name="IsFourSlice">Comes in bands, from the top down, with numbers behind the path.</param>
    /// <param name="IsSprite">Otherwise it is one texture.</param>
    public sealed record BackGroundData(string Path, bool IsFourSlice, bool IsSprite, string Extension);
}
