using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Messages from outside the game: "key:text".</summary>
public static partial class Ludria
{
    private const string UrlScheme = "URLScheme", UrlSchemeFile = "URLSchemeFile";

    private static readonly Dictionary<string, Action<string>> NativeObservers = [];

    public static void AddNativeObserver(string key, Action<string> handler) => NativeObservers[key] = handler;

    /// <summary>May be called from any thread. What nobody waits for is passed over.</summary>
    public static void OnNativeEvent(string message)
    {
        if (message.Split(':', 2) is [var key, var text] && NativeObservers.TryGetValue(key, out var handler))
            MainThread.Post(() => handler(text));
    }

    /// <summary>The game has been opened with this address; an empty one stands for none.</summary>
    public static void OpenWith(string url)
    {
        Persist_Delete("", UrlSchemeFile); // Nobody heard it in an earlier run.
        if (url == "")
            return;
        Debug_WriteURLScheme(url);
        OnNativeEvent($"{UrlScheme}:{url}");
    }

    /// <summary>Tells with what the game was called by its address: once, also who asks later.</summary>
    public static void Notification_SetURLSchemeReceiver(Action<Dictionary<string, string>> receiver)
    {
        AddNativeObserver(UrlScheme, Receive);
        if (Persist_Load("", UrlSchemeFile) is { Length: > 0 } waiting)
            Receive(waiting);

        void Receive(string url)
        {
            Persist_Delete("", UrlSchemeFile);
            receiver(ReadURLScheme(url));
        }
    }

    /// <summary>Keeps an address for whoever asks next, as if the game had been opened with it.</summary>
    public static void Debug_WriteURLScheme(string raw) =>
        Persist_Update("", UrlSchemeFile, raw.Replace("?", "%3F").Replace("=", "%3D").Replace("&", "%26"));

    /// <summary>The values behind the question mark: "orvel://open?a=1&amp;b=2".</summary>
    public static Dictionary<string, string> ReadURLScheme(string url)
    {
        var values = new Dictionary<string, string>();
        if (url.Split('/') is not [_, _, var call, ..] || call.Replace("%3F", "?").Replace("%3D", "=").Replace("%26", "&").Split('?') is not [_, var query, ..])
            return values;
        foreach (var piece in query.Split('&'))
            if (piece.Split('=') is [var key, var value, ..])
                values[key] = value;
        return values;
    }
}
