namespace Orvel.Game;

/// <summary>A cue sheet on the server.</summary>
public sealed class SD_SoundItem
{
    /// <summary>Japanese time as yyyyMMddHHmmss.</summary>
    public string BuildDate = "";

    /// <summary>The file of the sheet.</summary>
    public string ACB = "";

    /// <summary>The file of its streamed data, if it has any.</summary>
    public string? AWB;

    /// <summary>None for a sheet that is never downloaded.</summary>
    public int? Size;
}
