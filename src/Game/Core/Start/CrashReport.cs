using System.Globalization;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Writes errors that nobody has caught into a file among the player's data, with what the screens say of the moment.</summary>
public static class CrashReport
{
    private const string FileName = "errors.log";
    private const int LargestFile = 1 << 20;

    private static readonly Dictionary<string, Func<string>> Sections = [];

    private static string FilePath => Path.Combine(Folders.Persistent, FileName);

    /// <summary>Begins to write. A file that has grown large makes room for a new one.</summary>
    public static void Start()
    {
        Errors.Raised -= Write;
        Errors.Raised += Write;
        if (new FileInfo(FilePath) is { Exists: true, Length: > LargestFile })
            File.Move(FilePath, FilePath + ".old", overwrite: true);
    }

    /// <summary>Adds a part to all later reports; it is asked when there is something to report.</summary>
    public static void AddSection(string name, Func<string> text) => Sections[name] = text;

    private static void Write(string owner, Exception error)
    {
        var now = Clock.Wall.GetUtcNow().ToString("u", CultureInfo.InvariantCulture);
        var sections = Sections.Select(static x => $"[{x.Key}]\n{x.Value()}\n");
        try { File.AppendAllText(FilePath, $"{now} {Device.Version} {owner}: {error}\n{string.Concat(sections)}\n"); }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The error could not be noted: {failure.Message}");
        }
    }
}
