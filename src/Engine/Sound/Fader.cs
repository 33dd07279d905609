namespace Orvel.Engine;

/// <summary>Lets one cue of a player take the place of another. All times are in seconds.</summary>
public sealed class Fader
{
    public float OutTime { get; set; }

    public float InTime { get; set; }

    /// <summary>How much later than the fading out the new cue begins.</summary>
    public float InOffset { get; set; }
}
