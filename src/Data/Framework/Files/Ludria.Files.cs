/*
 * Gives the game static access to small files below Folders.Persistent, to downloads cached by
 * address and to sets of hashed texts. Each call is passed on to a FilePersistence, a URLCache or
 * a HashHit over that folder. The first and the last are made anew for each call, as they hold
 * nothing but the path or its wrapper. The one URLCache is kept, because it holds loaded objects
 * in memory.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Small files that the framework keeps among the data.</summary>
public static partial class Ludria
{
    /// <summary>
    /// Made at first use and then kept: another one would know neither the objects in memory nor
    /// the reads under way.
    /// </summary>
    private static URLCache? _urlCache;

    /// <summary>
    /// Asks for the folder at each call, whereas UrlCache stays with the folder it was made with.
    /// </summary>
    private static FilePersistence Files => new(Folders.Persistent);

    private static URLCache UrlCache => _urlCache ??= new URLCache(Files);

    public static bool Persist_IsExist(string domain, string fileName) => Files.IsExist(domain, fileName);

    public static bool Persist_Update(string domain, string fileName, string text) => Files.Update(domain, fileName, text);

    public static bool Persist_Append(string domain, string fileName, string text) => Files.Append(domain, fileName, text);

    public static string Persist_Load(string domain, string fileName) => Files.Load(domain, fileName);

    public static byte[] Persist_LoadAsBytes(string domain, string fileName) => Files.LoadAsBytes(domain, fileName);

    public static bool Persist_Delete(string domain, string fileName) => Files.Delete(domain, fileName);

    public static bool Persist_DeleteByDomain(string domain) => Files.DeleteByDomain(domain);

    public static string[] Persist_FileNamesInDomain(string domain) => Files.FileNamesInDomain(domain);

    public static string[] Persist_DirectoryNamesInDomain(string domain) => Files.DirectoryNamesInDomain(domain);

    /// <inheritdoc cref="URLCache.Load"/>
    public static Task<T> Persist_URLCaching_Load<T>(string domain, Uri url, Func<byte[], T> converter, int timeout = 0) where T : class =>
        UrlCache.Load(domain, url, converter, timeout);

    public static bool Persist_URLCaching_IsLoaded(string domain, Uri url) => UrlCache.IsLoaded(domain, url);

    /// <summary>
    /// Forgets the object in memory only; the file stays, so the next load needs no network.
    /// </summary>
    public static void Persist_URLCaching_Unload(string domain, Uri url) => UrlCache.Unload(domain, url);

    /// <summary>
    /// Deletes the file as well, so the next load fetches it again.
    /// </summary>
    public static void Persist_URLCaching_Purge(string domain, Uri url) => UrlCache.PurgeCache(domain, url);

    public static void Persist_URLCaching_PurgeByDomain(string domain) => UrlCache.PurgeCacheByDomain(domain);

    public static string Persist_URLCaching_PathOf(string domain, Uri url) => UrlCache.PathOf(domain, url);

    public static Task Persist_URLCaching_ExecuteExpiration(string domain, int days) => UrlCache.ExecuteExpiration(domain, days);

    public static void Persist_CacheHashes(string domain, IEnumerable<string> items) => new HashHit(Files).CacheHashes(domain, items);

    /// <summary>
    /// The domain must be the one the texts were cached under, since it is the key of the hashed
    /// names.
    /// </summary>
    public static bool Persist_HitHash(string domain, string item) => new HashHit(Files).HitHash(domain, item);
}
