using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Writes files beside the frame loop, one write at a time for a file. Of several that wait, the last one counts.</summary>
internal sealed class FileWriter
{
    private readonly Dictionary<string, Task> _lastWrites = [];
    private readonly Dictionary<string, byte[]> _waitingData = [];

    /// <summary>Ends when this data or newer is in the file.</summary>
    public Task WriteAsync(string path, byte[] data)
    {
        _waitingData[path] = data;
        return _lastWrites[path] = WriteAfter(_lastWrites.GetValueOrDefault(path, Task.CompletedTask), path);
    }

    private async Task WriteAfter(Task earlier, string path)
    {
        await Task.WhenAny(earlier);
        if (_waitingData.Remove(path, out var data))
            await SafeFile.WriteAsync(path, data);
        else
            await earlier;
    }
}
