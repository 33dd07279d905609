using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Masters;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.Benchmarks;

/// <summary>Begins battles that nobody sees.</summary>
internal static class HeadlessBattle
{
    /// <param name="endurance">The enemies bear so many times what they usually do.</param>
    public static SoloPlayOrvelBattleMain Begin(int quest, int level, int endurance = 1)
    {
        DefineLayers.Define();
        Resources.LeaveOut("Assets/ToDoToAssetBandle/", "Assets/Resources/", "Tutorial/");
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        foreach (var enemy in MasterDataStore.Instance.Table<_SD_EnemyMaster>().Rows)
            enemy.hp *= endurance;
        ServerClock.CreateInstance();
        PlayerDataStore.Instance.Initialize();
        Scenes.Maker = static name => Prefab.Load($"Scenes/{name}").Make();
        Prefab.Load("System/Services").Make();
        Parameter.questID = quest;
        Parameter.getQuestLogResult = new(null, null, BattleParty.AtLevel(level));
        Scenes.Load(DefineScene.CONST_INGAME_MAIN);
        FrameLoop.Advance();
        var battle = Scenes.Find<SoloPlayOrvelBattleMain>()!;
        WaitForTurn(battle);
        return battle;
    }

    /// <summary>Plays until the player may act, or the battle is over. Lessons are read at once.</summary>
    public static void WaitForTurn(OrvelBattleMain battle)
    {
        do
        {
            HeadlessLoop.Advance();
            if (!battle.isTutorialTimeStop)
                continue;
            Scenes.Find<InGameTutorialDialogBase>()?.OnReadFinish();
            Scenes.Find<InGameTutorialNaviBase>()?.OnTap();
        }
        while (!battle.isSettled && (!battle.initFinished || battle.IsStartDirecting || !battle.CanUseSkillorSupport()));
    }
}
