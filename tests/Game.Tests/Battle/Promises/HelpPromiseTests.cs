/*
 * Plays out the rules that the help explains, each in a test of its own: points for tricks, height
 * and blocks, charging by colour, the goal line, aiming, and the gauge. Most tests drive the
 * battle by drops and tricks of the base class and read the outcome from its controllers. Where a
 * rule has a threshold, the step just below it is tried as well.
 */
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the help says of battles.</summary>
public sealed class HelpPromiseTests : PromiseTest
{
    [Fact]
    public void Tricks_earn_their_points()
    {
        Drop();
        Drop();
        Assert.Equal(80, EarnAlone(Balance));
        // A roll of 70 is too little and earns nothing, 90 earns 20, and from there on larger
        // rolls earn more.
        Assert.Equal([0, 20, 40, 80, 120], Array.ConvertAll([70, 90, 180, 270, 360], x => EarnAlone(() => Roll(x))));
        var fits = Enumerable.Range(0, 10).Select(_ => EarnAlone(Fit)).ToArray();
        // Equal to its own distinct, ordered values only if each fit earns more than the one
        // before; 10, 12, 12 would fail.
        Assert.Equal(fits.Distinct().Order(), fits);
    }

    [Fact]
    public void Tricks_in_a_row_earn_more()
    {
        var row = Enumerable.Range(0, 4).Select(_ => Earn(() => Roll(360))).ToArray();
        Assert.Equal(row.Distinct().Order(), row);
        // The turn without a trick has ended the row, so the same roll is back at its first price.
        Assert.Equal(row[0], EarnAlone(() => Roll(360)));
    }

    /// <summary>
    /// The tower grows one metre at a time and in order, so points must come exactly on reaching
    /// each mark and not again in between.
    /// </summary>
    [Fact]
    public void Every_50_meters_earn_points() => Assert.Equal([50, 100, 150, 200], Enumerable.Range(1, 200).Where(x => Earn(() => RaiseTo(x)) > 0));

    [Fact]
    public void Every_10_blocks_earn_points()
    {
        Battle.modelData.QuestData!.limit_turn = 0;
        // Stops at the first award for blocks, wherever it comes; the count below then shows that
        // it came at 10.
        while (Tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_BLOCKCOUNT) == 0)
        {
            Drop();
            Blocks.RockBlockAll(isSettled: false);
        }
        Assert.Equal(10, Blocks.SpawnorvelObjects.Count(static x => x is OrvelObject { isSetted: true }));
    }

    [Fact]
    public void Blocks_of_their_own_colour_charge_skills_faster()
    {
        var attribute = Leader.GetCharaSDData.attribute;
        Blocks.GeneOrvelObject!.attribute = attribute;
        foreach (var member in Party.partyCharas)
            member.AddSpecialAttackUseCount();
        Drop();
        // Members of another colour must be level with the least charged one, and those of the
        // block's colour above it.
        Assert.All(Party.partyCharas, x => Assert.Equal(x.GetCharaSDData.attribute == attribute, x.specialAttackCount > Party.partyCharas.Min(static y => y.specialAttackCount)));
    }

    [Fact]
    public void The_tower_is_solid_from_the_goal_line_on()
    {
        Drop();
        // Kept before it is dropped, as this same block is later laid at the height to be tried.
        var high = Blocks.GeneOrvelObject!;
        Drop();
        foreach (var missing in (int[])[1, 0])
        {
            // With the goal line at 20 the block lies first at 19.5, where the tower must stay
            // loose, and then at 20.5, where its first block must be solid.
            Lay(high, Battle.modelData.StageData!.goal_line_height - missing + 0.5f);
            Drop(Beside);
            Assert.Equal(missing == 0, First.isRock);
        }
    }

    /// <summary>As long as he stands.</summary>
    [Fact]
    public void Whoever_is_tapped_is_struck() => Assert.All(Enemies, x =>
    {
        Battle.uiController.OnTargetButtonByEnemyManager(x.manageNum);
        Assert.Equal(x, Battle.playerActionController.EvaluateAttack(null).Target);
        x.DamageHP(int.MaxValue);
        Assert.NotEqual(x, Battle.playerActionController.EvaluateAttack(null).Target);
    });

    /// <summary>For one turn, and then the gauge begins anew.</summary>
    [Fact]
    public void A_full_gauge_holds_the_block_in_the_air()
    {
        // 99 points are not enough and stay 99; 100 hold the block and leave 0. The remainder by
        // 100 gives both.
        foreach (var points in (int[])[99, 100])
        {
            Battle.BeginnerSupportManagerObj.SetTotalPoint(points);
            Battle.OnBeginnerSupportUse();
            WaitFor(() => IsPlayersTurn);
            Assert.Equal((points == 100, points % 100), (Blocks.GeneOrvelObject!.isAerialRock, Battle.BeginnerSupportManagerObj.TotalPoint));
        }
        Drop();
        Assert.False(Blocks.GeneOrvelObject!.isAerialRock);
    }

    /// <summary>After a turn without a trick.</summary>
    private int EarnAlone(Action show)
    {
        Earn(static () => { });
        return Earn(show);
    }
}
