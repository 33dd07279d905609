using System.Text;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Requests that need the server's permission for this installation, and say which game and content it has. The calls of the game
/// itself go through <see cref="ApiClient{REQUEST, RESPONSE}"/>.
/// </summary>
public static partial class Ludria
{
    public const int MAINTENANCE_CODE = 599, AUTH_HTTP_CODE_UNAUTHORIZED = 401, LUDRIA_HTTP_CODE_INTERNAL_UNAUTHORIZED = 10401;

    private const string AppVersionHeader = "appversion", ResourceVersionHeader = "resversion";

    private static readonly HTTPConnection Http = new();

    /// <summary>Told when the server is closed for a while.</summary>
    public static Action Maintenance_OnMaintenance { get; set; } = static () => { };

    /// <summary>Told of a newer version of the game.</summary>
    public static Action<string> OnNewAppRequested { get; set; } = static version => Log.Debug($"new app version:{version} is ready on store!");

    public static Task<LudriaAnswer> Http_Get(string url) => Ask(header => Http.Get(url, header));

    public static Task<LudriaAnswer> Http_Post(string url, byte[] data) => Ask(header => Http.Post(url, header, data));

    public static Task<LudriaAnswer> Http_Put(string url, byte[] data) => Ask(header => Http.Put(url, header, data));

    public static Task<LudriaAnswer> Http_Delete(string url) => Ask(header => Http.Delete(url, header));

    private static async Task<LudriaAnswer> Ask(Func<Dictionary<string, string>, Task<WebRequest>> send)
    {
        if (!Auth_IsAuthenticated)
            return new LudriaAnswer(LUDRIA_HTTP_CODE_INTERNAL_UNAUTHORIZED, [], "not authenticated.", new LudriaStatus(false, true));
        var header = new Dictionary<string, string>
        {
            [AppVersionHeader] = Manifest_GetBuildManifest().appVersion,
            ["Authorization"] = Convert.ToBase64String(Encoding.UTF8.GetBytes(Token)),
        };
        if (State == AssetBundlesFeatureState.Ready)
            header[ResourceVersionHeader] = Manifest_ResourceVersionDescription();
        return Handle(await send(header));
    }

    /// <summary>Looks at what an answer says besides its content.</summary>
    private static LudriaAnswer Handle(WebRequest answer)
    {
        var status = new LudriaStatus(answer.Status == MAINTENANCE_CODE, answer.Status == AUTH_HTTP_CODE_UNAUTHORIZED);
        if (status.inMaintenance)
            Maintenance_OnMaintenance();
        if (status.isAuthFailed)
            Token = "";
        if (answer.Outcome != WebOutcome.Success)
            return new LudriaAnswer(answer.Status, answer.Bytes, answer.Error, status);
        if (answer.AnswerHeaders.TryGetValue(ResourceVersionHeader, out var versions))
            UpdateAssetBundleLists(versions).Forget(nameof(UpdateAssetBundleLists));
        if (answer.AnswerHeaders.TryGetValue(AppVersionHeader, out var version) && version != "")
            OnNewAppRequested(version);
        return new LudriaAnswer(answer.Status, answer.Bytes, "", status);
    }
}
