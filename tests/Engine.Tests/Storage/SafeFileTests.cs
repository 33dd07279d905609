/*
 * Checks that SafeFile.MoveFolder waits for an obstacle to go away instead of failing at once.
 */
namespace Orvel.Engine.Tests;

public sealed class SafeFileTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("orvel-files-");

    [Fact]
    public async Task A_folder_that_is_held_back_moves_as_soon_as_it_can()
    {
        var (fresh, target) = (_folder.CreateSubdirectory("fresh"), _folder.CreateSubdirectory("target"));
        var move = Task.Run(() => SafeFile.MoveFolder(fresh.FullName, target.FullName));
        // Gives the move time to run into the existing target. Awaiting it afterwards would bring
        // up its exception if it had given up.
        await Task.Delay(100);
        target.Delete();
        await move;
        Assert.Equal(["target"], _folder.EnumerateDirectories().Select(static x => x.Name));
    }

    public void Dispose() => _folder.Delete(recursive: true);
}
