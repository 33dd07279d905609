using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What the disk lets the game do.</summary>
public static class DiskUtils
{
    /// <summary>What the player can do where the game cannot use a file of its own.</summary>
    public const string Advice = "ディスクが いっぱいでないか、\nファイルに 書きこめるか、\nたしかめてください。";

    /// <summary>Errors of the network have another one inside.</summary>
    public static bool IsToBlame(Exception error) => error is UnauthorizedAccessException or IOException { InnerException: null };

    /// <summary>How much room there is for what the game fetches, in bytes.</summary>
    public static long CheckBusySpace() => Device.FreeSpace(Folders.Cache);

    /// <summary>In whole megabytes.</summary>
    public static long CheckBusySpaceFromMB() => ByteConvert.Byte2MB(CheckBusySpace());
}
