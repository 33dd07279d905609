using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Two of the party practise while the player waits.</summary>
public sealed class MatchingAnimMiniCharaGroup : Component
{
    private readonly Figure leftChara = null!, rightChara = null!;
    private readonly SceneObject hiteffect = null!;

    /// <param name="left">A character's graphic; 0 leaves the prefab's.</param>
    public async Task SetData(int left, int right)
    {
        hiteffect.IsOn = false;
        foreach (var (figure, graphic) in (ReadOnlySpan<(Figure, int)>)[(leftChara, left), (rightChara, right)])
            if (graphic != 0)
                Resources.Load<Skeleton>(DefinePaths.INGAME_MINICHARA_SKELETONPATH(graphic), x => figure.Skeleton = x, static error => Log.Warning(error.Message));
        while (true)
        {
            await Delay.Seconds(RandomSource.Shared.Next(0.8f, 1.6f), EndToken);
            var striker = RandomSource.Shared.Next(0, 2) == 0 ? leftChara : rightChara;
            striker.Play("attack", loops: false);
            striker.Queue("fight");
            await Delay.Seconds(0.3, EndToken);
            hiteffect.IsOn = true;
            await Delay.Seconds(0.15, EndToken);
            hiteffect.IsOn = false;
        }
    }
}
