using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Messages;

namespace Orvel.Game.Tests.Battle;

/// <summary>
/// Whole battles without a window, as fast as the machine can. The wall clock stands for the seed: the same one brings the
/// same blocks and the same chance.
/// </summary>
public abstract class BattleTest : GameTest
{
    protected const int FirstQuest = 11000010, BossQuest = 11000060;

    /// <summary>No step of a battle takes longer.</summary>
    protected const double Patience = 30;

    private static readonly TextArchive Shipped = TextArchive.Open(Path.Combine(Folders.Content, "texts", TextArchive.FileName));

    private readonly List<string> _errors = [];

    protected BattleTest()
    {
        if (Resources.Texts != Shipped)
            Resources.Texts = Shipped;
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        Renew();
    }

    protected SoloPlayOrvelBattleMain Battle { get; private set; } = null!;

    /// <summary>The test takes something away that the battle needs.</summary>
    protected bool AreErrorsExpected { get; set; }

    protected OrvelBattleBlockController Blocks => Battle.blockController;

    /// <summary>The player holds a block and may do what they want.</summary>
    protected bool IsPlayersTurn => Battle.IsPlayersTurn();

    /// <summary>A fresh engine for another battle in the same test.</summary>
    protected void Renew()
    {
        BattleHere.Prepare();
        Errors.Raised += (owner, error) => _errors.Add($"{owner}: {error}");
    }

    /// <summary>Starts a quest and plays it up to the first block.</summary>
    /// <param name="level">Of the party; 0 leaves the quest's recommendation.</param>
    /// <param name="characters">The six characters that every player begins with unless others are given.</param>
    protected void Begin(int quest = FirstQuest, int seed = 1, int level = 0, int[]? characters = null)
    {
        Open(quest, seed, level, characters);
        WaitForFirstBlock();
    }

    /// <summary>Starts a quest with a party of the test's own.</summary>
    protected void Begin(Formation party, int quest = FirstQuest)
    {
        BattleHere.SetChance(1);
        Battle = BattleHere.Open(quest, party);
        WaitForFirstBlock();
    }

    /// <summary>Starts a quest, which then loads.</summary>
    protected void Open(int quest = FirstQuest, int seed = 1, int level = 0, int[]? characters = null)
    {
        BattleHere.SetChance(seed);
        Battle = BattleHere.Open(quest, level, characters);
    }

    /// <summary>Runs frames until a condition holds; a battle that stands still for 30 seconds says what it waits for.</summary>
    protected void WaitFor(Func<bool> condition, double seconds = Patience)
    {
        for (var end = Clock.Time + seconds; !condition() && Clock.Time < end;)
            HeadlessLoop.Advance();
        CheckErrors();
        Assert.True(condition(), $"The battle waits for something that does not come: {BattleWaits.Describe(Battle)}");
    }

    protected void CheckErrors() => Assert.True(_errors.Count == 0 || AreErrorsExpected, string.Join(Environment.NewLine, _errors));

    /// <summary>Turns the held block by so many taps, drops it at a place beside the middle, and plays to the next one or the end.</summary>
    protected void Drop(float x = 0, int taps = 0)
    {
        var held = Blocks.GeneOrvelObject!;
        held.Object.Angle -= 30 * taps;
        held.Object.Position = new Vector2(x, held.Object.Position.Y);
        Battle.OrvelBattleTouchManagerObj.Drop(held);
        WaitFor(() => IsPlayersTurn || Battle.isSettled, 2 * Patience);
    }

    private void WaitForFirstBlock() => WaitFor(() =>
    {
        Battle.ReadLesson();
        return IsPlayersTurn;
    });

    /// <summary>Answers the question after a defeat.</summary>
    protected void Continue()
    {
        WaitFor(static () => Scenes.Find<ContinueWindowManager>() is { isOpen: true });
        var before = Battle.ContinueCount;
        Scenes.Find<ContinueWindowManager>()!.OnButtonContinue();
        WaitFor(() =>
        {
            Scenes.Find<InGameContinueConfirmWindowManager>()?.OnButtonContinue();
            return Battle.ContinueCount > before && (IsPlayersTurn || Battle.isSettled);
        });
    }
}
