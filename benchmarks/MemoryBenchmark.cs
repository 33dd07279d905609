/*
 * Plays the game by script in a window and reads the working set of the process at home, between
 * battles, in each drawn frame and at the title. Run starts Play, whose steps advance while
 * window.Run draws frames, and turns the fields that Play fills into measurements once it has
 * ended. Play goes through the menus and quest lists and then calls Fight twenty times; Fight
 * kills its way to the boss with Drop, disturbs the battle and gives up.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.Benchmarks;

/// <summary>
/// What the game takes of the memory in a small window: at home after all menus and quest lists, in battles against the bosses
/// of all lands, and at the title again. Another benchmark in the same run would count too.
/// </summary>
internal sealed class MemoryBenchmark : IBenchmark
{
    /// <summary>
    /// Battles has to be at least the number of bosses, or Round asks for entries that the list
    /// doesn't have.
    /// </summary>
    private const int Battles = 20, FirstQuest = 11000010, Level = 60, Endurance = 1000;

    private static readonly int[] Bosses = [11000060, 11000120, 11000180, 11000230, 11000790, 12000040, 18000100];

    private static readonly string[] Menus = ["Button_formation", "Button_buildup", "Button_shop", "Button_gacha", "Button_mission", "Button_present", "Button_menu", "Button_match", "Button_trial"];

    /// <summary>After each battle, when its list is shown again.</summary>
    private readonly List<double> _between = [];

    private double _atHome, _most, _atTitle;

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
            window.Drawn += _ => _most = Math.Max(_most, Megabytes);
            var playing = Play(server);
            window.Run(() => !playing.IsCompleted);
            Scenes.EndAll();
            // Play also counts as completed when it has failed, and this call then throws its
            // exception instead of losing it.
            playing.GetAwaiter().GetResult();
        }
        data.Delete(recursive: true);
        // With 20 battles and 7 bosses the growth compares entries 13 to 19 with entries 0 to 6.
        // Each span holds every boss once, so differences between the bosses cancel out.
        return
        [
            new Measurement("at home after all menus and quest lists", _atHome, "MB", 500),
            new Measurement($"the most in {Battles} battles against bosses", _most, "MB", 600),
            new Measurement("growth from the first round of bosses to the last", Round(Battles - Bosses.Length) - Round(0), "MB", 20),
            new Measurement("at the title again", _atTitle, "MB", 500),
        ];
    }

    /// <summary>What the game takes between the battles of a round.</summary>
    private double Round(int first) => _between.GetRange(first, Bosses.Length).Average();

    private async Task Play(OwnServer server)
    {
        SystemInitializeManager.Begin(server.Address());
        await Do([.. File.ReadLines("tests/scripts/to-home.script"), "speed 3"]);
        foreach (var menu in Menus)
            await Do($"tap {menu}", "sleep 2", "until Button_quest 60", "key Back", "sleep 1", "tap 540 1830", "sleep 1", "again");
        // The keys are copied first, as the awaits in the loop let the game run on and a changed
        // dictionary could break the enumeration.
        foreach (var area in SessionData.Instance.quest_Models.Keys.ToArray())
        {
            QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(area)!);
            await Do("sleep 2", "until Button_quest 60", "key Back", "sleep 1", "again");
        }
        _atHome = Megabytes;

        // Multiplies the rows in place, so that battles begun later meet enemies with a thousand
        // times the hp.
        foreach (var enemy in MasterDataStore.Instance.Table<_SD_EnemyMaster>().Rows)
            enemy.hp *= Endurance;
        await Do("tap Button_quest", "tap そらの落とし物", "wait はじめの一段 60");
        _most = 0;
        for (var i = 0; i < Battles; i++)
        {
            await Fight(Bosses[i % Bosses.Length]);
            _between.Add(Megabytes);
        }
        Manager_MenuAndDialog.Instance.Start(ToReboot.GoToReBootWithFade());
        await Do("wait Button_start 60", "sleep 2");
        _atTitle = Megabytes;
    }

    /// <summary>As far as the boss, who is left standing. For the server it is the first quest.</summary>
    private static async Task Fight(int quest)
    {
        // The server opens its log for the first quest, and the battle against another quest's
        // enemies carries that log's number.
        var begun = await DefineNetwork.PrepareQuestRequestForSolo(FirstQuest, 1);
        var settings = BattleHere.SettingsOf(quest, BattleParty.AtLevel(Level)) with { logID = begun!.quest_log_id };
        Manager_MenuAndDialog.Instance.Start(new ToInGame(settings).GoInGameForceWithFade(DefineScene.CONST_INGAME_MAIN));
        await Delay.Until(static () => Scenes.Find<SoloPlayOrvelBattleMain>() is { initFinished: true });
        var battle = Scenes.Find<SoloPlayOrvelBattleMain>()!;
        await WaitForTurn(battle);
        while (!battle.EnemysManagerObj.isBossWave())
        {
            // The raised hp also holds for the enemies before the boss, hence the greatest
            // possible damage.
            foreach (var enemy in battle.EnemysManagerObj.GetEnemyAliveList())
                enemy.DamageHP(int.MaxValue);
            await Drop(battle);
        }
        await BossMoments.DisturbAll(battle);
        await Drop(battle);

        // From here on the battle names the quest for which the log was opened.
        battle.Settings = battle.Settings with { questID = FirstQuest };
        await Do("until giveUp 200", "key Back", "sleep 1.2", "again", "tap giveUp", "tap yes", "sleep 3", "tap gameOver/next", "wait buttons/ok 60", "tap buttons/ok", "wait はじめの一段 60", "sleep 1");
    }

    private static async Task Drop(OrvelBattleMain battle)
    {
        // The column follows the turn: turn counts 3, 4 and 5 give -1, 0 and 1. The party is
        // healed after each turn, so that damage doesn't add up over a long battle.
        var held = battle.blockController.GeneOrvelObject!;
        held.Object.WorldPosition = new Vector2(battle.TurnCount % 3 - 1, held.Object.WorldPosition.Y);
        battle.OrvelBattleTouchManagerObj.Drop(held);
        await Delay.NextFrame();
        await WaitForTurn(battle);
        battle.PartyMembersManagerObj.SetHPDirect(battle.PartyMembersManagerObj.GetMaxHP());
    }

    private static Task WaitForTurn(OrvelBattleMain battle) => Delay.Until(() =>
    {
        battle.ReadLesson();
        return battle.IsPlayersTurn();
    });

    private static Task Do(params string[] steps) => ScriptRunner.Read(steps, TextWriter.Null).Run();

    private static double Megabytes => Environment.WorkingSet / 1024.0 / 1024;
}
