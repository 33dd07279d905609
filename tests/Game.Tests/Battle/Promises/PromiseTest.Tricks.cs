using System.Numerics;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>The last block lies or falls as a trick asks for.</summary>
public abstract partial class PromiseTest
{
    protected const int JustFit = 7;

    protected TrickPlayController Tricks => Battle.trickPlayControllerObj;

    protected OrvelObject Laid => Blocks.LastSpawnOrvelObject!;

    /// <summary>What the last block earns that has been dropped, when it shows a trick.</summary>
    protected int Earn(Action show)
    {
        const int OutOfReach = 30;
        if (Blocks.SpawnorvelObjects.Count == 1)
            Drop();
        var (held, before) = (Laid, Tricks.GetTrickPlayTotalPointInner());
        Blocks.LastSpawnOrvelObject = Blocks.SpawnorvelObjects.OfType<OrvelObject>().Last(static x => x.isSetted);
        Tricks.ResetTrickPoint_IN_NextGenerate();
        Lay(Laid, OutOfReach, x: -2);
        show();
        Tricks.CalcTurnEndAll();
        Blocks.LastSpawnOrvelObject = held;
        return Tricks.GetTrickPlayTotalPointInner() - before;
    }

    protected void Fit() => LayBeside(static x => x is { IsFit: true, IsBalance: false, Fits: < JustFit });

    protected void Balance() => LayBeside(static x => x is { IsFit: false, IsBalance: true });

    /// <summary>Where it lies as wanted to the first block, which has been lifted off the ground.</summary>
    protected void LayBeside(Predicate<FitCount> isWanted)
    {
        Lay(First, 30);
        for (var x = -2f; x < 2; x += 0.03f)
            for (var y = -2f; y < 2; y += 0.03f)
            {
                var count = default(FitCount);
                Lay(Laid, First.Object.WorldPosition + new Vector2(x, y));
                Laid.ResetFits();
                Laid.CheckHexLength(First, ref count);
                if (isWanted(count) && Laid.isFitOKLineCount() == count.IsFit)
                    return;
            }
        Assert.Fail("No place is like that.");
    }

    protected void Roll(int degrees)
    {
        Tricks.StartRoll(Laid);
        Blocks.isFall = true;
        for (var turned = 0; turned <= degrees; turned += 10)
        {
            Laid.Object.WorldAngle += 10;
            Tricks.CalcRollTrickPlay();
        }
        Blocks.isFall = false;
    }
}
