using System.Text.Json;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Reads a JSON file of the content server. Only a missing connection is worth another attempt.</summary>
public abstract class APIRequestBase(string apiFullPath)
{
    /// <summary>How the last request went.</summary>
    public DefineNetwork.ErrorCode error { get; private set; }

    public void SetApiFullPath(string address) => apiFullPath = address;

    /// <summary>The file; none when it cannot be had.</summary>
    /// <exception cref="JsonException">The file is no such record.</exception>
    public async Task<T?> Request<T>(ReqestBase? parameters = null) where T : class
    {
        parameters ??= new ReqestBase();
        var address = parameters.requestData == "" ? apiFullPath : $"{apiFullPath}?{parameters.requestData}";
        for (var attempt = 0; attempt < parameters.tryCount; attempt++)
        {
            var answer = await RemoteFileManager.instance.RequestPlaneData(address, parameters.timeout);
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
