/*
 * Makes the frame named in the first argument appear; a name that is not found changes nothing.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Shows a frame of the stage.</summary>
internal sealed class LayerCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        engine.Stage.Find(Row.Arg(1))?.Appear();
        return null;
    }
}
