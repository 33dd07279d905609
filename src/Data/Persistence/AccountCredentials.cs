using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// What identifies the player's account on this device. The secret key and the restore password are kept encrypted
/// and go nowhere but into the requests that need them.
/// </summary>
public static class AccountCredentials
{
    public const int NoTerms = -1;

    private const string AcceptedTerms = "ServiceTermVersion";

    /// <summary>The secret key that logs the account in; empty when there is none.</summary>
    public static string Uuid { get; set; } = "";

    /// <summary>The id that the player sees, and types on another device.</summary>
    public static string Uid { get; private set; } = "";

    /// <summary>Moves the account to another device, together with <see cref="Uid"/>.</summary>
    public static string RestorePassword { get; set; } = "";

    /// <summary>The present versions as the server tells them, not those that the player has accepted.</summary>
    public static int ServiceTermVersion { get; set; }

    /// <inheritdoc cref="ServiceTermVersion"/>
    public static int PrivacyPolicyVersion { get; set; }

    /// <summary>The version that the player has agreed to, or <see cref="NoTerms"/>.</summary>
    public static int AcceptedTermVersion
    {
        get => CommonPlayerPrefs.GetInt(AcceptedTerms, NoTerms);
        set => CommonPlayerPrefs.SetInt(AcceptedTerms, value);
    }

    public static bool HasAccount() => Uuid.Length > 0;

    /// <summary>There may have been an account whose key cannot be read any more.</summary>
    public static bool MayHaveLostAccount => !HasAccount() && ProtectedPrefs.IsDamaged;

    public static void SetUid(string? uid) => Uid = uid ?? "";

    public static string GetSaveFileName(string name) => name;

    public static string GetProtectedString(string key) => ProtectedPrefs.Get(key);

    public static void SetProtectedString(string key, string text) => ProtectedPrefs.Set(key, text);

    public static void DeleteProtectedKey(string key) => ProtectedPrefs.Delete(key);

    public static void Load()
    {
        Uuid = ProtectedPrefs.Get(nameof(Uuid));
        SetUid(ProtectedPrefs.Get(nameof(Uid)));
        RestorePassword = ProtectedPrefs.Get(nameof(RestorePassword));
    }

    public static void Save()
    {
        ProtectedPrefs.Set(nameof(Uuid), Uuid);
        ProtectedPrefs.Set(nameof(Uid), Uid);
        ProtectedPrefs.Set(nameof(RestorePassword), RestorePassword);
    }

    /// <summary>Forgets the account, and all that the screens remember of its player.</summary>
    public static void Clear()
    {
        ProtectedPrefs.Delete(nameof(Uuid));
        ProtectedPrefs.Delete(nameof(Uid));
        ProtectedPrefs.Delete(nameof(RestorePassword));
        (Uuid, RestorePassword) = ("", "");
        SetUid("");
        ForgetPlayer();
    }

    /// <summary>
    /// Puts another account in the place of the present one. Whenever the program is ended meanwhile, there is one of the two, and
    /// never with the other one's password.
    /// </summary>
    public static void Replace(string uuid, string uid, string password)
    {
        ProtectedPrefs.Delete(nameof(RestorePassword));
        (Uuid, RestorePassword) = (uuid, password);
        SetUid(uid);
        Save();
        ForgetPlayer();
    }

    /// <summary>Deletes everything that can be fetched again. The game must start anew afterwards.</summary>
    public static async Task ClearCachesAsync()
    {
        await AssetBundleManager.ClearCacheAsync();
        var cache = Folders.Cache;
        await Background.Run(() =>
        {
            SafeFile.DeleteFolder(cache);
            Directory.CreateDirectory(cache);
        });
        CommonPlayerPrefs.DeleteKey(DefineEtc.ALL_DOWNLOAD_STATUS_KEY);
    }

    private static void ForgetPlayer()
    {
        ProtectedPrefs.ForgetDamage();
        EventNotice.ResetFile();
        CommonPlayerPrefs.ForgetPlayer();
        (ServiceTermVersion, PrivacyPolicyVersion) = (0, 0);
    }
}
