using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Benchmarks;

/// <summary>
/// What the game takes of the memory in a small window: at home after all menus, in battles that are begun and given up one
/// after the other, and at the title again. Another benchmark in the same run would count too.
/// </summary>
internal sealed class MemoryBenchmark : IBenchmark
{
    private const int Battles = 20, Settled = 6;

    private static readonly string[] Menus = ["Button_formation", "Button_buildup", "Button_shop", "Button_gacha", "Button_mission", "Button_present", "Button_menu", "Button_match", "Button_trial"];

    private readonly List<double> _inBattle = [];
    private double _atHome, _atTitle;

    public string Name => "memory";

    public IEnumerable<Measurement> Run()
    {
        EngineState.Reset();
        var data = Directory.CreateTempSubdirectory("orvel-benchmark-");
        Folders.Use(data.FullName);
        AssetBundleManager.Instance.UseLocalData = true;
        using (var server = new OwnServer())
        using (var window = new GameWindow("Orvel", 608))
        {
            var playing = Play(server);
            window.Run(() => !playing.IsCompleted);
            Scenes.EndAll();
            playing.GetAwaiter().GetResult();
        }
        data.Delete(recursive: true);
        return
        [
            new Measurement("at home after all menus", _atHome, "MB", 500),
            new Measurement($"the most in {Battles} battles", _inBattle.Max(), "MB", 600),
            new Measurement($"growth since battle {Settled}", _inBattle[^1] - _inBattle[Settled - 1], "MB", 30),
            new Measurement("at the title again", _atTitle, "MB", 500),
        ];
    }

    private async Task Play(OwnServer server)
    {
        SystemInitializeManager.Begin(server.Address());
        await Do([.. File.ReadLines("tests/scripts/to-home.script"), "speed 3"]);
        foreach (var menu in Menus)
            await Do($"tap {menu}", "sleep 2", "until Button_quest 60", "key Back", "sleep 1", "tap 540 1830", "sleep 1", "again");
        _atHome = Megabytes;

        await Do("tap Button_quest", "tap そらの落とし物");
        for (var i = 0; i < Battles; i++)
        {
            await Do("wait はじめの一段 60", "sleep 1", "tap はじめの一段", "tap 出発する", "wait skipButton 60", "sleep 1", "tap skipButton", "tap とばす", "sleep 4",
                "until giveUp 200", "tap 540 1390", "sleep 0.7", "key Back", "sleep 1.2", "again");
            _inBattle.Add(Megabytes);
            if (i < Battles - 1)
                await Do("tap giveUp", "tap yes", "sleep 3", "tap gameOver/next", "wait buttons/ok 60", "tap buttons/ok");
        }
        await Do("tap タイトルへ", "wait Button_start 60", "sleep 2");
        _atTitle = Megabytes;
    }

    private static Task Do(params string[] steps) => ScriptRunner.Read(steps, TextWriter.Null).Run();

    private static double Megabytes => Environment.WorkingSet / 1024.0 / 1024;
}
