namespace Orvel.Game;

/// <summary>Sizes as the download screens show them.</summary>
public static class ByteConvert
{
    private const int MbtoByte = 1024 * 1024;
    private const int GBtoMb = 1024;

    public static double MB2GB(double megabytes) => megabytes / GBtoMb;

    /// <summary>Whole megabytes.</summary>
    public static long Byte2MB(long bytes) => bytes / MbtoByte;

    public static double Byte2ExactMB(long bytes) => (double)bytes / MbtoByte;
}
