namespace Orvel.Game;

/// <summary>Remembers which texts belong to a set without keeping the texts: each is an empty file with a name that only its text leads to.</summary>
public sealed class HashHit(FilePersistence filePersist)
{
    public bool HitHash(string domain, string item) => item != "" && filePersist.IsExist(FolderOf(domain, item), KeyedName.Of(domain, item));

    /// <summary>Makes these texts the whole set.</summary>
    public void CacheHashes(string domain, IEnumerable<string> items)
    {
        var wanted = items.Where(static x => x != "").Distinct().ToDictionary(x => filePersist.PathOf(FolderOf(domain, x), KeyedName.Of(domain, x)));
        var known = filePersist.DirectoryNamesInDomain(domain).SelectMany(filePersist.FileNamesInDomain).ToHashSet();
        foreach (var old in known.Where(x => !wanted.ContainsKey(x)))
            File.Delete(old);
        foreach (var (_, item) in wanted.Where(x => !known.Contains(x.Key)))
            filePersist.Update(FolderOf(domain, item), KeyedName.Of(domain, item), "");
    }

    /// <summary>How many of the texts begin with a letter.</summary>
    public int HashCountByDomain(string domain, char first) => filePersist.FileNamesInDomain(FolderOf(domain, first.ToString())).Length;

    private static string FolderOf(string domain, string item) => Path.Combine(domain, ((int)item[0]).ToString("x4"));
}
