/*
 * Writes a tiny set of tables, patches, scores and voices, packs it with SoundPacker and reads the
 * cue sheets back. The constructor's files pack without a fault, and each test has its own folder,
 * so a test that overwrites one file knows what it has broken. Mistakes in sound files are
 * returned as a list; a character without a voice ends the packing with an exception.
 */
using Orvel.Engine;

namespace Orvel.ContentTool.Tests;

public sealed class SoundPackerTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("orvel-sounds-");

    public SoundPackerTests()
    {
        // Character 8 carries a 杖, for which attacks.txt has no line, so only its attribute 風 can
        // lead to a sound.
        Write("masters/characters.csv", "id,weapon,attribute\n7,剣,風\n8,杖,風\n");
        // The hero's gra_id gets a sheet of attack sounds as well, se_000000009, though
        // characters.csv does not list it.
        Write("masters/ProtagonistMaster.csv", "ID,gra_id\n1,9\n");
        Write("sound/effects/1.patch", "se_cmn_tap\n  sine\nse_cut\n  noise\nse_cut_special\n  noise\nse_wind\n  noise\nse_wind_special\n  noise\n");
        Write("sound/effects/attacks.txt", "剣 se_cut\n風 se_wind\n");
        Write("sound/music/instruments.patch", "flute\n  sine\n");
        Write("sound/music/bgm_a.score", "play A\ntrack lead flute\nsection A\nchords I\nlead 1\n");
        // Written as a score among the music, but its cue lands in se_builtin with the other
        // effects.
        Write("sound/music/se_win.score", "play A\ntrack lead flute\nsection A\nchords I\nlead 5\n");
        // The first name is another one for the second; it gets a sheet and a cue of its own.
        Write("sound/music/other_names.txt", "bgm_b bgm_a\n");
        Write("sound/voices/sounds.txt", "vowel a 800 1250 2600\n");
        Write("sound/voices/moods.txt", "calm 0.2 0/1 a.*\n");
        Write("sound/voices/speakers.txt", "7 a C4 1 1 1 -30\n8 a C3 1 1 1 -30\n");
        Write("sound/voices/lines.txt", "1000 1000 calm\n3000 3010 calm\n");
    }

    private string Target => Path.Combine(_folder.FullName, "packed");

    [Theory]
    [InlineData("bgm_a", "bgm_a")]
    [InlineData("bgm_b", "bgm_b")]
    [InlineData("se_cmn", "se_cmn_tap")]
    [InlineData("se_builtin", "se_cut se_cut_special se_wind se_wind_special se_win")]
    [InlineData("se_000000008", "se_000000008_attack se_000000008_special")]
    [InlineData("se_000000009", "se_000000009_attack se_000000009_special")]
    [InlineData("vsys_builtin", "vch_000000007_1000 vch_000000008_1000")]
    [InlineData("vch_000000007_in", "vch_000000007_3000 vch_000000007_3010")]
    public void Each_sheet_holds_its_cues(string sheet, string cues)
    {
        Assert.Empty(SoundPacker.Pack(_folder.FullName, Target));
        // Joined and compared whole, so a missing cue, an extra one or another order fails too.
        Assert.Equal(cues, string.Join(' ', CueSheet.Read(Path.Combine(Target, sheet + ".acb")).Cues.Select(static cue => cue.Name)));
        Assert.Contains($"\"{sheet}.acb\"", File.ReadAllText(Path.Combine(Target, SoundPacker.LibraryFile)));
    }

    [Theory]
    [InlineData("sound/effects/1.patch", "se_cut\n  sien", "1.patch(2,1): error : No patch is called 'sien'.")]
    [InlineData("sound/music/bgm_a.score", "play A\ntrack lead flute\nsection A\nchords H", "bgm_a.score(4,1): error : The bar 'H' cannot be read.")]
    [InlineData("sound/voices/moods.txt", "calm 0.2 0/1 a.xa", "moods.txt(1,1): error : No consonant is called 'x'.")]
    public void Faults_name_file_and_line(string file, string text, string fault)
    {
        Write(file, text);
        // Each fault must begin with the full path of the folder. Others may come along, since a
        // broken patch or score can be missed elsewhere.
        Assert.Contains(SoundPacker.Pack(_folder.FullName, Target), found => found.StartsWith(_folder.FullName, StringComparison.Ordinal) && found.Contains(fault));
    }

    [Fact]
    public void A_character_without_a_voice_is_named()
    {
        Write("sound/voices/speakers.txt", "7 a C4 1 1 1 -30\n");
        var fault = Assert.Throws<ContentException>(() => SoundPacker.Pack(_folder.FullName, Target));
        Assert.Matches(@"characters\.csv\(3\): error : id: .*speakers\.txt has no voice for 8$", fault.Message);
    }

    public void Dispose() => _folder.Delete(recursive: true);

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder.FullName, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
