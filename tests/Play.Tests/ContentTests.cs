using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.Play.Tests;

public class ContentTests
{
    [Fact]
    public void Every_prefab_clip_and_data_file_can_be_read_by_the_program()
    {
        DefineLayers.Define();
        Assert.Empty(Resources.FindFaults());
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
        foreach (var row in looks.Read(File.ReadAllBytes(Path.Combine(Folders.Content, "masters", $"{table}.json"))))
        {
            var skeleton = Skeleton.Load(pathOf((int)column.GetValue(row)!));
            Assert.All(motions.Split(' '), motion => Assert.True(skeleton.HasMotion(motion), $"{skeleton} lacks '{motion}'"));
        }
    }
}
