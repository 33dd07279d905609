namespace Orvel.Game;

/// <summary>A sound file could not be had.</summary>
public sealed class SoundDownloadException(DefineNetwork.ErrorCode code) : NoticeException(code.ToString())
{
    public DefineNetwork.ErrorCode Code { get; } = code;
}
