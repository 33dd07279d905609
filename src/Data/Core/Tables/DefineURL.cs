using Orvel.Engine;

namespace Orvel.Game;

public static class DefineURL
{
    /// <summary>The page on which players ask for help; the environment variable ORVEL_INQUIRY_URL sets it.</summary>
    public static readonly string InquiryBaseUrl = Environment.GetEnvironmentVariable("ORVEL_INQUIRY_URL") ?? "";

    /// <summary>The page with what the helpers need to know; empty while there is none.</summary>
    public static string GetInquiryUrlAndQuery() => InquiryBaseUrl.Length == 0
        ? ""
        : $"{InquiryBaseUrl}?id={PlayerDataStore.DataStore.Player.uid}&os={Uri.EscapeDataString(Device.OperatingSystem)}"
            + $"&device={Uri.EscapeDataString(Device.Model)}&app_version={ApiCrypto.GetAppVersion()}";
}
