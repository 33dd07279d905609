namespace Orvel.Game;

public static partial class SoundManager
{
    /// <summary>Which cue sheet a cue is played from.</summary>
    public sealed record CueInfo(string Name, string AcbName);
}
