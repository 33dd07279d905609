using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>What fingers do with the held block. Places are pixels from the lower left corner.</summary>
public sealed class HoldingTests : BattleTest
{
    private const int Minion = 1101010;
    private const float PixelsPerUnit = 1920 / 11f;

    private static readonly Vector2 Middle = new(540, 1000);

    public HoldingTests() => Begin();

    private OrvelObject Held => Blocks.GeneOrvelObject!;

    [Theory]
    [InlineData("a tap turns", 1000, 0, 0, 1, 0, -30, false)]
    [InlineData("a long press is no tap", 1000, 0, 0, 9, 0, 0, false)]
    [InlineData("the block goes with the finger", 1000, 300, 0, 9, 300, 0, false)]
    [InlineData("as far as the field goes", 1000, -900, 0, 9, -3 * PixelsPerUnit, 0, false)]
    [InlineData("a quick swipe moves and turns", 1000, 200, 0, 1, 200, -30, false)]
    [InlineData("a flick down drops", 1000, 0, -300, 1, 0, 0, true)]
    [InlineData("and does not move", 1000, 100, -300, 1, 0, 0, true)]
    [InlineData("a flick up only counts as a tap", 1000, 0, 300, 1, 0, -30, false)]
    [InlineData("the upper edge belongs to the system", 1890, 0, -300, 9, 0, 0, false)]
    [InlineData("the lower strip belongs to the party", 400, 300, 0, 9, 0, 0, false)]
    public void Handles_it(string what, float from, float right, float up, int frames, float wentPixels, float turned, bool isDropped)
    {
        var (held, x, angle) = (Held, Held.Object.WorldPosition.X, Held.Object.Angle);
        Swipe(0, Middle with { Y = from }, new Vector2(right, up), frames);
        Assert.True(isDropped == held.isFall, what);
        Assert.Equal((wentPixels, turned), ((held.Object.WorldPosition.X - x) * PixelsPerUnit, held.Object.Angle - angle), AreClose);
    }

    /// <summary>Each frame counts for so many thirtieths of a second; in the first the finger comes, in the last it goes.</summary>
    [Theory]
    [InlineData("a calm tap at 12 pictures a second", 0, -30, 3, 2, 2, 3)]
    [InlineData("a long press there", 0, 0, 3, 3, 3, 3, 3)]
    [InlineData("a tap in a hitch", 0, -30, 1, 3, 1)]
    [InlineData("a drag in a hitch", 300, 0, 1, 3, 1)]
    [InlineData("a drag behind a hitch", 300, 0, 3, 1, 1)]
    public void Handles_it_on_a_weak_computer(string what, float right, float turned, params int[] frames)
    {
        var (held, x, angle) = (Held, Held.Object.WorldPosition.X, Held.Object.Angle);
        TouchSource.Begin(0, Middle);
        foreach (var frame in frames[..^1])
        {
            FrameLoop.Advance(frame);
            if (right != 0)
                TouchSource.Move(0, Middle + new Vector2(right, 0));
        }
        TouchSource.End(0, Middle + new Vector2(right, 0));
        FrameLoop.Advance(frames[^1]);
        Frames(2);
        Assert.True(AreClose((right, turned), ((held.Object.WorldPosition.X - x) * PixelsPerUnit, held.Object.Angle - angle)), what);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-300)]
    public void A_touch_that_the_system_takes_away_neither_turns_nor_drops_it(float down)
    {
        var (held, angle) = (Held, Held.Object.Angle);
        TouchSource.Begin(0, Middle);
        TouchSource.End(0, Middle + new Vector2(0, down), isCancelled: true);
        Frames(3);
        Assert.Equal((false, angle), (held.isFall, held.Object.Angle));
    }

    /// <summary>The block hangs before a boss, who is larger than a flick is long.</summary>
    [Theory]
    [InlineData(150)]
    [InlineData(700)]
    public void A_stroke_that_begins_on_an_enemy_drops_the_block(float down)
    {
        var (held, enemy) = (Held, MeetTwo());
        enemy.Object.Rectangle!.Size = new Vector2(620, 480);
        Swipe(0, enemy.Above<Canvas>()!.Root.ToScreen(enemy.Object.WorldPosition), new Vector2(0, -down), 1);
        Assert.True(held.isFall);
        Assert.Equal(-1, Battle.targetedEnemy);
    }

    [Fact]
    public void Another_finger_turns_what_the_first_holds()
    {
        var angle = Held.Object.Angle;
        TouchSource.Begin(0, Middle);
        Frames(9);
        Swipe(1, Middle + new Vector2(200, 0), default, 1);
        Assert.Equal(angle - 30, Held.Object.Angle);
        TouchSource.Move(0, Middle + new Vector2(PixelsPerUnit, 0));
        Frames(2);
        Assert.Equal(1, Held.Object.WorldPosition.X, 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_began_before_the_block_came_neither_drops_it_nor_holds_up_the_turn(bool isOnEnemy)
    {
        var enemy = MeetTwo();
        Battle.OrvelBattleTouchManagerObj.Drop(Held);
        TouchSource.Begin(0, isOnEnemy ? enemy.Above<Canvas>()!.Root.ToScreen(enemy.Object.WorldPosition) : Middle);
        Frames(2);
        Assert.Equal(isOnEnemy, enemy.isTargetButtonDown);
        WaitFor(() => IsPlayersTurn);
        TouchSource.End(0, Middle - new Vector2(0, 400));
        Frames(3);
        Assert.False(Held.isFall);
    }

    /// <summary>Only among several is there somebody to aim at.</summary>
    private EnemyManager MeetTwo()
    {
        Battle.EnemysManagerObj.SummonEnemy(Minion, null);
        WaitFor(() => Battle.EnemysManagerObj.GetEnemyAliveCount() == 2 && IsPlayersTurn);
        return Battle.EnemysManagerObj.EnemyList[0];
    }

    private static void Swipe(int finger, Vector2 from, Vector2 way, int frames)
    {
        TouchSource.Begin(finger, from);
        Frames(1);
        if (way != default)
            TouchSource.Move(finger, from + way);
        Frames(frames);
        TouchSource.End(finger, from + way);
        Frames(2);
    }

    private static bool AreClose((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) < 1 && MathF.Abs(a.Item2 - b.Item2) < 0.1f;
}
