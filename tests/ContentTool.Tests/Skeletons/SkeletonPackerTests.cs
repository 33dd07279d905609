/*
 * Builds the least content that SkeletonPacker accepts, with one enemy, and packs it in a
 * temporary folder. xUnit makes a new instance for each test, so each starts from the
 * constructor's files and may overwrite one before it calls Pack. Faults in skeleton and motion
 * files come back as a list, while an enemy missing from the table ends the packing with a
 * ContentException.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool.Tests;

/// <summary>An enemy with a body, a hat that hangs on it, and eyes for its moods.</summary>
public sealed class SkeletonPackerTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("orvel-skeletons-");

    public SkeletonPackerTests()
    {
        // The sprite index goes where packed art lies, so the packer finds names and sizes without
        // any picture being drawn.
        var page = new SpritePage(Path.Combine(_folder.FullName, "packed", "art", "page"));
        var sprites = new[] { "7/body", "7/hat", "7/eyes", "7/eyes_hurt" }.Select(name => new Sprite { Name = name, Page = page, Source = default, Size = new SKSize(100, 80), Origin = new SKPoint(50, 40) }).ToArray();
        Directory.CreateDirectory(Path.GetDirectoryName(page.Path)!);
        SpriteIndex.Write(Path.GetDirectoryName(page.Path)!, sprites, []);
        // Ties the two numbers together: art and sprites call the enemy 7, the game asks for its
        // gra_id, 700.
        Write("masters/enemies.csv", "code,gra_id\n7,700\n");
        Write("art/cast.json", "{}");
        Write("art/figure.json", """{"view": [], "key_colours": {}, "bones": {}, "order": [], "poses": {}, "expressions": []}""");
        // The hat stands before the body it hangs on, so parents need not come first. The name
        // under motions is that of the folder that holds idle.motion.
        Write("art/enemies.json", """
            {"7": {"name": "ボウシ", "motions": ["standing"], "colours": {}, "icon": [0, 0, 1, 1], "parts": {
              "hat": {"pivot": [0, -40], "parent": "body"},
              "body": {"pivot": [0, 0]},
              "eyes": {"pivot": [0, -10], "parent": "body"},
              "eyes_hurt": {"pivot": [0, -10], "parent": "body"}}}}
            """);
        Write("skeletons/characters/character.skeleton", "skeleton");
        // "as hurt" gives the motion a second name, and the brackets turn two bones with one line.
        Write("skeletons/enemies/damage.motion", "motion 8\n    as hurt\n    face  sprite 0: face_hurt\n    [hat body]  turn 0: 4");
        Write("skeletons/enemies/standing/idle.motion", "motion 8 loop\n    root  scale 0: 1 0.9");
    }

    [Fact]
    public void An_enemy_answers_to_the_names_of_its_looks_and_motions()
    {
        Assert.Empty(Pack());
        // The long asset name and the bare number both lead to a skeleton, and a repeated load
        // hands out the same object.
        var enemy = Skeleton.Load("Skeleton/Enemy/mini_boss_000000700/mini_boss_000000700_SkeletonData.asset");
        Assert.Same(Skeleton.Load("700"), Skeleton.Load("700"));
        // Two motions, three names: damage also answers to hurt.
        Assert.Equal(["damage", "hurt", "idle"], enemy.MotionNames.Order());
        Assert.Equal("body", enemy.Bones[enemy.Bones[enemy.FindBone("hat")].Parent].Name);
        // The part eyes_hurt has no slot of its own here: it is looked up in the slot of the eyes,
        // under the name face_damage.
        Assert.Equal("7/eyes_hurt", enemy.Skins[0].Find(enemy.FindSlot("eyes"), "face_damage")!.Parts[0].Sprite.Name);
    }

    [Theory]
    [InlineData("skeletons/enemies/damage.motion", "motion 8\n    bdoy  turn 0: 4", "damage.motion(2,5): error : No figure has a 'bdoy'. Did you mean 'body'?")]
    [InlineData("skeletons/stone.skeleton", "skeleton\n    bone a\n    slot a on a\n    skin default\n        a  7/hut", "stone.skeleton(5,12): error : There is no sprite '7/hut'. Did you mean '7/hat'?")]
    public void Faults_name_file_and_line(string file, string text, string fault)
    {
        Write(file, text);
        Assert.Contains(fault, Assert.Single(Pack()));
    }

    [Fact]
    public void An_enemy_that_no_table_knows_is_named()
    {
        Write("masters/enemies.csv", "code,gra_id\n8,700\n");
        Assert.Contains("enemies.json(1): error : enemies.csv has no enemy 7", Assert.Throws<ContentException>(Pack).Message);
    }

    public void Dispose() => _folder.Delete(recursive: true);

    private IReadOnlyList<string> Pack() => SkeletonPacker.Pack(_folder.FullName, Path.Combine(_folder.FullName, "packed"));

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder.FullName, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
