/*
 * Drops blocks at given places and compares where they come to rest. One test builds the same
 * seeded structure twice, another checks that a further block leaves the settled ones alone, and
 * the last measures the outlines of blocks against their pictures. Positions are compared exactly,
 * so the slightest drift fails.
 */
using System.Numerics;

namespace Orvel.Game.Tests.Battle;

/// <summary>Blocks fall, settle and stay.</summary>
public sealed class StructureTests : BattleTest
{
    private static readonly (float X, int Taps)[] Drops = [(0, 0), (0.4f, 1), (-0.4f, 2), (0, 3), (0.2f, 0), (-0.2f, 4), (0, 1), (0.1f, 0)];

    [Fact]
    public void Same_drops_build_the_same_structure()
    {
        var first = Build();
        // A fresh game is needed, or the second structure would not start from the same state as
        // the first.
        Renew();
        Assert.Equal(first, Build());
        Assert.True(first.Count > 2, "Blocks should stay on the ground.");
    }

    [Fact]
    public void Resting_blocks_stay_where_they_are()
    {
        Begin();
        foreach (var x in (float[])[-0.6f, 0.6f, 0])
            Drop(x);
        var before = Positions();
        // The block goes down at x = 3, far from the three that rest between -0.6 and 0.6. It must
        // not settle among them, as the list of positions would then be longer.
        Drop(3);
        Assert.Equal(before, Positions());
    }

    /// <summary>What a block meets is what the player sees: no picture reaches farther than a corner's width beside its body.</summary>
    [Fact]
    public void Bodies_are_as_large_as_their_pictures()
    {
        Begin();
        foreach (var block in Blocks.SpawnSetDatas_ForLoad.SpawnSetList[0].Blocks.OfType<InGame.OrvelObject>())
        {
            var drawn = block.Picture.Sprite!.Size;
            // The farthest corner from the middle is half the size, hence the 2; UnitsInWorld
            // turns world lengths into the units of the picture.
            var reach = new Vector2(block.Outline.Max(static x => MathF.Abs(x.X)), block.Outline.Max(static x => MathF.Abs(x.Y))) * 2 * Engine.Screen.UnitsInWorld;
            Assert.Equal(drawn.Width, reach.X, 1f);
            Assert.Equal(drawn.Height, reach.Y, 1f);
        }
    }

    private List<Vector2> Build()
    {
        Begin(BossQuest, seed: 7);
        foreach (var (x, taps) in Drops)
            Drop(x, taps);
        return Positions();
    }

    /// <summary>
    /// Only settled blocks count, which leaves out the one the player still holds.
    /// </summary>
    private List<Vector2> Positions() => [.. Blocks.SpawnorvelObjects.Where(static x => x is InGame.OrvelObject { isSetted: true }).Select(static x => x.Object.WorldPosition)];
}
