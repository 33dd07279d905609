using System.Text.Json;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Reads a JSON file of the content server. Only a missing connection is worth another attempt.</summary>
public sealed class AssetBundlePathRequestAPI(string apiFullPath)
{
    private const int TryCount = 3;
    private const int TimeoutSeconds = 15;

    /// <summary>How the last request went.</summary>
    public DefineNetwork.ErrorCode error { get; private set; }

    /// <summary>The file; none when it cannot be had.</summary>
    /// <exception cref="JsonException">The file is no such record.</exception>
    public async Task<T?> Request<T>() where T : class
    {
        for (var attempt = 0; attempt < TryCount; attempt++)
        {
            var answer = await new WebRequest(HttpMethod.Get, apiFullPath) { TimeoutSeconds = TimeoutSeconds }.Send();
            error = answer.Outcome switch
            {
                WebOutcome.Success => DefineNetwork.ErrorCode.none,
                WebOutcome.ConnectionError => DefineNetwork.ErrorCode.NetworkError,
                _ => DefineNetwork.ErrorCode.FatalError,
            };
            if (error == DefineNetwork.ErrorCode.none)
                return JsonSerializer.Deserialize<T>(answer.Bytes);
            if (error == DefineNetwork.ErrorCode.FatalError)
                return null;
        }
        return null;
    }
}
