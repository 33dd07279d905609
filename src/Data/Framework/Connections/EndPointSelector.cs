using System.Text.Json;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Hands the settings of a document out to those whom they are for. The document names each by the full name of its class, with a
/// list of records of texts.
/// </summary>
public sealed class EndPointSelector(params IEndPoint[] endPoints)
{
    private const int TIMEOUT_SEC = 10, MAX_RETRY_COUNT = 3;

    public bool HasAnyEndPointInfo => endPoints.Length > 0;

    public T? GetEndPoint<T>() where T : class, IEndPoint => endPoints.OfType<T>().LastOrDefault();

    /// <summary>False when the document cannot be had. It is asked for again after 2, 4 and 8 seconds.</summary>
    public async Task<bool> UpToDate(string url)
    {
        for (var retry = 0; ; retry++)
        {
            var answer = await new HTTPConnection().Get(url, timeout: TIMEOUT_SEC);
            if (answer.Outcome == WebOutcome.Success)
            {
                UpdateEndPoints(JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string?>[]>>(answer.Bytes)!);
                return true;
            }
            if (retry == MAX_RETRY_COUNT)
                return false;
            await Delay.RealSeconds(2 << retry);
        }
    }

    /// <summary>One that cannot take its settings keeps nobody else from theirs.</summary>
    public void UpdateEndPoints(IReadOnlyDictionary<string, Dictionary<string, string?>[]> document)
    {
        foreach (var endPoint in endPoints)
        {
            if (!document.TryGetValue(endPoint.GetType().FullName!, out var records))
                continue;
            var settings = new Dictionary<string, string>();
            foreach (var (key, value) in records.SelectMany(static x => x))
                if (key != "" && !string.IsNullOrEmpty(value))
                    settings[key] = value;
            Errors.Guard(() => endPoint.UpToDate(settings));
        }
    }
}
