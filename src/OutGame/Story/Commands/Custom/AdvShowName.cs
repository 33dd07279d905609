/*
 * Clears the window and then fills its name slots in order, slot 0 from argument 1 and so on.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Names up to three who speak.</summary>
internal sealed class AdvShowName(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        engine.Window.Clear();
        for (var i = 0; i < engine.Window.Names.Count; i++)
            engine.ShowName(i, Row.Arg(i + 1));
        return null;
    }
}
