namespace Orvel.Game;

/// <summary>Sizes as players read them.</summary>
public static class DownloadSizeText
{
    /// <param name="format">Of the number, such as "F1".</param>
    public static string Of(long bytes, string format)
    {
        var megabytes = ByteConvert.Byte2ShownMB(bytes);
        return megabytes < 1024 ? megabytes.ToString(format) + "MB" : ByteConvert.MB2GB(megabytes).ToString(format) + "GB";
    }
}
