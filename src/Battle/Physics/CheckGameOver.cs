using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The area around the field: what leaves it has fallen off, and costs hit points.</summary>
public sealed class CheckGameOver : Component, IContactListener
{
    private const float LowestHeight = -10, SweepPause = 1;

    private readonly Queue<OrvelObjectBase> _fallen = new();

    public OrvelBattleMain orvelBattleMainObject { get; set; } = null!;

    /// <summary>Holds logic and physics; nothing in a solo battle sets it.</summary>
    public bool isGameOver { get; set; }

    /// <summary>The structure is being rebuilt: nothing falls off. Always false.</summary>
    public bool isTriggerIgnoreTiming { get; set; }

    public void OnAreaLeft(Touch touch) => Take(touch.Other.Object.Above<OrvelObjectBase>());

    protected override void OnFirstFrame() => Start(CheckThroughBlocksAsync());

    /// <summary>One a frame, so that each is seen and heard.</summary>
    protected override void OnFrame()
    {
        if (_fallen.TryDequeue(out var fallen) && fallen.IsAlive())
            Handle(fallen);
    }

    private void Take(OrvelObjectBase? fallen)
    {
        if (fallen is { isShareReceivePos: false } and not DisturbOrvelObject { isReset: true } && !_fallen.Contains(fallen))
            _fallen.Enqueue(fallen);
    }

    private void Handle(OrvelObjectBase fallen)
    {
        if (isTriggerIgnoreTiming)
            return;
        if (fallen is not OrvelObject block)
            orvelBattleMainObject.DisturbObjectFallPenalty(fallen);
        else if (block.isFallenFromOrvel)
            return;
        else
        {
            block.SetFallenFromOrvel();
            if (block.isShadow || block.isShadowView || block.isNextBlock)
                return;
            orvelBattleMainObject.BlockFallPenalty(block);
        }
        orvelBattleMainObject.blockController.RemoveBlock(fallen, 0);
    }

    /// <summary>Catches what has slipped past the area's edge.</summary>
    private IEnumerator CheckThroughBlocksAsync()
    {
        while (true)
        {
            yield return Wait.Seconds(SweepPause);
            foreach (var placed in orvelBattleMainObject.blockController?.SpawnorvelObjects.ToArray() ?? [])
            {
                if (placed.Object.WorldPosition.Y >= LowestHeight)
                    continue;
                (placed as OrvelObject)?.ResetFallenFromOrvel();
                Take(placed);
            }
        }
    }
}
