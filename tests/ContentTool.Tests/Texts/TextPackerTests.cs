/*
 * Packs small folders of text sources with TextPacker and checks the archive or the fault that
 * comes back. The constructor writes a working set of tables, clips, sounds and prefabs into a
 * temporary folder; a test packs it as it stands or first writes a file that spoils it. xUnit
 * makes a new instance for each test case, so no case sees the files of another, and Dispose
 * removes the folder afterwards.
 */
using Orvel.Engine;

namespace Orvel.ContentTool.Tests;

public sealed class TextPackerTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("orvel-texts-");

    public TextPackerTests()
    {
        Write("masters/lands.csv", "id,picture\n7,meadow\n12,sea\n");
        Write("clips/panels/slide.clip", "clip 6\n    as In  Out\n    self move 0: 1 1");
        Write("sound/effects/common.patch", "se_cmn_tap\n  sine\n");
        Write("sound/music/bgm_out_home.score", "");
        // The braces in the name are filled from the row as well: {id-4} writes the id with four
        // digits, so row 7 makes Ground_0007.prefab, whose image is ground_meadow.
        Write("prefabs/Ground_{id-4}.prefab", "for lands\nworld  \n    image ground_{picture}");
        // Row 12 of the family would make this same name. The text differs from the family's,
        // which shows whose prefab reached the archive.
        Write("prefabs/Ground_0012.prefab", "world");
    }

    [Fact]
    public void A_family_makes_a_prefab_for_each_row_and_a_file_of_its_own_wins()
    {
        var archive = Pack();
        Assert.Contains("ground_meadow", archive.Find("Ground_0007.prefab")!.Value.Text);
        Assert.Equal("world", archive.Find("Ground_0012.prefab")!.Value.Text);
    }

    [Fact]
    public void A_clip_answers_to_all_its_names()
    {
        var archive = Pack();
        Assert.Equal(archive.Find("slide.clip"), archive.Find("Out.clip"));
        Assert.Equal(archive.Find("slide.clip"), archive.Find("In.clip"));
    }

    [Fact]
    public void The_same_texts_make_the_same_archive_in_every_folder()
    {
        Pack();
        var other = Path.Combine(_folder.FullName, "a friend's");
        // The sound folder is left out of the copy, so equal bytes also show that neither the
        // sounds nor the path of the folder leave a trace in the archive.
        foreach (var part in new[] { "masters", "clips", "prefabs" })
            foreach (var file in Directory.GetFiles(Path.Combine(_folder.FullName, part), "*", SearchOption.AllDirectories))
                Write(Path.Combine(other, Path.GetRelativePath(_folder.FullName, file)), File.ReadAllText(file));
        Assert.Empty(TextPacker.Pack(other, "", Path.Combine(other, "packed")));
        Assert.Equal(File.ReadAllBytes(Path.Combine(_folder.FullName, "packed", TextArchive.FileName)), File.ReadAllBytes(Path.Combine(other, "packed", TextArchive.FileName)));
    }

    [Fact]
    public void The_same_texts_make_the_same_archive_in_whatever_order_a_system_lists_them()
    {
        var archives = new[] { "ab", "ba" }.Select(order =>
        {
            var archive = new TextArchive();
            foreach (var key in order)
                archive.Add($"{key}", $"{key}.prefab", $"text {key}");
            var path = Path.Combine(_folder.FullName, order);
            archive.Write(path);
            return File.ReadAllBytes(path);
        }).ToList();
        Assert.Equal(archives[0], archives[1]);
    }

    /// <summary>
    /// A case spoils one file and must yield exactly one fault. Columns count from 1: in "    at 1
    /// cue se_cmn_tab" the sound's name starts at 14, and in "    self mov" the missing keys are
    /// reported at 13, just behind the last letter.
    /// </summary>
    [Theory]
    [InlineData("prefabs/Ground_{id-4}.prefab", "for lands\nworld\n    image {colour}", "(3): error : lands has no column colour")]
    [InlineData("prefabs/Ground_{id-4}.prefab", "for land\nworld", "(1): error : there is no table land. Did you mean 'lands'?")]
    [InlineData("clips/other.clip", "clip 3\n    at 1 cue se_cmn_tab", "(2,14): error : There is no sound 'se_cmn_tab'. Did you mean 'se_cmn_tap'?")]
    [InlineData("clips/In.clip", "clip 3", "there is another clip called In")]
    [InlineData("clips/other.clip", "clip 3\n    self mov", "(2,13): error : Here should stand keys")]
    public void Faults_name_file_and_line(string file, string text, string fault)
    {
        Write(file, text);
        var found = Assert.Single(TextPacker.Pack(_folder.FullName, "", Path.Combine(_folder.FullName, "packed")));
        Assert.Contains(fault, found);
    }

    public void Dispose() => _folder.Delete(recursive: true);

    private TextArchive Pack()
    {
        var target = Path.Combine(_folder.FullName, "packed");
        Assert.Empty(TextPacker.Pack(_folder.FullName, "", target));
        return TextArchive.Open(Path.Combine(target, TextArchive.FileName));
    }

    private void Write(string file, string text)
    {
        // A rooted file replaces the folder here, as Path.Combine drops what stands before a
        // rooted part. The copy into the second folder relies on this.
        var path = Path.Combine(_folder.FullName, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
