namespace Orvel.Game;

/// <summary>Versions of the terms and the privacy policy, apart from those that the title asks the player to accept.</summary>
public static class PlayerPrefsManager
{
    public static int GetServiceTermVersion() => CommonPlayerPrefs.GetInt("ServiceTerm");

    public static void SetServiceTermVersion(int version) => CommonPlayerPrefs.SetInt("ServiceTerm", version);

    public static int GetPolicyVersion() => CommonPlayerPrefs.GetInt("Policy");

    public static void SetPolicyVersion(int version) => CommonPlayerPrefs.SetInt("Policy", version);
}
