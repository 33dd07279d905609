using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Small things that the game remembers between two runs. Every write is kept at once.</summary>
public static class CommonPlayerPrefs
{
    private static readonly LocalStore Store = new("preferences", path => new Preferences(path));

    private static Preferences Values => Store.Preferences;

    public static void SetInt(string key, int value) => Values.Set(key, value);

    public static void SetFloat(string key, float value) => Values.Set(key, value);

    public static void SetString(string key, string value) => Values.Set(key, value);

    public static int GetInt(string key, int otherwise = 0) => Values.GetInt(key, otherwise);

    public static float GetFloat(string key, float otherwise = 0) => Values.GetFloat(key, otherwise);

    public static string GetString(string key, string otherwise = "") => Values.GetText(key, otherwise);

    public static bool HasKey(string key) => Values.Has(key);

    public static void DeleteKey(string key) => Values.Remove(key);
}
