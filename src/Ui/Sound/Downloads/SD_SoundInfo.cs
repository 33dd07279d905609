namespace Orvel.Game;

/// <summary>The server's list of cue sheets.</summary>
public sealed class SD_SoundInfo
{
    public string identity = "";
    public string version = "";
    public SD_SoundItem[] cueSheets = [];
}
