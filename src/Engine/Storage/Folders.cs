namespace Orvel.Engine;

/// <summary>Where the program keeps and finds its files; set once at the start.</summary>
public static class Folders
{
    /// <summary>Saves and preferences. Until one is chosen, each user of the machine has a folder of his own: nobody may write to another's.</summary>
    public static string Persistent { get; private set; } = Path.Combine(Path.GetTempPath(), $"orvel-{Environment.UserName}");

    /// <summary>What can be fetched or made again.</summary>
    public static string Cache { get; private set; } = Path.Combine(Persistent, "cache");

    /// <summary>What was shipped with the program.</summary>
    public static string Content { get; private set; } = FindContent();

    /// <summary>Keeps all data below one folder.</summary>
    public static void Use(string data, string? content = null)
    {
        Persistent = Directory.CreateDirectory(Path.GetFullPath(data)).FullName;
        Cache = Directory.CreateDirectory(Path.Combine(Persistent, "cache")).FullName;
        if (content != null)
            Content = Path.GetFullPath(content);
    }

    /// <summary>The usual place for the data of a user's program.</summary>
    public static string ForUser(string program) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), program);

    /// <summary>What a file below a folder is called there, with the same strokes on every system.</summary>
    public static string NameIn(string folder, string file) => Path.GetRelativePath(folder, file).Replace('\\', '/');

    /// <summary>Beside the program, or in a checkout among the build's results above it.</summary>
    private static string FindContent()
    {
        var beside = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(beside))
            return beside;
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            var built = Path.Combine(at.FullName, "artifacts", "content");
            if (Directory.Exists(built))
                return built;
        }
        return beside;
    }
}
