using Orvel.Engine;

namespace Orvel.Game;

/// <summary>How much room there is for what the game fetches.</summary>
public static class DiskUtils
{
    /// <summary>In bytes.</summary>
    public static long CheckBusySpace() => Device.FreeSpace(Folders.Cache);

    /// <summary>In whole megabytes.</summary>
    public static long CheckBusySpaceFromMB() => ByteConvert.Byte2MB(CheckBusySpace());
}
