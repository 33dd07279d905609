/*
 * Packs one short scene at a time with StoryPacker and looks either at the faults or at the rows
 * of commands that the game would play. Pack writes the scene file and returns the faults; Chapter
 * then reads the result out of the packed archive, so it has to come second. People, places and
 * sounds are the shipped ones, and a change to their names can break these tests.
 */
using Orvel.Engine;

namespace Orvel.ContentTool.Tests;

/// <summary>Scenes of a few lines with the shipped people, places and sounds.</summary>
public sealed class StoryPackerTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("orvel-stories-");

    public StoryPackerTests()
    {
        // Links spare a copy of large folders that are only read here. The stories folder is a
        // real one, as scenes are written into it, and takes over just the places, so no shipped
        // scene is packed along.
        foreach (var shipped in new[] { "masters", "sound", "skeletons", "prefabs" })
            Directory.CreateSymbolicLink(Path.Combine(_folder.FullName, shipped), Path.Combine(ContentCopy.Original, shipped));
        Directory.CreateDirectory(Path.Combine(_folder.FullName, "stories"));
        File.Copy(Path.Combine(ContentCopy.Original, "stories", "places.csv"), Path.Combine(_folder.FullName, "stories", "places.csv"));
    }

    [Theory]
    [InlineData("bg ソヨロ 昼", "chapter1.story(2,4): error : There is no place 'ソヨロ'. Did you mean 'ソヨラ'?")]
    [InlineData("in ラビール left", "(2,4): error : There is no person 'ラビール'. Did you mean 'ラヴィール'?")]
    [InlineData("act レオル jump", "レオル is not on the stage")]
    [InlineData("SetAnimationPrefab leaves Left", "There is no animation 'leaves'.")]
    [InlineData("show rian", "Did you mean 'rain'?")]
    [InlineData("show drop レオル", "レオル is not on the stage")]
    [InlineData("se se_jmup", "Did you mean 'se_jump'?")]
    [InlineData("レオル jyo: うむ。", "Did you mean 'joy'?")]
    [InlineData("レオル talk 4321: うむ。", "The speaker has no line 4321.")]
    [InlineData(": ひとつ、ふたつ、みっつ、よっつ、いつつ。", "has 20 letters: 18 fit.")]
    [InlineData("レオル・ラヴィール・主人公・ロッカ: わあ", "4 are too many to speak together: 3 can.")]
    [InlineData(": 1/2/3/4", "4 rows are too many")]
    [InlineData("? はい -> yes", "The scene has no label 'yes'.")]
    [InlineData("? 1 -> all\n? 2 -> all\n? 3 -> all\nlabel all", "chapter1.story(4,1): error : Two answers fit.")]
    [InlineData("shkae 12 0.5", "Did you mean 'shake'?")]
    public void Faults_name_file_and_line(string line, string fault) => Assert.Contains(fault, Assert.Single(Pack("chapter1", $"== 111 はじめ\n{line}")));

    [Fact]
    public void A_voiced_line_of_the_hero_is_a_row_for_each_gender()
    {
        Assert.Empty(Pack("chapter1", "== 111 はじめ\nin 主人公 left\n主人公 joy 4040: はい！/{name}です！"));
        var lines = Chapter("111").Rows.Where(static x => x.Command == "CustomText").ToArray();
        // One written line becomes two rows, each with a condition on the gender and the voice of
        // that hero; the text is the same in both.
        Assert.Equal([("gender=1", "chara=10100100,id=4040"), ("gender=2", "chara=10100200,id=4040")], lines.Select(static x => (x.If!, x.Voice!)));
        Assert.All(lines, static x => Assert.Equal("はい！\n<param=player_name>です！", x.Text));
    }

    /// <summary>His figure speaks as always.</summary>
    [Fact]
    public void The_plate_of_a_stranger_keeps_his_name()
    {
        Assert.Empty(Pack("chapter1", "== 111 はじめ\nin レオル left\n？レオル: うむ。\nレオル: 私だ。"));
        // Plate and text take turns. The ？ before the name changes only the first plate to ？？？,
        // while the text beside it still goes to レオル.
        Assert.Equal(["？？？", "レオル", "レオル", "レオル"], Chapter("111").Rows.Where(static x => x.Command is "ShowName" or "CustomText").Select(static x => x.Arguments[0]));
    }

    [Fact]
    public void Who_speaks_together_has_a_plate_each_and_shows_it()
    {
        Assert.Empty(Pack("chapter1", "== 111 はじめ\nin 主人公 left\nin ソヨポン right\n主人公・ソヨポン・粉ひき!: わあ"));
        // The mark after 粉ひき does not reach the plate, and he speaks without having entered. The
        // blank after "Left Right" comes from an empty last argument.
        Assert.Equal(
            ["ShowName <param=player_name> ソヨポン 粉ひき", "ChangeSpeechBubble Plain Center", "CharacterGrayOut Left Right ", "CustomText Player talk ソヨポン normal 粉ひき talk"],
            Chapter("111").Rows.Where(static x => x.Command is "ShowName" or "ChangeSpeechBubble" or "CharacterGrayOut" or "CustomText")
                .Select(static x => $"{x.Command} {string.Join(' ', x.Arguments)}"));
    }

    /// <summary>A name that nobody has would never be heard, and nobody would be told.</summary>
    [Fact]
    public void Whose_words_tick_in_a_way_of_their_own_can_speak()
    {
        // Takes the third word of the lines that read "- key name" in the prefab.
        var names = File.ReadLines(Path.Combine(ContentCopy.Original, "prefabs", "Story", "Typing.prefab"))
            .Select(static x => x.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Where(static x => x is ["-", "key", ..]).Select(static x => x[2]).ToList();
        // Without this, a prefab written in another way would give no names, and the test would
        // pass with nothing tried.
        Assert.NotEmpty(names);
        Assert.Empty(Pack("chapter1", $"== 111 はじめ\n{string.Join('\n', names.Select(static x => $"in {x} left\n{x}: うむ。"))}"));
    }

    [Fact]
    public void An_answer_can_name_the_player()
    {
        Assert.Empty(Pack("chapter1", "== 111 はじめ\n? {name}です -> here\nlabel here"));
        Assert.Equal("<param=player_name>です", Chapter("111").Rows.Single(static x => x.Command == "Choice").Text);
    }

    /// <summary>Whoever moves takes the frame along; a newcomer gets another one and is led to the free place.</summary>
    [Fact]
    public void Who_moves_leaves_the_place_to_others()
    {
        Assert.Empty(Pack("chapter1", "== 111 はじめ\nin レオル left\nmove レオル right\nin ラヴィール left\nラヴィール: あら"));
        // Frames keep their names when they move: レオル still has the frame Left, now at x=484. That
        // is why ラヴィール gets Center, shifted by -240, and yet her bubble points Left, where she
        // stands.
        Assert.Equal(
            ["SetCharacterInFrame Left レオル ", "ChangeCharacterSetting Left x=484", "SetCharacterInFrame Center ラヴィール x=-240", "ChangeSpeechBubble Talk Left"],
            Chapter("111").Rows.Where(static x => x.Command is "SetCharacterInFrame" or "ChangeCharacterSetting" or "ChangeSpeechBubble")
                .Select(static x => $"{x.Command} {string.Join(' ', x.Arguments)}"));
    }

    /// <summary>
    /// Removes the links themselves; a recursive delete does not follow them into the shipped
    /// content.
    /// </summary>
    public void Dispose() => _folder.Delete(recursive: true);

    private IReadOnlyList<string> Pack(string name, string story)
    {
        File.WriteAllText(Path.Combine(_folder.FullName, "stories", $"{name}.story"), story);
        return StoryPacker.Pack(_folder.FullName, Path.Combine(_folder.FullName, "packed"));
    }

    /// <summary>
    /// The name is the number from the scene's heading, such as 111, not that of the story file.
    /// </summary>
    private StoryChapter Chapter(string name) => StoryChapter.Read(name,
        TextArchive.Open(Path.Combine(_folder.FullName, "packed", TextArchive.FileName)).Find(name + StoryChapter.Extension)!.Value.Text);
}
