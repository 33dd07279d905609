using System.Globalization;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Where the server is and what it wants to hear with every request. Kept for the run, never stored.</summary>
public static class ApiCrypto
{
    private static long _lastTimestamp;

    /// <summary>Set at the start, replaced by what the entry point answers.</summary>
    public static Uri? ApiBaseAddress { get; set; }

    public static Uri? CdnBaseAddress { get; set; }

    public static string AssetVersion { get; set; } = "0";

    public static int DataLockVersion { get; set; }

    /// <summary>Empty until the login.</summary>
    public static string SessionToken { get; set; } = "";

    /// <summary>As the server has sent it, still encrypted.</summary>
    public static string MultiAppId { get; set; } = "";

    public static Uri? NewsUrl { get; set; }

    public static Uri? PrivacyUrl { get; set; }

    public static Uri? LegalUrl { get; set; }

    public static Uri? RightUrl { get; set; }

    public static Uri? TransactionIosUrl { get; set; }

    public static Uri? TransactionAndroidUrl { get; set; }

    public static Uri? CreditUrl { get; set; }

    public static Uri? TradeLawUrl { get; set; }

    /// <summary>The size of the screen before the player's choice of resolution.</summary>
    public static Vector2 NativeScreenSize { get; set; }

    /// <summary>Takes over what the entry point has answered.</summary>
    /// <exception cref="UriFormatException">One of its addresses is none.</exception>
    /// <exception cref="InvalidDataException">It leads to another server than the one that was met.</exception>
    public static void Use(EntrypointResult entry)
    {
        if (!Peer.MayHear(new Uri(entry.api_host)))
            throw new InvalidDataException($"{entry.api_host} is no address of the server that was met.");
        (ApiBaseAddress, CdnBaseAddress) = (new Uri(entry.api_host), new Uri(entry.cdn_host));
        (DataLockVersion, AssetVersion, MultiAppId) = (entry.data_lock_version, entry.asset_version, entry.multi_app_id);
        (NewsUrl, PrivacyUrl, LegalUrl, RightUrl) = (new Uri(entry.news_url), new Uri(entry.privacy_url), new Uri(entry.legal_url), new Uri(entry.right_url));
        (TransactionIosUrl, TransactionAndroidUrl) = (new Uri(entry.transaction_ios_url), new Uri(entry.transaction_android_url));
        (CreditUrl, TradeLawUrl) = (new Uri(entry.credit_url), new Uri(entry.trade_law_url));
        AccountCredentials.ServiceTermVersion = AccountCredentials.PrivacyPolicyVersion = entry.term_of_service_version;
    }

    /// <summary>
    /// The time of a new call. It rises with each, also for two quick taps in one second: the server takes what comes with the
    /// same stamp again for a call whose answer was lost.
    /// </summary>
    public static string NextTimestamp()
    {
        _lastTimestamp = Math.Max(_lastTimestamp + 1, ServerClock.Instance.GetNowUnixSeconds());
        return _lastTimestamp.ToString(CultureInfo.InvariantCulture);
    }

    public static int GetPlatformId() => 2;

    /// <summary>Part of the addresses of the content, whatever the game runs on.</summary>
    public static string GetPlatformName() => "Android";

    public static string GetAppVersion() => Device.Version;

    public static string GetDecryptedSetting() => DecryptString(MultiAppId);

    public static string DecryptString(string? cipherText)
    {
        if (string.IsNullOrEmpty(cipherText))
            return "";
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(DefineEtc.Encrypt.Key);
        var plain = aes.DecryptCbc(Convert.FromBase64String(cipherText), Encoding.UTF8.GetBytes(DefineEtc.Encrypt.Iv));
        return Encoding.UTF8.GetString(plain).TrimStart('\uFEFF');
    }
}
