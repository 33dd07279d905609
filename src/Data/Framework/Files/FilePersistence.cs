using System.Text;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Small files in folders of their own, which are called domains. What is missing is empty.</summary>
public sealed class FilePersistence(string basePath)
{
    public bool IsExist(string domain, string fileName) => File.Exists(PathOf(domain, fileName));

    /// <summary>Puts a text in the place of what was there. False when that is impossible.</summary>
    public bool Update(string domain, string fileName, string text) => Update(domain, fileName, Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Update(string, string, string)"/>
    public bool Update(string domain, string fileName, byte[] bytes) => Try(() => SafeFile.Write(PathOf(domain, fileName), bytes));

    public bool Append(string domain, string fileName, string text) => Append(domain, fileName, Encoding.UTF8.GetBytes(text));

    public bool Append(string domain, string fileName, byte[] bytes) => Try(() =>
    {
        Directory.CreateDirectory(PathOf(domain, ""));
        File.AppendAllBytes(PathOf(domain, fileName), bytes);
    });

    public string Load(string domain, string fileName) => Encoding.UTF8.GetString(LoadAsBytes(domain, fileName));

    public byte[] LoadAsBytes(string domain, string fileName) => SafeFile.Read(PathOf(domain, fileName)) ?? [];

    /// <summary>False when there was nothing to delete.</summary>
    public bool Delete(string domain, string fileName)
    {
        var isThere = IsExist(domain, fileName);
        if (isThere)
            File.Delete(PathOf(domain, fileName));
        return isThere;
    }

    /// <inheritdoc cref="Delete"/>
    public bool DeleteByDomain(string domain)
    {
        var isThere = Directory.Exists(PathOf(domain, ""));
        SafeFile.DeleteFolder(PathOf(domain, ""));
        return isThere;
    }

    /// <summary>Full paths; hidden files don't count.</summary>
    public string[] FileNamesInDomain(string domain) =>
        Directory.Exists(PathOf(domain, "")) ? [.. Directory.GetFiles(PathOf(domain, "")).Where(static x => !Path.GetFileName(x).StartsWith('.'))] : [];

    /// <summary>Full paths.</summary>
    public string[] DirectoryNamesInDomain(string domain) => Directory.Exists(PathOf(domain, "")) ? Directory.GetDirectories(PathOf(domain, "")) : [];

    public string PathOf(string domain, string fileName) => Path.Combine(basePath, domain, fileName);

    private static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error.Message);
            return false;
        }
    }
}
