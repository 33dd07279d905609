using System.Text.Json;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Reads a JSON file of the content server.</summary>
public abstract class APIRequestBase(string apiFullPath)
{
    /// <summary>How the last request went.</summary>
    public DefineNetwork.ErrorCode error { get; private set; }

    /// <summary>The file; none when it cannot be had. Only a missing connection is worth another attempt.</summary>
    /// <exception cref="JsonException">The file is no such record.</exception>
    public async Task<T?> Request<T>(ReqestBase parameters) where T : class
    {
        var address = parameters.requestData.Length == 0 ? apiFullPath : $"{apiFullPath}?{parameters.requestData}";
        for (var attempt = 0; attempt < parameters.tryCount; attempt++)
        {
            var answer = await new WebRequest(HttpMethod.Get, address) { TimeoutSeconds = parameters.timeout }.Send();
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
