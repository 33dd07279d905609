using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Two of the party practise while the player waits: two quick strikes or three whole ones, then a moment's rest.</summary>
public sealed class MatchingAnimMiniCharaGroup : Component
{
    private const float Rest = 1, Strike = 0.2f, Flash = 0.15f, Shake = 10;

    private readonly Figure leftChara = null!, rightChara = null!;
    private readonly SceneObject hiteffect = null!;

    /// <param name="left">A character's graphic; 0 leaves the prefab's.</param>
    /// <param name="delay">In seconds, so that not all pairs strike at once.</param>
    public async Task SetData(int left, int right, double delay)
    {
        hiteffect.IsOn = leftChara.Object.IsOn = rightChara.Object.IsOn = false;
        await Task.WhenAll(Show(leftChara, left), Show(rightChara, right));
        await Delay.Seconds(delay, EndToken);
        while (true)
        {
            await Delay.Seconds(Rest, EndToken);
            var isQuick = RandomSource.Shared.Next(0, 2) == 0;
            for (var strikes = isQuick ? 2 : 3; strikes > 0; strikes--)
                await Exchange(isQuick);
        }
    }

    private static async Task Show(Figure figure, int graphic)
    {
        if (graphic != 0 && await Resources.Load<Skeleton>(DefinePaths.INGAME_MINICHARA_SKELETONPATH(graphic)) is { } skeleton)
            figure.Skeleton = skeleton;
        figure.Object.IsOn = true;
    }

    private async Task Exchange(bool isQuick)
    {
        var run = leftChara.Play("attack", loops: false);
        rightChara.Play("attack", loops: false);
        leftChara.Queue("fight");
        rightChara.Queue("fight");
        await Delay.Seconds(Strike, EndToken);
        hiteffect.IsOn = true;
        Object.Position += new Vector2(Shake, 0);
        await Delay.Seconds(Flash, EndToken);
        hiteffect.IsOn = false;
        Object.Position -= new Vector2(Shake, 0);
        if (!isQuick)
            await Delay.Until(() => run is not { IsOver: false }, EndToken);
    }
}
