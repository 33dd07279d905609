using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Small files that the framework keeps among the data.</summary>
public static partial class Ludria
{
    private static FilePersistence Files => new(Folders.Persistent);

    public static bool Persist_IsExist(string domain, string fileName) => Files.IsExist(domain, fileName);

    public static bool Persist_Update(string domain, string fileName, string text) => Files.Update(domain, fileName, text);

    public static bool Persist_Append(string domain, string fileName, string text) => Files.Append(domain, fileName, text);

    public static string Persist_Load(string domain, string fileName) => Files.Load(domain, fileName);

    public static byte[] Persist_LoadAsBytes(string domain, string fileName) => Files.LoadAsBytes(domain, fileName);

    public static bool Persist_Delete(string domain, string fileName) => Files.Delete(domain, fileName);

    public static bool Persist_DeleteByDomain(string domain) => Files.DeleteByDomain(domain);

    public static string[] Persist_FileNamesInDomain(string domain) => Files.FileNamesInDomain(domain);

    public static string[] Persist_DirectoryNamesInDomain(string domain) => Files.DirectoryNamesInDomain(domain);
}
