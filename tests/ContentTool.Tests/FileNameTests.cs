/*
 * Walks the checkout and fails on names that Windows refuses or that differ only in case. Files at
 * the top count, as does whatever lies beneath the top folders, save artifacts, TestResults and
 * those that start with a dot.
 */
using System.Text.RegularExpressions;
using Orvel.Engine;

namespace Orvel.ContentTool.Tests;

/// <summary>One name that a system refuses, and nobody there gets the project at all.</summary>
public partial class FileNameTests
{
    [Fact]
    public void Every_system_takes_the_names_of_all_files()
    {
        // Split at the slashes, so that folder names are tested like file names.
        Assert.Equal([], Names.Where(static x => x.Split('/').Any(RefusedByWindows().IsMatch)));
        Assert.Equal([], Names.GroupBy(static x => x, StringComparer.OrdinalIgnoreCase).Where(static x => x.Count() > 1).Select(static x => string.Join(" and ", x)));
    }

    /// <summary>All but what builds and tools leave behind.</summary>
    private static IEnumerable<string> Names => Directory.EnumerateFiles(Checkout.Folder).Concat(Directory.EnumerateDirectories(Checkout.Folder)
            .Where(static x => Path.GetFileName(x) is var name && name is not ("artifacts" or "TestResults") && !name.StartsWith('.'))
            .SelectMany(static x => Directory.EnumerateFiles(x, "*", SearchOption.AllDirectories)))
        .Select(static x => Folders.NameIn(Checkout.Folder, x));

    /// <summary>
    /// A device name is refused with an extension too: con.txt matches, console.txt does not.
    /// </summary>
    [GeneratedRegex(@"[<>:""|?*\\\x00-\x1F]|[ .]$|^(con|prn|aux|nul|com\d|lpt\d)(\.|$)", RegexOptions.IgnoreCase)]
    private static partial Regex RefusedByWindows();
}
