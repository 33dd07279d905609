/*
 * Load looks in memory first, then for a file, and asks the network last. The address without its
 * query chooses a folder, and the query chooses the file name in it. A new version therefore finds
 * the folder but not the file, and replaces what was there. Objects and running reads are both
 * kept under folder plus name.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Keeps what lies at addresses on this machine and in memory. An address with another query is a newer version of the same.</summary>
public sealed class URLCache(FilePersistence filePersist)
{
    private readonly Dictionary<string, object> pathObjectOnMemoryCache = [];
    /// <summary>
    /// Reads under way, so that callers who ask for the same key meanwhile share one read, with the
    /// timeout of the first.
    /// </summary>
    private readonly Dictionary<string, Task<byte[]>> caching = [];

    /// <param name="bytesToTConverter">Makes of the bytes what is kept in memory.</param>
    /// <exception cref="IOException">It is neither here nor to be had.</exception>
    public async Task<T> Load<T>(string domain, Uri url, Func<byte[], T> bytesToTConverter, int timeout = 0) where T : class
    {
        var key = KeyOf(domain, url);
        // An object of another type than T doesn't count: it is converted anew and replaced.
        if (pathObjectOnMemoryCache.GetValueOrDefault(key) is T known)
            return known;
        if (!caching.TryGetValue(key, out var bytes))
            caching[key] = bytes = Read(domain, url, timeout);
        try
        {
            // Callers share the bytes but not the result: each runs its own converter, and the
            // last object made stays in memory.
            var made = bytesToTConverter(await bytes);
            pathObjectOnMemoryCache[key] = made;
            return made;
        }
        finally
        {
            // Runs after a failure too, so that the next call tries again instead of awaiting the
            // failed task.
            caching.Remove(key);
        }
    }

    public bool IsLoaded(string domain, Uri url) => pathObjectOnMemoryCache.ContainsKey(KeyOf(domain, url));

    public void Unload(string domain, Uri url) => pathObjectOnMemoryCache.Remove(KeyOf(domain, url));

    public void UnloadByDomain(string domain)
    {
        // The separator keeps domain "img" from taking the keys of "img2" along. ToList copies the
        // keys before the removal starts.
        foreach (var key in pathObjectOnMemoryCache.Keys.Where(x => x.StartsWith(domain + Path.DirectorySeparatorChar)).ToList())
            pathObjectOnMemoryCache.Remove(key);
    }

    public void PurgeCache(string domain, Uri url)
    {
        Unload(domain, url);
        // The folder goes with whichever version it holds, while Unload forgets only the object of
        // this very query.
        filePersist.DeleteByDomain(FolderOf(domain, url));
    }

    public void PurgeCacheByDomain(string domain)
    {
        UnloadByDomain(domain);
        filePersist.DeleteByDomain(domain);
    }

    /// <summary>
    /// The key already ends with the file's name, and Path.Combine leaves out the empty part.
    /// </summary>
    public string PathOf(string domain, Uri url) => filePersist.PathOf(KeyOf(domain, url), "");

    /// <summary>Forgets what nobody has read for more than so many whole days.</summary>
    public Task ExecuteExpiration(string domain, int expirationDayCount) => Background.Run(() =>
    {
        var now = DateTime.UtcNow;
        // Full paths can serve as domains, because Path.Combine drops the base before a rooted
        // path. Days is cut to whole days: with a limit of 7, a file read 7 days and 23 hours ago
        // stays, and one read 8 days ago takes its folder along.
        foreach (var folder in filePersist.DirectoryNamesInDomain(domain).Where(x => filePersist.FileNamesInDomain(x).Any(file => (now - File.GetLastAccessTimeUtc(file)).Days > expirationDayCount)))
            filePersist.DeleteByDomain(folder);
    });

    private async Task<byte[]> Read(string domain, Uri url, int timeout)
    {
        var (folder, name) = (FolderOf(domain, url), NameOf(domain, url));
        if (filePersist.IsExist(folder, name))
            return await Background.Run(() => filePersist.LoadAsBytes(folder, name));
        var answer = await new HTTPConnection().Get(url.AbsoluteUri, timeout: timeout);
        if (answer.Outcome != WebOutcome.Success)
            throw new IOException($"{url}: {answer.Error}");
        // Older versions go only once the new one has arrived, so a failed request leaves them in
        // place. Deleting must come before Update, or the new file would go too.
        filePersist.DeleteByDomain(folder);
        filePersist.Update(folder, name, answer.Bytes);
        return answer.Bytes;
    }

    private static string KeyOf(string domain, Uri url) => Path.Combine(FolderOf(domain, url), NameOf(domain, url));

    /// <summary>
    /// Leaves out the query, so "a.png?v=1" and "a.png?v=2" share a folder.
    /// </summary>
    private static string FolderOf(string domain, Uri url) => Path.Combine(domain, KeyedName.Of(domain, url.Authority + url.LocalPath));

    private static string NameOf(string domain, Uri url) => KeyedName.Of(domain, url.Query);
}
