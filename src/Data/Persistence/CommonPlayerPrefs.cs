using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Small things that the game remembers between two runs. Every write is kept at once.</summary>
public static class CommonPlayerPrefs
{
    private static readonly LocalStore Store = new("preferences", path => new Preferences(path));

    /// <summary>What is true of the device, whoever plays on it.</summary>
    private static readonly string[] OfTheDevice = [DefineEtc.ALL_DOWNLOAD_STATUS_KEY];

    private static Preferences Values => Store.Preferences;

    public static void SetInt(string key, int value) => Values.Set(key, value);

    public static void SetFloat(string key, float value) => Values.Set(key, value);

    public static void SetString(string key, string value) => Values.Set(key, value);

    public static int GetInt(string key, int otherwise = 0) => Values.GetInt(key, otherwise);

    public static float GetFloat(string key, float otherwise = 0) => Values.GetFloat(key, otherwise);

    public static string GetString(string key, string otherwise = "") => Values.GetText(key, otherwise);

    public static bool HasKey(string key) => Values.Has(key);

    public static void DeleteKey(string key) => Values.Remove(key);

    /// <summary>The next player finds nothing of this one: neither what he has seen nor what he has chosen or accepted.</summary>
    public static void ForgetPlayer()
    {
        foreach (var key in Values.Keys.Except(OfTheDevice))
            DeleteKey(key);
    }
}
