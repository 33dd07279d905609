/*
 * Climbs from the running tests' folder to the nearest one that holds Orvel.slnx, so tests must
 * run from beneath the checkout.
 */
namespace Orvel.ContentTool.Tests;

/// <summary>The project's files, as people have written them.</summary>
internal static class Checkout
{
    public static string Folder { get; } = Find();

    private static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Orvel.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
