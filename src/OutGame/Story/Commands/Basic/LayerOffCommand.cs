using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Hides a frame of the stage, or without a name everybody.</summary>
internal sealed class LayerOffCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        if (Row.Arg(1) == "")
            engine.Stage.Characters.ForEach(static x => x.Disappear());
        else
            engine.Stage.Find(Row.Arg(1))?.Disappear();
        return null;
    }
}
