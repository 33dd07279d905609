using Orvel.Engine;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Rooms;
using Parameter = Orvel.OutGame.SettingParameter.FromOutGameParamator;

namespace Orvel.Game.Tests.Battle;

/// <summary>Begins battles for tests and benchmarks: with the shipped content, but without a server and the way there.</summary>
internal static class BattleHere
{
    /// <summary>Seconds from one block to the next, with everything that enemies and waves put between them.</summary>
    private const double LongestTurn = 120;

    /// <summary>A fresh engine with all that battles rest on.</summary>
    public static void Prepare()
    {
        EngineState.Reset();
        DefineLayers.Define();
        Resources.LeaveOut("Assets/ToDoToAssetBandle/", "Assets/Resources/", "Tutorial/");
        Scenes.Maker = static name => Prefab.Load($"Scenes/{name}").Make();
        Prefab.Load("System/Services").Make();
        ServerClock.CreateInstance();
        PlayerDataStore.Instance.Initialize();
    }

    /// <summary>Opens the battle of a quest, which then loads.</summary>
    /// <param name="level">Of the party; 0 leaves the quest's recommendation.</param>
    /// <param name="characters">The six characters that every player begins with unless others are given.</param>
    public static SoloPlayOrvelBattleMain Open(int quest, int level = 0, int[]? characters = null) =>
        Open(quest, BattleParty.AtLevel(level > 0 ? level : MasterDataStore.Instance.GetQuestData(quest)!.recommended_level, characters));

    public static SoloPlayOrvelBattleMain Open(int quest, Formation party)
    {
        Load(DefineScene.CONST_INGAME_MAIN, SettingsOf(quest, party));
        return Scenes.Find<SoloPlayOrvelBattleMain>()!;
    }

    /// <summary>Opens the battle of a quest and plays it up to the first block.</summary>
    public static SoloPlayOrvelBattleMain Begin(int quest, Formation party)
    {
        var battle = Open(quest, party);
        battle.WaitForTurn();
        return battle;
    }

    /// <summary>The wall clock stands for the chance: the same seed brings the same blocks and the same luck.</summary>
    public static void SetChance(int seed) => Clock.Wall = new StoppedWallClock(new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).AddTicks(seed));

    /// <summary>Opens a match, against a party as strong as the player's unless told otherwise.</summary>
    /// <param name="isAgainstComputer">Otherwise somebody waits in the room.</param>
    /// <param name="isIdle">The computer only holds its block.</param>
    public static MatchPlayOrvelBattleMain OpenMatch(int level = 20, bool isAgainstComputer = true, bool isIdle = false, int? otherLevel = null)
    {
        Load(DefineScene.CONST_INGAME_MATCH, new()
        {
            matchMyself = new MatchSide(1, "トルニ", 0, 0, BattleParty.AtLevel(level, null), null),
            matchOpponent = new MatchSide(0, "メロンパ", 0, 0, BattleParty.AtLevel(otherLevel ?? level, null), null),
            isInitialHost = true,
            isPhysicsSimAI = isAgainstComputer,
            isIdleAI = isIdle,
        });
        return Scenes.Find<MatchPlayOrvelBattleMain>()!;
    }

    /// <summary>Opens a battle together, in a room without a server. The computer plays for the three others.</summary>
    /// <param name="parties">The player's own first. He sits behind the others, as where people have left.</param>
    public static CoopOrvelBattleMain OpenCoop(int quest, params Formation[] parties)
    {
        RoomNetwork.Reset();
        RoomNetwork.ConnectUsingSettings(new ConnectionSettings(), startInOfflineMode: true);
        FrameLoop.Advance();
        RoomNetwork.Client.JoinOrCreateRoom("COOP", new RoomOptions());
        FrameLoop.Advance();
        RoomNetwork.Client.LocalPlayer.SetPlayerId(1);
        RoomNetwork.Client.LocalPlayer.SetDataApply();
        Load(DefineScene.CONST_INGAME_COOP, SettingsOf(quest, parties[0]) with
        {
            coopPlayerNumber = parties.Length - 1,
            coopSeats = [.. parties.Select(static (x, place) => new MultiPlayPlayerFormation(new MultiPlayPlayer(place + 1, place == 0 ? 1 : 2, $"{place + 1}", 1), x)).Reverse()],
        });
        return Scenes.Find<CoopOrvelBattleMain>()!;
    }

    /// <summary>The settings of a quest that no server knows of.</summary>
    public static Parameter SettingsOf(int quest, Formation party) => new Parameter { questID = quest, questSelectQuestID = quest }.WithQuest(new(null, null, party));

    private static void Load(string scene, Parameter settings)
    {
        SettingParameter.HandedOver = settings;
        Scenes.Load(scene);
        FrameLoop.Advance();
    }

    /// <summary>The player holds a block and may do what they want.</summary>
    public static bool IsPlayersTurn(this OrvelBattleMain battle) => battle is { initFinished: true, IsStartDirecting: false } && battle.CanUseSkillorSupport();

    /// <summary>Plays until the player may act, or the battle is over. Lessons are read at once.</summary>
    public static void WaitForTurn(this OrvelBattleMain battle)
    {
        var end = Clock.Time + LongestTurn;
        do
        {
            HeadlessLoop.Advance();
            battle.ReadLesson();
            if (Clock.Time > end)
                throw new TimeoutException($"The battle waits for something that does not come: {BattleWaits.Describe(battle)}");
        }
        while (!battle.isSettled && !battle.IsPlayersTurn() && battle is not CoopOrvelBattleMain { IsGhost: true });
    }

    /// <summary>The first quests explain something before they begin.</summary>
    public static void ReadLesson(this OrvelBattleMain battle)
    {
        if (!battle.isTutorialTimeStop)
            return;
        Scenes.Find<InGameTutorialDialogBase>()?.OnReadFinish();
        Scenes.Find<InGameTutorialNaviBase>()?.OnTap();
    }
}
