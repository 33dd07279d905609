using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

public sealed partial class MasterDataStore
{
    private const int DownloadTimeoutSeconds = 30;

    /// <summary>An answer takes at least a frame to arrive, so a few are always under way.</summary>
    private const int DownloadsAtOnce = 16;

    private IReadOnlyList<Master> _masterList = [];
    private Dictionary<string, Master> _downloadList = [];
    private Dictionary<string, string> _versions = [];

    private static string MasterDirPath => Path.Combine(Folders.Cache, "masterdata");

    private static string MasterVersionPath => Path.Combine(Folders.Cache, "master_versions");

    /// <summary>Takes the server's list of tables and finds out which of them the cache lacks.</summary>
    public void SetUp(IReadOnlyList<Master> list)
    {
        Log.Debug("SetUp MasterData : Start");
        _masterList = list;
        _versions = ReadVersions();
        _downloadList = list.Where(master => !IsCurrent(master)).ToDictionary(master => master.name);
        Log.Debug("SetUp MasterData : End");
    }

    /// <summary>How many bytes <see cref="DownLoad"/> will fetch.</summary>
    public long GetDownloadSize() => _downloadList.Values.Sum(master => (long)master.size);

    /// <summary>Fetches the tables that the cache lacks.</summary>
    /// <param name="afterDownLoadCallBack">Told the size of each file that has arrived.</param>
    public async Task DownLoad(Action<int>? afterDownLoadCallBack = null)
    {
        Log.Debug("DownLoad MasterData : Start");
        RefuseUnknownTables();
        foreach (var masters in _masterList.Where(master => _downloadList.ContainsKey(master.name)).Chunk(DownloadsAtOnce))
        {
            var requests = Array.ConvertAll(masters, Fetch);
            for (var i = 0; i < masters.Length; i++)
                Save(masters[i], await requests[i], afterDownLoadCallBack);
        }
        Log.Debug("DownLoad MasterData : Finish");
        if (_downloadList.Count > 0)
            SaveVersions();
    }

    /// <summary>Forgets every downloaded table.</summary>
    public static Task ClearCache()
    {
        var (folder, versions) = (MasterDirPath, MasterVersionPath);
        return Background.Run(() =>
        {
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
            File.Delete(versions);
        });
    }

    public string GetMasterFilePath(Master master) => Path.Combine(MasterDirPath, GetMasterFileName(master.name));

    public string GetMasterFileName(string name) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(name)));

    private bool IsCurrent(Master master) =>
        _versions.GetValueOrDefault(master.name) == master.path && File.Exists(GetMasterFilePath(master));

    /// <summary>Without readable versions everything is fetched again.</summary>
    private static Dictionary<string, string> ReadVersions()
    {
        if (!File.Exists(MasterVersionPath))
            return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(MasterVersionPath)) ?? [];
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            new MasterDataException("SetUp MasterData : Failed", error).SendLog();
            return [];
        }
    }

    private void SaveVersions()
    {
        try
        {
            SafeFile.Write(MasterVersionPath, [.. Encoding.UTF8.Preamble, .. JsonSerializer.SerializeToUtf8Bytes(_versions)]);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new MasterDataException($"Save version : Failed \n{error.Message}", error);
        }
    }

    private void RefuseUnknownTables()
    {
        if (_masterList.FirstOrDefault(master => !Knows(master.name)) is not { } unknown)
            return;
        throw new MasterDataException($"DownLoad MasterData : Failed<ContainsKey> {unknown.name}")
        {
            Data = { ["MasterApiResult"] = _masterList.ToDictionary(master => master.name, master => master.path) },
        };
    }

    private static Task<WebRequest> Fetch(Master master)
    {
        var address = new Uri(ApiCrypto.CdnBaseAddress!, master.path).AbsoluteUri;
        Log.Debug($"{master.name}: download [url={address}][size={master.size}]");
        var request = new WebRequest(HttpMethod.Get, address) { TimeoutSeconds = DownloadTimeoutSeconds };
        request.Headers["Cache-Control"] = "no-cache";
        return request.Send();
    }

    private void Save(Master master, WebRequest request, Action<int>? saved)
    {
        if (request.Outcome != WebOutcome.Success)
            throw new MasterDataException($"DownLoad MasterData : Failed<SendWebRequest>(Stop DownLoad) {master.name} \n{request.Outcome}");
        try
        {
            Directory.CreateDirectory(MasterDirPath);
            File.WriteAllBytes(GetMasterFilePath(master), request.Bytes);
            _versions[master.name] = master.path;
            saved?.Invoke(master.size);
        }
        catch (Exception error)
        {
            throw new MasterDataException($"DownLoad MasterData : Failed<SaveFile>(Stop DownLoad) {master.name} \n{error.Message}", error);
        }
    }
}
