/*
 * Sends the engine on from the label named in the row's first argument.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Goes on from a label.</summary>
internal sealed class JumpCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        engine.JumpTo(Row.Arg(1));
        return null;
    }
}
