using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Shakes an object until it is told to stop: the whole stage, unless another one is named.</summary>
internal sealed class AdvManualShake(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        if ((Row.Arg(4) == "" ? engine.Stage.Object : engine.FindObject(Row.Arg(4))) is not { } target)
            return null;
        if (Truth(6))
            engine.Stage.StopShaking(target);
        else
            engine.Stage.Shake(target, new Vector2(Number(2, 1), Number(1, 1)));
        return null;
    }
}
