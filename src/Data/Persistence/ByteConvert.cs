namespace Orvel.Game;

/// <summary>Sizes as the download screens show them.</summary>
public static class ByteConvert
{
    private const int MbtoByte = 1024 * 1024;
    private const int GBtoMb = 1024;
    private const double LeastShown = 0.1;

    public static double MB2GB(double megabytes) => megabytes / GBtoMb;

    /// <summary>Whole megabytes.</summary>
    public static long Byte2MB(long bytes) => bytes / MbtoByte;

    /// <summary>As the player reads them, with one decimal: whatever there is to fetch, it is not nothing.</summary>
    public static double Byte2ShownMB(long bytes) => Math.Max(LeastShown, (double)bytes / MbtoByte);
}
