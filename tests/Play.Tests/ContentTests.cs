/*
 * Checks the shipped content against what the program asks of it: that resources can be read, that
 * blurred skies are opaque, and that the skeletons named in the master tables have their motions.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using SkiaSharp;

namespace Orvel.Play.Tests;

public class ContentTests
{
    [Fact]
    public void Every_prefab_clip_and_data_file_can_be_read_by_the_program()
    {
        DefineLayers.Define();
        Assert.Empty(Resources.FindFaults());
    }

    /// <summary>Blur reaches beyond the window: a sky that ends there has dark edges behind a battle.</summary>
    [Fact]
    public void Every_sky_fills_the_screen_out_of_focus_too()
    {
        var art = SpriteStore.Open(Path.Combine(Folders.Content, "art"));
        // A sky is known by its sharp picture: "x_blurred" is looked up as "x" and counts if that
        // one is opaque.
        var skies = art.FindAtlas("InGameParts/BlurredLands")!.Sprites.Where(x => FillsAll(art.Find(x.Name.Replace("_blurred", ""))!)).ToList();
        // Assert.All passes on an empty list, so too few skies found must fail here.
        Assert.InRange(skies.Count, 9, 100);
        Assert.All(skies, static x => Assert.True(FillsAll(x), x.Name));

        static bool FillsAll(Sprite sprite) => PixelFile.Read(sprite.Page.Path).AlphaType == SKAlphaType.Opaque;
    }

    [Theory]
    [InlineData("CharaMaster", "idle fight walk jump attack special damage joy sad")]
    [InlineData("EnemyMaster", "idle attack skill damage appear run_away_left run_away_centre run_away_right boss_entrance boss_defeat")]
    public void Every_figure_of_the_tables_can_do_what_the_game_asks_of_it(string table, string motions)
    {
        Resources.LeaveOut("Assets/ToDoToAssetBandle/");
        Func<int, string> pathOf = table == "EnemyMaster" ? DefinePaths.INGAME_ENEMY_SKELETONPATH : DefinePaths.INGAME_MINICHARA_SKELETONPATH;
        var looks = MasterTableList.All.Single(x => x.Name == table);
        var column = looks.Columns.Single(static x => x.Name == "gra_id");
        // Each row's gra_id is turned into a skeleton path, so a new row in the table is tested
        // without a change here.
        foreach (var row in looks.Read(File.ReadAllBytes(Path.Combine(Folders.Content, "masters", $"{table}.json"))))
        {
            var skeleton = Skeleton.Load(pathOf((int)column.GetValue(row)!));
            Assert.All(motions.Split(' '), motion => Assert.True(skeleton.HasMotion(motion), $"{skeleton} lacks '{motion}'"));
        }
    }
}
