using Orvel.Engine;

namespace Orvel.Game;

public sealed partial class BootManager
{
    public const string Event = "event";

    private static bool lockDeepLink;

    /// <summary>The address with which the game was opened; empty when there is none, or when it has been followed.</summary>
    public static string DeeplinkURL { get; private set; } = "";

    public static void ClearDeepLinkURL() => DeeplinkURL = "";

    /// <summary>Only the first address of a run counts. "…?event?ID" leads to an event.</summary>
    public static void onDeepLinkActivated(string url)
    {
        if (lockDeepLink)
            return;
        lockDeepLink = true;
        DeeplinkURL = url;
        SendEvent().Forget(nameof(BootManager));
    }

    private static async Task SendEvent()
    {
        await Delay.Until(static () => AttributionObject.Client.IsStarted);
        _ = new KpiOpenDeeplink(DeeplinkURL.Split('?') is [_, Event, var id, ..] ? id : "");
    }
}
