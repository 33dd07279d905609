/*
 * Copies the CSV files beneath masters into a temporary folder, with their subfolders, so that a
 * test can change them and leave the checkout as it is. Other content, such as stories, does not
 * come along.
 */
using System.Text;

namespace Orvel.ContentTool.Tests;

/// <summary>A copy of the game's own tables in which a test can spoil something.</summary>
internal sealed class ContentCopy : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("orvel-masters-");

    public ContentCopy()
    {
        foreach (var file in Directory.EnumerateFiles(System.IO.Path.Combine(Original, "masters"), "*.csv", SearchOption.AllDirectories))
        {
            var copy = System.IO.Path.Combine(Path, System.IO.Path.GetRelativePath(Original, file));
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    /// <summary>
    /// Hides System.IO.Path within this class, which is why that one is written out in full.
    /// </summary>
    public string Path => _folder.FullName;

    /// <summary>
    /// Not created here, so its existence tells a test that the packer has written something.
    /// </summary>
    public string Target => System.IO.Path.Combine(Path, "packed");

    internal static string Original { get; } = System.IO.Path.Combine(Checkout.Folder, "content");

    /// <summary>
    /// Changes only the first occurrence, and reads the file anew, so several calls add up.
    /// </summary>
    public void Replace(string table, string text, string replacement)
    {
        var file = Directory.EnumerateFiles(Path, table + ".csv", SearchOption.AllDirectories).Single();
        var old = File.ReadAllText(file);
        var place = old.IndexOf(text, StringComparison.Ordinal);
        Assert.True(place >= 0, $"{table}.csv has no '{text}' to spoil.");
        File.WriteAllText(file, new StringBuilder(old).Remove(place, text.Length).Insert(place, replacement).ToString());
    }

    public void Dispose() => _folder.Delete(recursive: true);
}
