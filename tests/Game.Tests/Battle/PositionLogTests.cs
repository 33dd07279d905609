/*
 * Checks that a logged turn can be put back on the field. One test marks three blocks, logs the
 * turn, changes the field and restores it; the other counts the turns in the log. Describe reads
 * only blocks that are set, before and after.
 */
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>The field can be built anew from what is written down of each turn.</summary>
public sealed class PositionLogTests : FightersTest
{
    [Fact]
    public void A_logged_turn_comes_back_as_it_was()
    {
        Renew();
        Begin(BossQuest, level: 1);
        foreach (var x in (float[])[-0.6f, 0.6f, 0])
            Drop(x);
        var blocks = Settled();
        // Three different marks, two with unlike turn counts, so a mark that is lost or swapped
        // shows in Describe.
        blocks[0].SetRock();
        blocks[1].SetFreeze(2);
        blocks[2].SetAdhesiveBlock(3);
        var (before, turn, hp) = (Describe(), Battle.TurnCount, Party.GetNowHP());
        Battle.orvelObjectLogManager.AddSavePositionLog(Battle, isSoloMode: true);
        var log = Battle.orvelObjectLogManager.GetLatestLogOneTurn();

        // Another block and then an empty field make sure that what matches afterwards comes from
        // the log.
        Drop(3);
        Blocks.DeleteSpawnObjectAll();
        Battle.RefreshSpawnObjectByLog(log);
        Assert.Equal(before, Describe());
        Assert.Equal((turn, hp), (Battle.TurnCount, Party.GetNowHP()));
        // Describe leaves ids out, so they are compared here, in order.
        Assert.Equal(blocks.Select(static x => x.id), Settled().Select(static x => x.id));
    }

    [Fact]
    public void Online_play_keeps_the_last_turn_only()
    {
        var log = Battle.orvelObjectLogManager;
        Drop();
        Drop();
        Assert.Equal(3, log.CheckLogCount());
        log.AddSavePositionLog(Battle, isSoloMode: false);
        Assert.Equal(1, log.CheckLogCount());
    }

    private List<OrvelObject> Settled() => [.. Blocks.SpawnorvelObjects.OfType<OrvelObject>().Where(static x => x.isSetted)];

    private List<object> Describe() =>
        Settled().ConvertAll<object>(static x => (x.Object.Name, x.Object.WorldPosition, x.Object.WorldAngle, x.isRock, x.freezeTurn, x.adhesiveTurn, x.spawnKindNum));
}
