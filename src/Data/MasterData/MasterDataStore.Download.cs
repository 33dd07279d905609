/*
 * Brings the cached master tables in line with the server's list. SetUp comes first: it reads the
 * stored versions and notes the tables whose path has changed or whose file is gone.
 * GetDownloadSize and DownLoad work from that note. DownLoad fetches in groups, checks each file
 * against the promised path, and saves it together with its version.
 */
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

    /// <summary>In bytes; whatever a server promises.</summary>
    private const int LongestFile = 4 << 20;

    private IReadOnlyList<Master> _masterList = [];
    /// <summary>
    /// The lacking tables by name. DownLoad takes nothing out of it; SetUp makes it anew.
    /// </summary>
    private Dictionary<string, Master> _downloadList = [];
    /// <summary>
    /// Leads from a table's name to the server path that its cached file came from; another path
    /// means another version.
    /// </summary>
    private Dictionary<string, string> _versions = [];

    private static string MasterDirPath => Path.Combine(Folders.Cache, "masterdata");

    private static string MasterVersionPath => Path.Combine(Folders.Cache, "master_versions");

    /// <summary>Takes the server's list of tables and finds out which of them the cache lacks.</summary>
    public void SetUp(IReadOnlyList<Master> list)
    {
        Log.Debug("SetUp MasterData : Start");
        _masterList = list;
        _versions = ReadVersions();
        // ToDictionary throws when two lacking tables have the same name.
        _downloadList = list.Where(master => !IsCurrent(master)).ToDictionary(master => master.name);
        Log.Debug("SetUp MasterData : End");
    }

    /// <summary>How many bytes <see cref="DownLoad"/> will fetch.</summary>
    public long GetDownloadSize() => _downloadList.Values.Sum(master => (long)master.size);

    /// <summary>Fetches the tables that the cache lacks.</summary>
    /// <param name="afterDownLoadCallBack">Told the size of each file that has arrived.</param>
    /// <exception cref="MasterDataException">A table could not be had.</exception>
    public async Task DownLoad(Action<int>? afterDownLoadCallBack = null)
    {
        Log.Debug("DownLoad MasterData : Start");
        // Stands before the try, so an unknown table stops everything before a file or the
        // versions are touched.
        RefuseUnknownTables();
        try
        {
            // With 40 lacking tables the groups are 16, 16 and 8, in the order of the server's
            // list. A group is saved only when all its files have arrived: one failure loses that
            // group, while earlier ones stay saved.
            foreach (var masters in _masterList.Where(master => _downloadList.ContainsKey(master.name)).Chunk(DownloadsAtOnce))
                foreach (var (master, file) in masters.Zip(await Task.WhenAll(masters.Select(Fetch))))
                    Save(master, file, afterDownLoadCallBack);
        }
        finally
        {
            // Runs after a failure too, so that tables already saved are not fetched again next
            // time. With nothing to fetch, the stored versions are left alone.
            if (_downloadList.Count > 0)
                SaveVersions();
        }
        Log.Debug("DownLoad MasterData : Finish");
    }

    /// <summary>Forgets every downloaded table.</summary>
    public static Task ClearCache()
    {
        // The paths are settled at the call, before the work moves to the background. Versions
        // held in memory by a store stay, so SetUp has to run again before DownLoad fetches the
        // tables anew.
        var (folder, versions) = (MasterDirPath, MasterVersionPath);
        return Background.Run(() =>
        {
            SafeFile.DeleteFolder(folder);
            File.Delete(versions);
        });
    }

    public string GetMasterFilePath(Master master) => Path.Combine(MasterDirPath, GetMasterFileName(master.name));

    /// <summary>
    /// A hash in hex digits is a valid file name whatever the table is called. The server path
    /// plays no part, so a new version overwrites the old one.
    /// </summary>
    public string GetMasterFileName(string name) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(name)));

    /// <summary>
    /// The path alone is not enough: a file deleted from the cache has to be fetched again although
    /// its version is still noted.
    /// </summary>
    private bool IsCurrent(Master master) =>
        _versions.GetValueOrDefault(master.name) == master.path && File.Exists(GetMasterFilePath(master));

    /// <summary>Without readable versions everything is fetched again.</summary>
    private static Dictionary<string, string> ReadVersions()
    {
        if (!File.Exists(MasterVersionPath))
            return [];
        try
        {
            // ReadAllText drops the byte order mark that SaveVersions writes, which the JSON
            // reader would refuse in a string.
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(MasterVersionPath)) ?? [];
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            new MasterDataException("SetUp MasterData : Failed", error).SendLog();
            return [];
        }
    }

    private void SaveVersions() =>
        SafeFile.Write(MasterVersionPath, [.. Encoding.UTF8.Preamble, .. JsonSerializer.SerializeToUtf8Bytes(_versions)]);

    /// <summary>
    /// Looks at the whole list, so one unknown table stops the download even when the cache has its
    /// file.
    /// </summary>
    private void RefuseUnknownTables()
    {
        if (_masterList.FirstOrDefault(master => !Knows(master.name)) is not { } unknown)
            return;
        throw new MasterDataException($"DownLoad MasterData : Failed<ContainsKey> {unknown.name}")
        {
            Data = { ["MasterApiResult"] = _masterList.ToDictionary(master => master.name, master => master.path) },
        };
    }

    private static async Task<byte[]> Fetch(Master master)
    {
        // CdnBaseAddress must be known by now, as the table's path is resolved against it.
        var address = new Uri(ApiCrypto.CdnBaseAddress!, master.path).AbsoluteUri;
        Log.Debug($"{master.name}: download [url={address}][size={master.size}]");
        // The answer may be no longer than promised, and never longer than 4,194,304 bytes: a size
        // of 1,000 allows 1,000, a size of 5,000,000 only 4,194,304.
        var request = new WebRequest(HttpMethod.Get, address) { TimeoutSeconds = DownloadTimeoutSeconds, LongestAnswer = Math.Min(master.size, LongestFile) };
        request.Headers["Cache-Control"] = "no-cache";
        await request.Send();
        if (request.Outcome != WebOutcome.Success)
            throw new MasterDataException($"DownLoad MasterData : Failed<SendWebRequest>(Stop DownLoad) {master.name} \n{request.Outcome}") { IsOfNetwork = true };
        // Decodes only to check, away from the calling thread. The text is dropped, and the bytes
        // are returned as they arrived.
        try { await Background.Run(() => Decrypter.Decrypt(request.Bytes, master)); }
        catch (InvalidDataException error)
        {
            throw new MasterDataException($"DownLoad MasterData : Failed<Check>(Stop DownLoad) {master.name} \n{error.Message}", error) { IsOfNetwork = true };
        }
        return request.Bytes;
    }

    private void Save(Master master, byte[] file, Action<int>? saved)
    {
        Directory.CreateDirectory(MasterDirPath);
        File.WriteAllBytes(GetMasterFilePath(master), file);
        // Noted only after the file is written, so a failed write leaves no version that claims
        // the new file.
        _versions[master.name] = master.path;
        saved?.Invoke(master.size);
    }
}
