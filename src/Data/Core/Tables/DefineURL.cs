using Orvel.Engine;

namespace Orvel.Game;

public static class DefineURL
{
    /// <summary>The page that tells players where to find help.</summary>
    public const string InquiryBaseUrl = "/webview/inquiry";

    /// <summary>Tells a page of the support whom it helps, and on what machine.</summary>
    public static string WhoAsks =>
        $"id={AccountCredentials.Uid}&os={Uri.EscapeDataString(Device.OperatingSystem)}&device={Uri.EscapeDataString(Device.Model)}&app_version={ApiCrypto.GetAppVersion()}";

    public static string GetInquiryUrlAndQuery() => $"{InquiryBaseUrl}?{WhoAsks}";
}
