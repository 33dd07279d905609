/*
 * Plays battles with random deeds and checks that they come to an end or to the turn limit with
 * finite positions. Each battle number seeds both the player and the enemies' new skills, so a
 * failure can be tried again with the same choices. Play alternates one deed with a wait, during
 * which the player goes on disturbing.
 */
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Battles that nobody plans end like all others: without an error, a standstill or a value that is none.</summary>
public sealed class RandomBattleTests : BattleTest
{
    /// <summary>
    /// A battle still undecided by then is left without a failure.
    /// </summary>
    private const int MostTurns = 40;

    /// <summary>Visits all quests, each far from the one before.</summary>
    private const int QuestStep = 37;

    /// <summary>
    /// Only the value 1 asks for the long run.
    /// </summary>
    private static readonly int Battles = Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? 1000 : 8;

    /// <summary>Everything that enemies can do.</summary>
    private static int[] Skills => Array.ConvertAll(MasterDataStore.Instance.Table<_SD_EnemySkillMaster>().Rows.ToArray(), static x => x.ID);

    private Random _tricks = new(0);

    [Fact]
    public void End_like_all_others()
    {
        var quests = MasterDataStore.Instance.Table<_SD_QuestMaster>().Rows.ToArray();
        for (var seed = 1; seed <= Battles; seed++)
        {
            Renew();
            // Battle 3 takes row 111, wrapped round the table's length; levels run from 1 to 50.
            Begin(quests[seed * QuestStep % quests.Length].ID, seed, level: 1 + seed % 50);
            _tricks = new Random(seed);
            Play(seed);
            // Only a lost quest that allows another try is continued, with the next seed so that
            // the deeds differ.
            if (Battle.uimanager.isLoseUIView && Battle.modelData.QuestData is { retry_ng: 0 })
            {
                Continue();
                Play(seed + 1);
            }
        }
    }

    private void Play(int seed)
    {
        var player = new RandomPlayer(Battle, seed);
        while (!Battle.isSettled && Battle.TurnCount < MostTurns)
        {
            foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
                if (_tricks.Next(3) == 0)
                    enemy.Learn(Skills[_tricks.Next(Skills.Length)], pause: 2);
            if (IsPlayersTurn)
                player.Act();
            // The condition is checked again and again, and each check may open a menu or swipe.
            WaitFor(() =>
            {
                player.Disturb();
                return IsPlayersTurn || Battle.isSettled;
            }, 2 * Patience);
            AssertFinite();
        }
    }

    private void AssertFinite()
    {
        // One sum is enough, since a single NaN or infinity makes it not finite.
        Assert.All(Blocks.SpawnorvelObjects, static x => Assert.True(float.IsFinite(x.Object.WorldPosition.Length() + x.Object.Angle)));
        Assert.True(float.IsFinite(Battle.mainCamera.Size + Battle.mainCamera.Object.WorldPosition.Length()));
    }
}
