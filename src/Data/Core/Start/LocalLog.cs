using System.Globalization;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Notes in a file among the player's data. When it has grown large, it makes room for a new one.</summary>
internal sealed class LocalLog(string fileName)
{
    private const int LargestFile = 1 << 20;

    public void Add(string note)
    {
        var path = Path.Combine(Folders.Persistent, fileName);
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > LargestFile })
                File.Move(path, path + ".old", overwrite: true);
            File.AppendAllText(path, $"{Clock.Wall.GetUtcNow().ToString("u", CultureInfo.InvariantCulture)} {note}\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"'{path}' cannot be written: {error.Message}");
        }
    }
}
